import type { SavedEvent } from '#rules/dateData.ts';
import type { Bridge } from '#rules/mac/channels.ts';
import type { MacReminderReturn, SessionRequest } from '#rules/mac/records.ts';
import type { UserProfile } from '../account/userProfile.ts';
import { buildMacReminderPayload, confirmedReadProvenance } from './payloads.ts';

/** One account's requests to the Mac app's reminder service, all within one session. */
export function macReminderClient(reminders: Bridge['macReminders'], accountId: string) {
  let started: Promise<SessionRequest> | undefined;
  let generation = 0;

  // The promise is cached, not the token: a second session would expire the first one's requests.
  function session() {
    started ??= reminders.startSession(accountId).then(
      ({ token }) => ({ accountId, sessionToken: token }),
      (error) => {
        started = undefined;
        throw error;
      },
    );
    return started;
  }

  return {
    status: () => session().then(() => reminders.status()),

    async approveAndSync(events: SavedEvent[], profile: UserProfile | null) {
      const payload = buildMacReminderPayload(accountId, events, profile);
      const read = confirmedReadProvenance(accountId, ++generation);
      const snapshot = {
        ...payload,
        ...(await session()),
        desktopNotifications: true,
        provenance: { profile: read, events: read },
      };
      const { reviewToken } = await reminders.review(snapshot);
      await reminders.activate({ ...snapshot, reviewToken });
      return reminders.sync(snapshot);
    },

    turnOff: async () => reminders.pause({ ...(await session()), explicit: true }),

    /** A clicked notification. Of several concurrent calls only one gets it. */
    async takeClicked(): Promise<MacReminderReturn | undefined> {
      const request = await session();
      const clicked = await reminders.takeOpen(request);
      if (!clicked?.returnToken) return;
      const { returnToken } = clicked;
      const { acknowledged } = await reminders.ackOpen({ ...request, returnToken });
      return acknowledged ? clicked : undefined;
    },
  };
}
