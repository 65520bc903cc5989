/*
 * Follows stored settings through reading and building to the finished signature, then checks
 * copying with a stubbed clipboard.
 */
import { expect, test, vi } from 'vitest';
import { buildSignature, copySignature } from './signature.ts';
import { readSignatureSettings } from './signatureSettings.ts';

/**
 * The empty title shows how gaps are treated, and the company name contains characters that HTML
 * must escape.
 */
const userInfo = { name: 'Ann', title: '', company: "<b>R&D's</b>" };
/**
 * Goes through JSON and the real reader, so the defaults apply as they do on the page.
 */
const settingsOf = (stored: object) => readSignatureSettings(JSON.stringify(stored));

// The rows cover the blank line left by an empty title, branding being on by default, a name of
// the wrong type becoming empty, and an unknown template id giving nothing.
test.each([
  [{ userInfo, showTivalune: false }, /^Ann\n\n<b>R&D's<\/b>$/],
  [
    { userInfo },
    /<\/b>\n\n---\nNever forget important dates • Tivalune \(\S+[^/]\?ref=signature\)$/,
  ],
  [{ template: 'branded' }, /^━{28}\nTivalune - /],
  [{ userInfo: { name: 7 }, showTivalune: false }, /^$/],
  [{ userInfo, template: 'constructor' }, /^$/],
])('the stored settings %j give the plain text %s', (stored, text) => {
  expect(buildSignature(settingsOf(stored), 'text')).toMatch(text);
});

test('the HTML has a line for each filled field, escaped', () => {
  const html = buildSignature(settingsOf({ userInfo, showTivalune: false }), 'html');
  // Style attributes and line breaks with their indentation are stripped first, so restyling a
  // template doesn't break this test.
  expect(html.replace(/ style="[^"]*"|\n */g, '')).toBe(
    '<div><div>Ann</div><div>&lt;b&gt;R&amp;D&#39;s&lt;/b&gt;</div></div>',
  );
});

test('without rich copying the markup is copied, and an empty signature never is', async () => {
  const writeText = vi.fn();
  // The stub offers only writeText, so the rich copy throws and the fallback runs.
  vi.stubGlobal('navigator', { clipboard: { writeText } });
  expect(await copySignature('', 'text')).toBe(false);
  expect(await copySignature('<div>Ann</div>', 'html')).toBe(true);
  // A single recorded call also proves that the empty signature never reached the clipboard.
  expect(writeText.mock.calls).toEqual([['<div>Ann</div>']]);
});
