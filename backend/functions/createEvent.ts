import type { DateRecord } from '#rules/linkedRecords.ts';
import { rawDateKey } from '#rules/occasionDates.ts';
import { CallError, type CloudFunction, signedIn } from '../callable.ts';
import { addDate, checkDate } from '../dates.ts';
import type { Data } from '../documents/plain.ts';

/** Saves a date that belongs to no person, with every field that the page gives it. */
const createEvent: CloudFunction = ({ caller, data, documents, clock }) => {
  const { uid: userId } = signedIn(caller);
  const { serverCreatesReminder, id, ...fields } = data;
  const date: Data & DateRecord = { ...JSON.parse(JSON.stringify(fields)), userId };
  checkDate({ ...date, date: date.rawDate || date.date }, clock);
  if (!rawDateKey(date)) throw new CallError('invalid-argument', 'Check the date.');
  const batch = documents.batch();
  const ids = addDate(batch, date, { now: new Date(clock()) });
  batch.commit();
  return ids;
};

export default createEvent;
