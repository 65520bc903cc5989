/*
 * Reads the greetings saved for one contact and lists the first few with their occasion, date,
 * send status and a shortened text. The effect runs again when the user id or the contact object
 * changes, and its result goes into state, which the render reads. A failed read is swallowed and
 * leaves the state as it was, so after a failed first read the section doesn't appear.
 */
import { useEffect, useState } from 'react';
import { toMillis } from '#rules/civilDate.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { SendStatusBadge } from '../../../components/greetings/SendStatusBadge.tsx';
import { type Greeting, readGreetingsTo } from '../../../utils/greetings/savedGreetings.ts';
import type { Contact } from '../../../utils/people/records.ts';

const shown = 5;
const longest = 120;

const shortDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium' });

type Props = { contact: Contact; userId: string };

/** The latest messages to a person. Renders nothing if there are none. */
export function ContactMessageHistory({ contact, userId }: Props) {
  const [greetings, setGreetings] = useState<Greeting[]>([]);
  useEffect(() => {
    // Belongs to one run of the effect. The cleanup clears it, so a slow answer for an earlier
    // contact can't replace the greetings of the current one.
    let isCurrent = true;
    readGreetingsTo(userId, contact)
      .then((found) => {
        if (isCurrent) setGreetings(found);
      })
      .catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [userId, contact]);

  if (greetings.length === 0) return null;
  return (
    <section aria-labelledby="message-history">
      <h3 id="message-history" className="font-semibold">
        Message history
      </h3>
      <ul className="mt-2 max-h-64 overflow-y-auto">
        {greetings.slice(0, shown).map((greeting) => {
          const { id, occasion, createdAt, text, message, sent } = greeting;
          const written = toMillis(createdAt);
          // An empty text falls through to message, and with neither the paragraph stays empty.
          // Above 120 characters the words are cut: 121 become the first 120 and an ellipsis.
          const words = String(text || message || '');
          return (
            <li key={id} className="border-b border-line py-3">
              <p className="flex flex-wrap items-center gap-x-2 text-sm">
                <span className="font-medium">{occasionTypeLabel(occasion) || 'Greeting'}</span>
                <span className="text-ink-soft">{written && shortDate.format(written)}</span>
                <SendStatusBadge greeting={greeting} all={sent} />
              </p>
              <p className="font-letter wrap-anywhere">
                {words.length > longest ? `${words.slice(0, longest)}…` : words}
              </p>
            </li>
          );
        })}
      </ul>
    </section>
  );
}
