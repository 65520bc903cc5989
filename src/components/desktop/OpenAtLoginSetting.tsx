import { useEffect, useId, useState } from 'react';
import type { LoginItem } from '#rules/mac/records.ts';
import { getDesktopBridge } from '../../utils/browser/environment.ts';

/** @public */
export function OpenAtLoginSetting() {
  const desktop = getDesktopBridge()?.desktop;
  const [item, setItem] = useState<LoginItem>();
  const [message, setMessage] = useState('');
  const hint = useId();

  useEffect(() => {
    desktop?.loginItem?.().then(setItem, () => {});
  }, [desktop]);

  async function change(openAtLogin: boolean) {
    setMessage('');
    try {
      const changed = await desktop?.setLoginItem?.(openAtLogin);
      setItem(changed);
      if (changed?.status === 'requires-approval') {
        setMessage('Allow Tivalune in System Settings > General > Login Items.');
      }
    } catch {
      setMessage('This setting could not be changed. Try again.');
    }
  }

  if (!item) return null;
  return (
    <div>
      <label className="flex min-h-11 w-fit items-center gap-3 font-semibold">
        <input
          type="checkbox"
          className="size-5 shrink-0"
          checked={item.openAtLogin}
          aria-describedby={hint}
          onChange={() => change(!item.openAtLogin)}
        />
        Open Tivalune when you log in
      </label>
      <div className="pl-8 text-sm">
        <p id={hint} className="text-ink-soft">
          Starts in the menu bar so the Dock badge and the list of upcoming dates stay current.
        </p>
        <p role="status" className="font-medium not-empty:mt-2">
          {message}
        </p>
      </div>
      <p className="mt-4 text-sm text-ink-soft">
        The number on the Tivalune icon in the Dock is how many of your dates are today or tomorrow.
      </p>
    </div>
  );
}
