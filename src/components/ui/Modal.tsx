import { X } from 'lucide-react';
import { type ReactNode, type RefObject, useId, useRef } from 'react';
import { createPortal } from 'react-dom';
import { useDialogA11y } from '../../hooks/useDialogA11y.ts';
import { Button } from './Button.tsx';
import { DialogFooter } from './DialogFooter.tsx';
import { ICON_BUTTON_CLASS } from './styles.ts';

type Props = {
  open: boolean;
  /** Called on Escape, the close button and a click on the backdrop. */
  onClose: () => void;
  title: ReactNode;
  description?: ReactNode;
  /** A centered dialog becomes a bottom sheet on phones. */
  place?: 'center' | 'top';
  backdropCloses?: boolean;
  /** Prevents closing while an operation is running. */
  locked?: boolean;
  /** Gets focus after closing, instead of the element that opened the dialog. */
  returnTo?: RefObject<HTMLElement | null>;
  /** The buttons, the primary one last. */
  footer?: ReactNode;
  /** The close button's label; an empty string hides the button. */
  closeLabel?: string;
  children?: ReactNode;
};

export function Modal({
  open,
  onClose,
  title,
  description,
  place = 'center',
  backdropCloses = true,
  locked = false,
  returnTo,
  footer,
  closeLabel = 'Close',
  children,
}: Props) {
  const id = useId();
  const pressBegan = useRef(false);
  const close = () => {
    if (!locked) onClose();
  };
  const container = useDialogA11y(open, close, returnTo);
  if (!open || typeof document === 'undefined') return null;

  return createPortal(
    // biome-ignore lint/a11y/noStaticElementInteractions: Escape does the same from the keyboard
    // biome-ignore lint/a11y/useKeyWithClickEvents: as above
    <div
      className={`fixed inset-0 z-50 grid grid-cols-1 grid-rows-1 justify-items-center bg-dusk/90 p-4 ${place === 'top' ? 'items-start sm:pt-[10dvh]' : 'items-end sm:items-center'}`}
      onMouseDown={(event) => {
        pressBegan.current = event.target === event.currentTarget;
        if (pressBegan.current) event.preventDefault(); // Focus stays in the dialog.
      }}
      onClick={(event) => {
        if (pressBegan.current && event.target === event.currentTarget && backdropCloses) close();
      }}
    >
      <div
        {...container}
        role="dialog"
        tabIndex={-1} // Keeps focus inside when its text is clicked.
        aria-modal
        aria-labelledby={`${id}-title`}
        aria-describedby={description ? `${id}-description` : undefined}
        className={`paper max-h-full w-full max-w-lg overflow-y-auto overscroll-contain rounded-card p-6 shadow-float outline-none sm:p-8 ${footer ? 'pb-0 sm:pb-0 tall:scroll-pb-44 tall:sm:scroll-pb-28' : ''}`}
      >
        <div className="flex items-start gap-4">
          <h2 id={`${id}-title`} className="min-w-0 flex-1 font-letter text-2xl wrap-anywhere">
            {title}
          </h2>
          {closeLabel && (
            <Button
              data-dialog-close=""
              aria-label={closeLabel}
              disabled={locked}
              className={`${ICON_BUTTON_CLASS} -mr-2 -mt-1 ml-auto shrink-0 aria-disabled:opacity-50`}
              onClick={close}
            >
              <X className="size-5" strokeWidth={1.75} aria-hidden />
            </Button>
          )}
        </div>
        {description && (
          <p id={`${id}-description`} className="mt-1 text-sm text-ink-soft">
            {description}
          </p>
        )}
        {children && <div className="mt-5">{children}</div>}
        {footer && <DialogFooter>{footer}</DialogFooter>}
      </div>
    </div>,
    document.body,
  );
}
