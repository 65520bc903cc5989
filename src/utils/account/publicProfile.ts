import type { User } from 'firebase/auth';
import {
  collection,
  doc,
  getDoc,
  getDocsFromServer,
  query,
  Timestamp,
  where,
} from 'firebase/firestore';
import { isEntityId } from '#rules/textForms.ts';
import { answerInTime } from '../cloud/answerInTime.ts';
import { db } from '../cloud/cloudClient.ts';
import { commitNow } from '../cloud/commitNow.ts';
import { loadAccountSettings } from './accountSettings.ts';
import { earnedBadges } from './badges.ts';
import { accountCreatedAt } from './userChecks.ts';

const unnamed = 'Tivalune User';

const publicDocument = (uid: string) => doc(db, 'publicProfiles', uid);
const readPublicDocument = (uid: string) => answerInTime(getDoc(publicDocument(uid)));

/** Whether the user has a public profile. */
export async function readPublicProfile(uid: string): Promise<boolean> {
  return (await readPublicDocument(uid)).get('publicProfile') === true;
}

/** A snapshot of the user's counts. Rejects if any read fails, so as never to publish zeros. */
async function buildPublicProfile(user: User) {
  const { uid, displayName } = user;
  const own = (name: string, owner = 'userId') =>
    getDocsFromServer(query(collection(db, name), where(owner, '==', uid)));
  const [contacts, events, greetings, referrals, profile] = await Promise.all([
    own('contacts'),
    own('events'),
    getDocsFromServer(collection(db, 'users', uid, 'greetings')),
    own('referrals', 'referrerId'),
    loadAccountSettings(uid),
  ]);
  const stats = {
    events: events.size,
    greetings: greetings.size,
    // A referrer has one document, which counts the friends who joined.
    referrals: referrals.docs.reduce((sum, each) => sum + (each.get('joined') ?? 0), 0),
  };
  const badges = earnedBadges({
    ...stats,
    contacts: contacts.docs.filter((each) => (each.get('status') ?? 'active') === 'active').length,
    sent: greetings.docs.filter((each) => each.get('sent') === true).length,
  });
  return {
    displayName: profile.displayName || profile.name || displayName || unnamed,
    joinedAt: profile.createdAt ?? accountCreatedAt(user),
    badges,
    stats,
    publicProfile: true,
    updatedAt: new Date(),
  };
}

/** Publishes or deletes the public document, in one batch with the account's own flag. */
export async function setPublicProfile(user: User, on: boolean) {
  const record = on ? await answerInTime(buildPublicProfile(user)) : undefined;
  await commitNow((batch) => {
    batch.update(doc(db, 'users', user.uid), {
      publicProfile: on,
      publicBadges: record?.badges ?? [],
      publicProfileUpdatedAt: new Date(),
    });
    if (record) batch.set(publicDocument(user.uid), record);
    else batch.delete(publicDocument(user.uid));
  });
}

/** An update creates no document, so a profile that was just turned off stays private. */
export async function renamePublicProfile(uid: string, displayName: string) {
  if (!(await readPublicProfile(uid))) return;
  await commitNow((changes) =>
    changes.update(publicDocument(uid), { displayName, updatedAt: new Date() }),
  );
}

export type PublicProfile = Awaited<ReturnType<typeof loadPublicProfile>>;

/** Anybody's public profile. Its owner can write any values, so each one is coerced. */
export async function loadPublicProfile(uid: string) {
  const stored = isEntityId(uid, 128) ? (await readPublicDocument(uid)).data() : undefined;
  if (!stored) throw new Error('Profile not found');
  if (stored.publicProfile !== true) throw new Error('This profile is private');
  const { displayName, name, joinedAt, badges, stats } = stored;
  const joined = joinedAt instanceof Timestamp ? joinedAt.toDate() : new Date(joinedAt ?? '');
  const count = (key: string) => Number(stats?.[key]) || 0;
  return {
    name: String(displayName || name || unnamed),
    joinedAt: Number.isNaN(joined.getTime()) ? undefined : joined,
    badges: Array.isArray(badges) ? [...new Set(badges.map(String))] : [],
    stats: {
      events: count('events'),
      greetings: count('greetings'),
      referrals: count('referrals'),
    },
  };
}
