/*
 * Loads the signature settings from local storage and saves them again as they change. The hook
 * reads once, when the component mounts, and from then on React state is the source and storage
 * only a copy. Stored data is checked field by field, so old or damaged content still gives
 * complete settings.
 */
import { useEffect, useState } from 'react';
import { recordOf, textOf } from '#rules/untrusted.ts';
import { logger } from '../../../utils/browser/logger.ts';
import { storedText } from '../../../utils/browser/storage.ts';

export type SignatureSettings = {
  userInfo: { name: string; title: string; company: string };
  template: string;
  showTivalune: boolean;
};

const storage = storedText('tivalune_signature_settings', 'local');

/** Whatever is missing or of the wrong type gets its default. */
export function readSignatureSettings(json = '{}'): SignatureSettings {
  // Stays undefined when parsing fails, and the steps below then produce the defaults.
  let found: unknown;
  try {
    found = JSON.parse(json);
  } catch (error) {
    logger.warn('Failed to load signature settings:', error);
  }
  const { userInfo, template, showTivalune } = recordOf(found);
  const { name, title, company } = recordOf(userInfo);
  // Only a stored false turns the branding off; a missing value, null or 0 leaves it on. An empty
  // template falls back to the default as well.
  return {
    userInfo: { name: textOf(name), title: textOf(title), company: textOf(company) },
    template: textOf(template) || 'minimal',
    showTivalune: showTivalune !== false,
  };
}

/** The settings, kept in local storage for the next visit. */
export function useSignatureSettings() {
  // The function form keeps storage from being read and parsed on every render.
  const [settings, setSettings] = useState(() => readSignatureSettings(storage.get()));

  // Also runs after the first render, so the defaults are stored even if nothing is edited. The
  // added time is ignored when reading back.
  useEffect(() => {
    const saved = storage.set(JSON.stringify({ ...settings, updatedAt: Date.now() }));
    if (!saved) logger.warn('Failed to save signature settings:', 'storage is blocked or full');
  }, [settings]);

  return [settings, setSettings] as const;
}
