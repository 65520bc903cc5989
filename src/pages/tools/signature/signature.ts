/*
 * Turns the signature settings into one string, as HTML or plain text, and copies such a string to
 * the clipboard. The template named in the settings supplies the styles and the branding, and the
 * format passed to the copy should be the one the string was built with.
 */
import { escapeHtml } from '#rules/textForms.ts';
import { SIGNATURE_TEMPLATES } from '../../../content/tools/signatureTemplates.ts';
import { copyToClipboard } from '../../../utils/browser/clipboard.ts';
import { rightAfterPress } from '../../../utils/browser/latePress.ts';
import type { SignatureSettings } from './signatureSettings.ts';

export type SignatureFormat = 'html' | 'text';

/**
 * Sets the order of the lines in both formats.
 */
const fields = ['name', 'title', 'company'] as const;

/** Empty for an unknown template. Typed text enters the HTML only escaped. */
export function buildSignature(settings: SignatureSettings, format: SignatureFormat): string {
  const { userInfo, showTivalune } = settings;
  const template = SIGNATURE_TEMPLATES.find(({ id }) => id === settings.template);
  if (!template) return '';
  const { styles, productHtml, productText } = template;
  if (format === 'text') {
    // Empty fields stay as blank lines here: a name and a company without a title give "Ann", a
    // blank line, then the company. The trim below removes only those at the ends.
    const lines = fields.map((field) => userInfo[field]);
    return [...lines, ...(showTivalune ? ['', ...productText] : [])].join('\n').trim();
  }
  // In HTML an empty field gets no element at all, so it leaves no gap.
  const lines = fields
    .filter((field) => userInfo[field])
    .map((field) => `\n  <div style="${styles[field]}">${escapeHtml(userInfo[field])}</div>`);
  return `\n<div style="${styles.wrapper}">${lines.join('')}${showTivalune ? productHtml : ''}\n</div>`;
}

/** Returns whether something was copied. Where rich text is refused, it copies the markup. */
export async function copySignature(signature: string, format: SignatureFormat): Promise<boolean> {
  if (!signature) return false;
  if (format === 'text') return copyToClipboard(signature);
  try {
    // Offers both forms, so a rich editor can take the markup and a plain text field the words
    // without tags.
    const item = new ClipboardItem({
      'text/html': new Blob([signature], { type: 'text/html' }),
      'text/plain': new Blob([signature.replace(/<[^>]*>/g, '')], { type: 'text/plain' }),
    });
    // Awaited inside the try, so a refused write lands in the catch instead of escaping to the
    // caller.
    await rightAfterPress('Copy', () => navigator.clipboard.write([item]));
    return true;
  } catch {
    // Also reached where the browser has no ClipboardItem, since constructing it throws.
    return copyToClipboard(signature);
  }
}
