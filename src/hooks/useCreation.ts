import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { contactNameKey } from '#rules/contactKeys.ts';
import { occasionId } from '#rules/occasionOptions.ts';
import { type DayFields, rawDateKey } from '#rules/savedDay.ts';
import type { Creation } from '../utils/cloud/callCloud.ts';
import { isSame } from '../utils/edits.ts';
import { randomId } from '../utils/randomId.ts';
import { useOnline } from './useOnline.ts';

/** A person or a date. */
type Named = DayFields & { name?: string };

const keyOf = (record: Named) =>
  [contactNameKey(record.name), rawDateKey(record), occasionId(record.eventType)].join(' ');

type Options = {
  /** What the form would save now. */
  data: Named;
  /** The saved records, among which the new one will turn up. */
  list: readonly Named[];
  saving: boolean;
  saveAgain: () => void;
};

/**
 * What a form creates: one record, however often the form is saved for the same name, day and
 * occasion. If only the answer was lost, the form is saved again once the record turns up in the
 * list, which confirms it and empties the form; but not if something was typed meanwhile.
 */
export function useCreation({ data, list, saving, saveAgain }: Options) {
  /** The tries for one record, until it is known to be saved. */
  const [tried, setTried] = useState({ key: '', tries: [] as Named[] });
  const isTried = (now: Named) => tried.tries.some((data) => keyOf(data) === keyOf(now));
  const isLost = !saving && isTried(data) && tried.tries.every((tried) => isSame(tried, data));
  const listedKey = isLost && list.some((saved) => keyOf(saved) === keyOf(data)) && tried.key;

  const online = useOnline();
  const confirm = useEffectEvent(saveAgain);
  /** Once for each connection: if that fails as well, the form says so. */
  const confirmed = useRef<string>(undefined);
  useEffect(() => {
    if (!online) confirmed.current = undefined;
    else if (listedKey && confirmed.current !== listedKey) {
      confirmed.current = listedKey;
      confirm();
    }
  }, [online, listedKey]);

  return {
    /** The record may be there already, from an earlier try. */
    isRepeat: isTried(data),
    async create<Saved>(now: Named, save: (creation: Creation) => Promise<Saved>): Promise<Saved> {
      const before = isTried(now) ? tried : { key: randomId(), tries: [] };
      const tries = [...before.tries, now];
      setTried({ ...before, tries });
      const saved = await save({ idempotencyKey: before.key, tries });
      setTried({ key: '', tries: [] });
      return saved;
    },
  };
}
