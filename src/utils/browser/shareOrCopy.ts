import { copyToClipboard } from './clipboard.ts';
import { rightAfterPress } from './latePress.ts';

/**
 * Opens the system share sheet or, in a browser without one, copies the URL or else the text.
 * Resolves to undefined when the user cancels or it fails.
 */
export async function shareOrCopy(data: ShareData): Promise<'shared' | 'copied' | undefined> {
  if (!navigator.share) {
    return (await copyToClipboard(data.url ?? data.text ?? '')) ? 'copied' : undefined;
  }
  return rightAfterPress('Share', () => navigator.share(data)).then(
    () => 'shared',
    () => undefined,
  );
}
