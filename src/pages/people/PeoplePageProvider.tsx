import { createContext, type ReactNode, useContext, useState } from 'react';
import { useToastNotices } from '../../components/ui/ToastRegion.tsx';
import { useAction } from '../../hooks/useAction.ts';
import { useFlash } from '../../hooks/useFlash.ts';
import { useIsMounted } from '../../hooks/useIsMounted.ts';
import { logger } from '../../utils/browser/logger.ts';
import { plainError } from '../../utils/cloud/plainError.ts';
import { PREDEFINED_TAGS } from '../../utils/people/contactForm.ts';
import { trackRetentionAction, updateRetentionCheckpoint } from '../../utils/people/retention.ts';
import { useFormPanel } from './form/useFormPanel.ts';
import type { Log, PeopleAction } from './peopleAction.ts';
import { useLivePeople } from './useLivePeople.ts';

/** The just-deleted people that Undo would restore; `name` is set for a single person. */
export type UndoOffer = { ids: string[]; name?: string };

function usePage(userId: string) {
  const [error, showError] = useState('');
  const [notice, flashNotice] = useFlash<{ title: string } | undefined>(3500);
  // A new object each time, or the same words for the next person would not be shown.
  const showNotice = (title: string) => flashNotice(title ? { title } : undefined);
  const [undoOffer, offerUndo] = useFlash<UndoOffer | undefined>(8000);
  const [busy, setBusy] = useState(false);
  const live = useLivePeople(userId, showError);
  const form = useFormPanel(live.people?.length === 0);

  const { toast } = useToastNotices();
  const isMounted = useIsMounted();
  /** Whoever has left the screen meanwhile gets the outcome of an action as a toast. */
  const tell = {
    success: (title: string) => (isMounted() ? showNotice(title) : title && toast({ title })),
    failure: (title: string) =>
      isMounted() ? showError(title) : toast({ title, variant: 'destructive', stays: true }),
  };

  const log: Log = {
    action: (name, details) => trackRetentionAction(userId, name, details),
    reached: (step, details) => updateRetentionCheckpoint(userId, step, true, details),
  };

  /** Returns whether it succeeded. */
  async function runPeopleAction<Result>(action: PeopleAction<Result>): Promise<boolean> {
    const { call, record, success = '', after, lead, caught, showProblem, blocksPage } = action;
    showError('');
    if (blocksPage) setBusy(true);
    try {
      const result = await call(userId);
      record?.(log, result);
      tell.success(typeof success === 'string' ? success : success(result));
      after?.(result);
      return true;
    } catch (error) {
      logger.error(lead, error);
      if (!caught?.(error)) {
        const problem = plainError(error, { failed: lead });
        showProblem?.(problem);
        if (!showProblem || !isMounted()) tell.failure(problem);
      }
      return false;
    } finally {
      if (blocksPage) setBusy(false);
    }
  }

  return {
    ...live,
    userId,
    people: live.people ?? [],
    isLoaded: live.people !== undefined,
    /** All available tags, in display order. */
    tags: [...new Set([...PREDEFINED_TAGS, ...live.customTags])].sort(),
    form,
    error,
    showError,
    notice,
    showNotice,
    undoOffer,
    offerUndo,
    busy,
    log,
    runPeopleAction,
  };
}

const PeoplePageContext = createContext<ReturnType<typeof usePage> | undefined>(undefined);

/** Provides the user's people and the state shared across the People screen. */
export function usePeoplePage() {
  const page = useContext(PeoplePageContext);
  if (!page) throw new Error('There are no people outside of their screen.');
  return page;
}

/** Runs the actions of one form or button, one at a time; the rest of the screen stays usable. */
export function usePeopleAction() {
  const { runPeopleAction } = usePeoplePage();
  const { busy, run } = useAction(async (start: () => Promise<boolean>) => {
    if (!(await start())) throw new Error('The screen shows why.');
  });
  return {
    busy,
    run: <Result,>(action: PeopleAction<Result>) => run(() => runPeopleAction(action)),
  };
}

export function PeoplePageProvider({ userId, children }: { userId: string; children: ReactNode }) {
  return <PeoplePageContext value={usePage(userId)}>{children}</PeoplePageContext>;
}
