import { clearIndexedDbPersistence, terminate } from 'firebase/firestore';
import { getDesktopBridge, isDesktopApp } from '../browser/environment.ts';
import { storedText } from '../browser/storage.ts';
import { db } from '../cloud/cloudClient.ts';

/** The account whose people and dates this Mac holds, from its log-in until they are removed. */
const owner = storedText('tivalune.macCopyOwner', 'local');

export function noteMacCopy(uid: string) {
  if (isDesktopApp()) owner.set(uid);
}

/** Removes the dates and reminders from the main process. Failures must not block signing out. */
export async function clearDesktopAccountData() {
  const uid = owner.get();
  if (!uid) return;
  const bridge = getDesktopBridge();
  await bridge?.macReminders?.clear?.(uid).catch(() => {});
  await bridge?.desktop?.clearOccasions?.().catch(() => {});
}

/** Removes everything that this Mac still holds of an account, and reloads the web app. */
export async function removeMacCopy() {
  if (!owner.get()) return;
  await clearDesktopAccountData();
  try {
    await terminate(db);
  } catch {
    return; // The next start tries again.
  }
  await clearIndexedDbPersistence(db).catch(() => {});
  // A deleted database can stay readable in Chromium's files, which only the main process removes.
  await getDesktopBridge()
    ?.desktop?.eraseCache?.()
    .catch(() => {});
  owner.remove();
  window.location.reload();
}
