/*
 * Shows a checkbox for opening the app at login, backed by the login item that the desktop bridge
 * reports. The item is read on mount, and nothing is rendered until it has arrived. A change goes
 * to the bridge first, and the checkbox then follows the item that comes back.
 */
import { useEffect, useState } from 'react';
import type { LoginItem } from '#rules/mac/records.ts';
import { getDesktopBridge } from '../../utils/browser/environment.ts';
import { Checkbox } from '../ui/Checkbox.tsx';

export function OpenAtLoginSetting() {
  const desktop = getDesktopBridge()?.desktop;
  const [item, setItem] = useState<LoginItem>();
  const [message, setMessage] = useState('');

  useEffect(() => {
    // A failed read is ignored and leaves `item` undefined, so the setting stays hidden.
    desktop?.loginItem?.().then(setItem, () => {});
  }, [desktop]);

  async function change(openAtLogin: boolean) {
    setMessage('');
    try {
      const changed = await desktop?.setLoginItem?.(openAtLogin);
      // Takes the bridge's answer, not the requested value, because the system has the last word.
      setItem(changed);
      if (changed?.status === 'requires-approval') {
        setMessage('Allow Tivalune in System Settings > General > Login Items.');
      }
    } catch {
      // `item` is untouched here, so the checkbox keeps its previous value.
      setMessage('This setting could not be changed. Try again.');
    }
  }

  if (!item) return null;
  return (
    <div>
      <Checkbox
        label="Open Tivalune when you log in"
        hint="Starts in the menu bar so the Dock badge and the list of upcoming dates stay current."
        checked={item.openAtLogin}
        onChange={change}
      />
      <p role="status" className="pl-8 text-sm font-medium not-empty:mt-2">
        {message}
      </p>
      <p className="mt-4 text-sm text-ink-soft">
        The number on the Tivalune icon in the Dock is how many of your dates are today or tomorrow.
      </p>
    </div>
  );
}
