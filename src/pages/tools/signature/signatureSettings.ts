import { useEffect, useState } from 'react';
import { isRecord, storedText } from '../../../utils/browser/storage.ts';

export type SignatureSettings = {
  userInfo: { name: string; title: string; company: string };
  template: string;
  showTivalune: boolean;
};

const storage = storedText('tivalune_signature_settings', 'local');

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const recordOf = (value: unknown) => (isRecord(value) ? value : {});

/** Whatever is missing or of the wrong type gets its default. */
export function readSignatureSettings(json = '{}'): SignatureSettings {
  let found: unknown;
  try {
    found = JSON.parse(json);
  } catch (error) {
    console.warn('Failed to load signature settings:', error);
  }
  const { userInfo, template, showTivalune } = recordOf(found);
  const { name, title, company } = recordOf(userInfo);
  return {
    userInfo: { name: textOf(name), title: textOf(title), company: textOf(company) },
    template: textOf(template) || 'minimal',
    showTivalune: showTivalune !== false,
  };
}

/** The settings, kept in local storage for the next visit. */
export function useSignatureSettings() {
  const [settings, setSettings] = useState(() => readSignatureSettings(storage.get()));

  useEffect(() => {
    const saved = storage.set(JSON.stringify({ ...settings, updatedAt: Date.now() }));
    if (!saved) console.warn('Failed to save signature settings:', 'storage is blocked or full');
  }, [settings]);

  return [settings, setSettings] as const;
}
