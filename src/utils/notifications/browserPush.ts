/*
 * Checks for Web Push support, finds this browser's subscription, and turns push off by
 * unsubscribing before it deletes the user's `pushSubscriptions` document.
 */
import { doc } from 'firebase/firestore';
import { db } from '../cloud/cloudClient.ts';
import { commitNow } from '../cloud/commitNow.ts';

export const supportsPush = () => 'serviceWorker' in navigator && 'PushManager' in window;

export async function findPushSubscription() {
  const registration = await navigator.serviceWorker.getRegistration('/sw-push.js');
  return registration?.pushManager.getSubscription();
}

export async function turnOffPush(uid: string) {
  // Without a registration or a subscription, nothing is unsubscribed, and the document is still
  // deleted.
  await (await findPushSubscription())?.unsubscribe();
  await commitNow((changes) => changes.delete(doc(db, 'pushSubscriptions', uid)));
}
