import { storedText } from '../browser/storage.ts';
import { randomId } from '../randomId.ts';

const visitor = storedText('tivalune_visitor_id', 'local');
const session = storedText('tivalune_session_id', 'session');

/** Random IDs that tell visits apart, not people; they are lost when storage is cleared. */
export const getVisitorIds = () => ({
  visitorId: keptId(visitor, 'v'),
  sessionId: keptId(session, 's'),
});

function keptId(kept: ReturnType<typeof storedText>, letter: string): string {
  const known = kept.get();
  if (known) return known;
  const id = `${letter}_${randomId()}`;
  kept.set(id);
  return id;
}
