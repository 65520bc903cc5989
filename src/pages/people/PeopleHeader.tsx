/*
 * Heads the People screen with the counts of saved and trashed people, a note on who gets
 * reminders, and one line on the state of saving. That line treats running actions, a running
 * import and pending writes alike as saving. When sync reports an error, a message with a retry
 * button takes its place.
 */
import { Check, CloudOff, LoaderCircle } from 'lucide-react';
import type { MouseEvent } from 'react';
import { useSlackChannel } from '../../components/account/useSlackChannel.ts';
import { Message } from '../../components/ui/Message.tsx';
import type { Progress } from '../../components/ui/ProgressBar.tsx';
import { scrollToTop } from '../../utils/browser/scrollToTop.ts';
import { plainError } from '../../utils/cloud/plainError.ts';
import type { ContactSyncStatus } from '../../utils/people/contactLists.ts';
import { useImportProgress } from './import/importTasks.ts';
import { usePeoplePage } from './PeoplePageProvider.tsx';
import { peopleCountText } from './personFacts.ts';

const listFailed = 'Your list of people could not be loaded. It is still saved.';

export function PeopleHeader() {
  // `people` is an empty array until the list has loaded, so the counts wait for `isLoaded`;
  // otherwise they would first claim 0 people.
  const { userId, people, trash, sync, busy, isLoaded, tryAgain } = usePeoplePage();
  const progress = useImportProgress(userId);
  // Passed to SyncLine after the spread of `sync`, so it replaces the narrower hasPendingWrites.
  // In the other order, a running action or import would not show as saving.
  const isSaving = busy || progress !== undefined || sync.hasPendingWrites;
  const channel = useSlackChannel();
  return (
    <div>
      <div className="flex flex-wrap items-baseline gap-x-5">
        <h1 className="font-letter text-3xl">People</h1>
        {isLoaded && (
          <p className="text-sm text-ink-soft">
            {peopleCountText(people.length)} ·{' '}
            {/* biome-ignore lint/a11y/useValidAnchor: an in-page link, but the Mac app routes by hash */}
            <a
              href="#recently-deleted"
              className="inline-flex min-h-11 items-center underline underline-offset-4"
              onClick={toTrash}
            >
              {trash.length} in trash
            </a>
          </p>
        )}
      </div>
      <p className="mt-1 max-w-xl text-ink-soft">
        Everyone whose dates you save. Reminders go only to {channel ? `you and ${channel}` : 'you'}
        ; nobody else gets anything unless you choose to send them a message.
      </p>
      {sync.error ? (
        <Message tone="error" className="mt-3 max-w-xl">
          {plainError({ message: sync.error, code: sync.errorCode }, { failed: listFailed })}{' '}
          <button type="button" className="-my-3 min-h-11 underline" onClick={tryAgain}>
            Try again
          </button>
        </Message>
      ) : (
        <SyncLine {...sync} hasPendingWrites={isSaving} progress={progress} />
      )}
    </div>
  );
}

function toTrash(event: MouseEvent) {
  event.preventDefault();
  const heading = document.getElementById('recently-deleted');
  scrollToTop(heading);
  // Moves keyboard and screen reader users along with the view, provided the heading can take
  // focus. preventScroll keeps the browser from adding a jump of its own to the scroll above.
  heading?.focus({ preventScroll: true });
}

type SyncState = ContactSyncStatus & { progress?: Progress };

function SyncLine(sync: SyncState) {
  const { Icon, text } = syncState(sync);
  return (
    <p className="mt-2 flex items-center gap-1.5 text-sm text-ink-soft">
      <Icon className="size-4 shrink-0" strokeWidth={1.75} aria-hidden />
      {text}
    </p>
  );
}

/**
 * The order of the checks sets the priority: loading, saving, offline, saved. Writes still pending
 * while offline therefore read as saving, not as offline.
 */
function syncState({ syncStatus, hasPendingWrites, fromCache, progress }: SyncState) {
  if (!syncStatus) return { Icon: LoaderCircle, text: 'Loading…' };
  if (hasPendingWrites) {
    // An import with 3 done of a total of 10 reads "Saving… 3 of 10"; other saving shows no count.
    const count = progress ? ` ${progress.done} of ${progress.total}` : '';
    return { Icon: LoaderCircle, text: `Saving…${count}` };
  }
  if (fromCache) {
    return { Icon: CloudOff, text: 'You are offline. Showing the people you saved.' };
  }
  return { Icon: Check, text: 'All changes saved' };
}
