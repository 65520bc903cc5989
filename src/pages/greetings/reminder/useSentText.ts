import { useEffect, useState } from 'react';
import type { MessageSend } from '#rules/messages/readyOccurrence.ts';
import { findSentText } from '../../../utils/greetings/sentMessages.ts';

/** The text of a message that was e-mailed; empty until it has loaded. */
export function useSentText(uid: string, { greetingId, shareId }: MessageSend): string {
  const [text, setText] = useState('');
  useEffect(() => {
    let gone = false;
    findSentText(uid, { greetingId, shareId }).then((found) => {
      if (!gone) setText(found);
    });
    return () => {
      gone = true;
    };
  }, [uid, greetingId, shareId]);
  return text;
}
