import { copyToClipboard } from '../utils/browser/clipboard.ts';
import { useFlash } from './useFlash.ts';

/** For a button that says "Copied" for a moment. `copy` returns whether it worked. */
export function useCopy(milliseconds = 2000) {
  const [copied = false, flashCopied] = useFlash<boolean>(milliseconds);

  async function copy(text: string): Promise<boolean> {
    const worked = await copyToClipboard(text);
    flashCopied(worked);
    return worked;
  }
  return [copied, copy] as const;
}
