/*
 * Checks once, on mount, whether this browser has a push subscription and offers a button to end
 * it. One state value drives the view: `on` shows the button, and the other states show a line of
 * text.
 */
import { BellOff } from 'lucide-react';
import { useEffect, useState } from 'react';
import { WaxingMoon } from '../../../components/ui/Loading.tsx';
import { SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { logger } from '../../../utils/browser/logger.ts';
import {
  findPushSubscription,
  supportsPush,
  turnOffPush,
} from '../../../utils/notifications/browserPush.ts';

/**
 * `on` has no entry because it shows the button instead. The state type is built from these keys,
 * so a new text also becomes a possible state.
 */
const texts = {
  checking: 'Checking notifications…',
  unsupported: 'This browser does not support push notifications.',
  off: 'Browser push is still in testing; email reminders are available now.',
};

/** Lets the administrator turn off this browser's push subscription. It never starts one. */
export function BrowserPushTest({ uid }: { uid: string }) {
  const [state, setState] = useState<keyof typeof texts | 'on'>('checking');

  useEffect(() => {
    if (!supportsPush()) return setState('unsupported');
    // The catch comes before the then, so a failed check is logged and the chain still goes on to
    // leave `checking`.
    findPushSubscription()
      .catch((error) => logger.error('Push check failed:', error))
      .then((subscription) => setState(subscription ? 'on' : 'off'));
  }, []);

  async function turnOff() {
    // Going back to `checking` removes the button, so it cannot be pressed twice during the
    // request. A failure restores `on`, and with it the button for another try.
    setState('checking');
    try {
      await turnOffPush(uid);
      setState('off');
    } catch (error) {
      logger.error('Push unsubscribe failed:', error);
      setState('on');
    }
  }

  return (
    <div>
      <h3 className="font-semibold">Push notifications</h3>
      <p className="mt-1 text-sm text-ink-soft">
        Browser push is still in testing. Email reminders are available now.
      </p>
      {state === 'on' ? (
        <button type="button" className={`${SECONDARY_BUTTON_CLASS} mt-3`} onClick={turnOff}>
          <BellOff className="size-5" strokeWidth={1.75} aria-hidden />
          Turn off browser push test
        </button>
      ) : (
        <p className="mt-3 flex items-center gap-2 text-sm">
          {state === 'checking' && <WaxingMoon className="size-4" />}
          {texts[state]}
        </p>
      )}
    </div>
  );
}
