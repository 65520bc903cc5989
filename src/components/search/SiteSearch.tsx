import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { importOptionalModule } from '../../utils/browser/lazyModule.ts';
import { Modal } from '../ui/Modal.tsx';

type Props = { onClose: () => void };

/** The header opens the search with a shortcut, even where a page has just opened its own. */
let isOpen = false;

/** Render it only while the search is open: the dialog and its index load on first use. */
export function SiteSearch({ onClose }: Props) {
  const [Dialog, setDialog] = useState<ComponentType<Props>>();
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isOpen) return close();
    isOpen = true;
    importOptionalModule(() => import('./AdvancedSearch.tsx')).then((module) =>
      setDialog(() => module?.default ?? SearchMissing),
    );
    return () => {
      isOpen = false;
    };
  }, []);
  return Dialog && <Dialog onClose={onClose} />;
}

/** The page stays as it is, with all that was typed there. */
function SearchMissing({ onClose }: Props) {
  return (
    <Modal
      open
      place="top"
      title="Search"
      description={
        navigator.onLine
          ? 'The search could not be loaded. Try again, or reload the page.'
          : "You're offline. Reconnect to the internet to search."
      }
      closeLabel="Close search"
      onClose={onClose}
    />
  );
}
