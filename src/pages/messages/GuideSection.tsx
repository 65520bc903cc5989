/*
 * Draws one section of a guide: its text, holiday date cards, ready-made messages and a closing
 * note. The text and the cards depend on known holiday days, so each is worked out first, and the
 * section leaves the page when nothing of substance remains. The messages become rows with a copy
 * button each.
 */
import { CopyMessageButton } from '../../components/public/CopyMessageButton.tsx';
import { GuideText } from '../../components/public/GuideText.tsx';
import { HolidayDateCards } from '../../components/public/HolidayDates.tsx';
import { Part } from '../../components/public/Part.tsx';
import type { Section } from '../../content/page.ts';
import type { HolidayOccurrence } from '../../utils/dates/holidayDates.ts';
import type { Write } from './dated.ts';

type Props = { section: Section; write: Write; days: HolidayOccurrence[] };

/** What to know about one case, and the messages for it. */
export function GuideSection({ section, write, days }: Props) {
  const { id, heading, body, dates, messages, note } = section;
  // Gives nothing when the body needs a date and none is known.
  const text = write(body);
  // The content's function runs only with at least one day, so it may rely on the first entry.
  const cards = days.length > 0 ? dates?.(days) : undefined;
  // A note doesn't keep the section alive by itself, since it only adds to the parts above it.
  if (!text && !cards && !messages) return null;
  return (
    <Part id={id} heading={heading}>
      <div className="space-y-8">
        {text && <GuideText text={text} />}
        {cards && <HolidayDateCards cards={cards} />}
        {messages && <GuideMessages messages={messages} />}
        {note && <GuideText text={note} />}
      </div>
    </Part>
  );
}

/**
 * Labels serve as React keys here, so they must differ within a section. The row's position goes
 * to the copy button along with its text.
 */
function GuideMessages({ messages }: { messages: NonNullable<Section['messages']> }) {
  return (
    <ul className="border-t border-line">
      {messages.map(([label, text], index) => (
        <li
          key={label}
          className="flex gap-x-8 gap-y-3 border-b border-line py-5 max-sm:flex-col max-sm:items-start"
        >
          <div className="flex-1">
            <p className="text-sm text-ink-soft">{label}</p>
            <p data-message="" className="mt-1 font-letter text-lg text-pretty">
              {text}
            </p>
          </div>
          <div>
            <CopyMessageButton text={text} label={label} index={index} />
          </div>
        </li>
      ))}
    </ul>
  );
}
