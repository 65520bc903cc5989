import { useEffect, useState } from 'react';
import { toMillis } from '#rules/civilDate.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { type Greeting, readRecentGreetings } from '../../../utils/greetings/savedGreetings.ts';

const read = 50;
const shown = 5;
const longest = 120;

const shortDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium' });

/** The latest messages to a person. Renders nothing if there are none. */
export function ContactMessageHistory(props: { contactName: string; userId: string }) {
  const { contactName, userId } = props;
  const [greetings, setGreetings] = useState<Greeting[]>([]);
  useEffect(() => {
    let isCurrent = true;
    readRecentGreetings(userId, read)
      .then((found) => {
        if (isCurrent) setGreetings(found);
      })
      .catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [userId]);

  const name = contactName.toLowerCase();
  const own = greetings.filter(({ recipient, recipientName }) =>
    String(recipient || recipientName || '')
      .toLowerCase()
      .includes(name),
  );
  if (!name || own.length === 0) return null;
  return (
    <section aria-labelledby="message-history">
      <h3 id="message-history" className="font-semibold">
        Message history
      </h3>
      <ul className="mt-2 max-h-64 overflow-y-auto">
        {own.slice(0, shown).map((greeting) => {
          const { id, occasion, createdAt, text, message, sent } = greeting;
          const written = toMillis(createdAt);
          const words = String(text || message || '');
          return (
            <li key={id} className="border-b border-line py-3">
              <p className="flex flex-wrap items-center gap-x-2 text-sm">
                <span className="font-medium">{occasionTypeLabel(occasion) || 'Greeting'}</span>
                <span className="text-ink-soft">{written && shortDate.format(written)}</span>
                {sent && (
                  <span className="rounded-full bg-dew px-2.5 py-0.5 text-xs font-medium">
                    Sent
                  </span>
                )}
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
