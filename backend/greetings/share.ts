import { randomBytes } from 'node:crypto';
import type { Batch } from '../documents/documents.ts';

type Shared = {
  userId: string;
  greetingId?: string;
  greetingText: string;
  recipientName: string;
  senderName: string;
  occasion: string;
  createdAt: Date;
};

/** Adds the record behind a message's /g/ page to a batch. Returns its hard-to-guess ID. */
export function addSharedGreeting(changes: Batch, shared: Shared) {
  const shareId = randomBytes(16).toString('hex');
  changes.set(`sharedGreetings/${shareId}`, { ...shared, viewCount: 0 });
  return shareId;
}
