/*
 * Refreshes the delivery status of sent greetings through one cloud call, on a timer and when the
 * user asks. The timed passes drop both answers and errors. A check by the user records its
 * progress by greeting ID and lays the returned fields over the list, for as long as the caller
 * passes that same list array.
 */
import { useEffect, useRef, useState } from 'react';
import { MINUTE } from '#rules/civilDate.ts';
import { callCloud } from '../../../../utils/cloud/callCloud.ts';
import { cloudError } from '../../../../utils/cloud/cloudError.ts';
import { plainError } from '../../../../utils/cloud/plainError.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import { canCheckDelivery } from '../../../../utils/greetings/sendStatus.ts';
import type { Progress } from './useRewrites.ts';

/** Among this many messages; an older one is checked when the user asks. */
const newest = 20;
const checksPerPass = 2;
const passInterval = MINUTE;

const refresh = ({ id, providerMessageId }: Greeting) =>
  callCloud('refreshGreetingDeliveryStatus', { greetingId: id, providerMessageId });

function checkError(error: unknown): string {
  return cloudError(error).code === 'not-found'
    ? 'Delivery is still syncing with the email provider. Check again in a moment.'
    : plainError(error, { failed: 'The delivery status was not refreshed.' });
}

/** Refreshes the newest unconfirmed sends: once when they appear, then every minute. */
function useAutoRefresh(list: readonly Greeting[] | undefined) {
  // A ref outlives the effect, so a new list does not at once repeat a refresh that an earlier one
  // started.
  const refreshed = useRef(new Set<string>());
  useEffect(() => {
    // The cut comes before the filter, so the limit counts messages, not unconfirmed sends, and it
    // relies on the newest coming first.
    const unconfirmed = list?.slice(0, newest).filter(canCheckDelivery) ?? [];
    let isStopped = false;
    async function pass(greetings: Greeting[]) {
      for (const greeting of greetings.slice(0, checksPerPass)) {
        // Read before each call: after a list change or unmount, a running call finishes but no
        // further one starts.
        if (isStopped) return;
        // Marked before the call, so a list that arrives while it runs does not start it again.
        refreshed.current.add(greeting.id);
        await refresh(greeting).catch(() => {});
      }
    }
    pass(unconfirmed.filter(({ id }) => !refreshed.current.has(id)));
    const timer = setInterval(() => pass(unconfirmed), passInterval);
    return () => {
      isStopped = true;
      clearInterval(timer);
    };
  }, [list]);
}

/** Keeps delivery states fresh. Returns the list, with a check's answer until the next snapshot. */
export function useDeliveryChecks(list: readonly Greeting[] | undefined) {
  useAutoRefresh(list);
  const [checks, setChecks] = useState<Record<string, Progress>>({});
  const [answered, setAnswered] = useState<{
    list: typeof list;
    fields: Record<string, unknown>;
  }>();

  async function checkDelivery(greeting: Greeting) {
    const show = (progress: Progress) => setChecks((all) => ({ ...all, [greeting.id]: progress }));
    show({ busy: true });
    try {
      const { status, greeting: fields } = await refresh(greeting);
      if (status === 'unavailable') {
        const problem = 'Delivery status is not available right now. Check again in a few minutes.';
        return show({ problem });
      }
      // This is the list from the render in which the check began. If another has arrived since,
      // the comparison below drops the answer rather than cover newer data.
      setAnswered({ list, fields });
      show({});
    } catch (error) {
      show({ problem: checkError(error) });
    }
  }

  const fields = answered?.list === list ? answered?.fields : undefined;
  const greetings = (list ?? []).map((each) =>
    each.id === fields?.id ? { ...each, ...fields } : each,
  );
  return { greetings, checks, checkDelivery };
}
