/*
 * Renders one section of a guide: text, date cards, messages to copy and a closing note. Whatever
 * depends on a holiday's date goes through `write` first, and the section disappears if that
 * leaves nothing to show. `GuideMessages` lists the messages, each with its own copy button.
 */
import type { HolidayOccurrence } from '../../utils/dates/holidayDates.ts';
import { type Dated, type Upcoming, undated, type Write } from './dated.ts';
import { type DateCard, HolidayDateCards } from './HolidayDates.tsx';
import { CopyMessageButton } from './messages/CopyMessageButton.tsx';
import { Part } from './Part.tsx';
import { WithLanguages } from './text/ForeignPhrases.tsx';
import { GuideText } from './text/GuideText.tsx';

/** A section of a guide: advice, then messages to copy. Body and note are in guide markup. */
export type Section = {
  /**
   * Absent here but 'cards' in `Cards`, so checking `kind` tells the two apart.
   */
  kind?: undefined;
  id?: string;
  heading: string;
  /** In a list of parts, the fixed ones stay when no date is known. */
  body?: Dated<string> | Dated<string>[];
  /** Date cards for the holiday's next one or two occurrences. */
  dates?: (days: HolidayOccurrence[], ...otherHolidays: Upcoming[]) => DateCard[];
  /**
   * The label is also the React key, so it must be unique within the section.
   */
  messages?: [label: string, text: string][];
  note?: string;
};

export function GuideSection({ section, write = undated }: { section: Section; write?: Write }) {
  const { id, heading, body, dates, messages, note } = section;
  // A single body and a list are treated alike. Parts for which `write` gives nothing are dropped
  // and the rest joined by spaces, so three parts with an empty middle one read as the first and
  // third.
  const text = [body]
    .flat()
    .flatMap((part) => write(part) || [])
    .join(' ');
  // `next` can be missing, in which case `dates` gets an array with one occurrence instead of two.
  const cards = write((day, next, ...others) => dates?.(next ? [day, next] : [day], ...others));
  // A note alone doesn't keep the section, since it only accompanies other content.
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
              <WithLanguages text={text} />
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
