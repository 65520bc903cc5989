import { isDesktopApp } from '../browser/environment.ts';
import { reloadAfter } from '../browser/lazyModule.ts';
import { auth } from './cloudClient.ts';
import { hasUnsentRecords } from './liveList.ts';

/*
 * What the user has changed, but the server hasn't confirmed. Lists of records know it themselves;
 * other changes are wrapped in `untilSent`. What the app logs isn't counted: nobody would miss it.
 */

const sending = new Set<{ uid?: string }>();

export async function untilSent<Result>(change: Promise<Result>): Promise<Result> {
  const entry = { uid: auth.currentUser?.uid };
  sending.add(entry);
  try {
    return await change;
  } finally {
    sending.delete(entry);
  }
}

const hasUnsentChanges = () =>
  hasUnsentRecords() || [...sending].some(({ uid }) => uid === auth.currentUser?.uid);

// The Mac app keeps unsent changes on the disk.
if (!isDesktopApp()) {
  addEventListener('beforeunload', (event) => {
    if (hasUnsentChanges()) event.preventDefault();
  });
  reloadAfter(areChangesStuck);
}

const longestWait = 2000;
const step = 50;

/** Like `hasUnsentChanges`, but gives them a moment to arrive. */
export async function areChangesStuck(): Promise<boolean> {
  for (let waited = 0; waited < longestWait && hasUnsentChanges(); waited += step) {
    await new Promise((resolve) => setTimeout(resolve, step));
  }
  return hasUnsentChanges();
}
