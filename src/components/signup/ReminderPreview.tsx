/*
 * Draws a sample reminder e-mail and sets it in two larger frames. ReminderLetter is the bare
 * picture and takes all its words from props. ReminderEmailPreview fills it with a fixed example
 * dated tomorrow and adds a caption, and ReminderPreviewBlock puts that beside a link whose
 * target, label and click handler come from the caller. The only state is the date, worked out
 * once when the preview mounts.
 */
import { ArrowRight } from 'lucide-react';
import { useState } from 'react';
import { Link } from 'react-router';
import { addDays, todayKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { IS_PRERENDERING } from '../../utils/browser/environment.ts';
import { LogoIcon } from '../site/LogoIcon.tsx';
import { PRIMARY_BUTTON_CLASS } from '../ui/styles.ts';

/**
 * The name appears in the subject, the body and the closing tip. The date is printed as given, so
 * the caller formats it, and it may be empty.
 */
type LetterProps = {
  name: string;
  date: string;
  message: string;
  /** Shows "From:" and "Subject:", as an opened e-mail does. */
  labelled?: boolean;
  /**
   * Keeps the smaller padding on wide screens and sets the message in smaller type.
   */
  compact?: boolean;
};

/** A picture of the e-mail that comes the day before a birthday. */
export function ReminderLetter({ name, date, message, labelled, compact }: LetterProps) {
  // "Mom" gives "Mom's birthday is tomorrow". A labelled letter shows it twice, in the header and
  // as the heading of the body.
  const subject = `${name}'s birthday is tomorrow`;
  // Nothing in the letter can be operated: its button is a list item and the underlined words are
  // a plain span, so neither takes the focus.
  return (
    <div className="paper rounded-card shadow-letter">
      <div className="flex items-center gap-3 border-b border-line px-5 py-3.5 text-sm">
        <LogoIcon size={32} />
        <div>
          <p className="font-semibold">{labelled && 'From: '}Tivalune</p>
          <p className="text-ink-soft">
            {labelled && 'Subject: '}
            {subject}
          </p>
        </div>
      </div>
      <div className={`p-5 text-sm ${compact ? '' : 'sm:px-7 sm:pb-6'}`}>
        {labelled && <p className="font-letter text-xl">{subject}</p>}
        <p className="min-h-[1.5em] font-semibold">{date}</p>
        <p className="text-ink-soft">Your message to {name} is ready.</p>
        <blockquote className={`mt-3 font-letter text-pretty ${compact ? 'text-base' : 'text-lg'}`}>
          {message}
        </blockquote>
        <ul aria-label="Buttons in the email" className="mt-5">
          <li className="inline-block rounded-control bg-pine px-5 py-2.5 font-semibold text-white">
            Review and send
          </li>
        </ul>
        <p className="mt-3 text-ink-soft">
          Rather text or call?{' '}
          <span className="underline underline-offset-4">Copy the message</span> and paste it into a
          text, or give {name} a call.
        </p>
      </div>
    </div>
  );
}

type PreviewProps = { compact?: boolean; className?: string };

/** What a reminder looks like when it arrives. */
export function ReminderEmailPreview({ compact, className = '' }: PreviewProps) {
  // Prerendering can't know the visitor's date.
  const [tomorrow] = useState(() =>
    IS_PRERENDERING ? '' : formatDateKey(addDays(todayKey(), 1), 'long'),
  );

  // The date stays as it was at mount, even past midnight. It is empty while prerendering, and the
  // letter's date line has a minimum height so that the space is held.
  return (
    <figure className={className}>
      <ReminderLetter
        name="Mom"
        date={tomorrow}
        message="Happy birthday, Mom! I hope your birthday is full of the people and things you love. Sending you lots of love."
        compact={compact}
      />
      <figcaption className="mt-3 text-sm">
        An example of the email you get the day before. It goes to you, not to Mom.
      </figcaption>
    </figure>
  );
}

/**
 * The keys are also the values that the add prop accepts, so a new line of text here extends that
 * type. They change only the text beside the letter, which shows a birthday in both cases.
 */
const lines = {
  birthday:
    'Save their birthday. The day before, Tivalune emails you with a message ready to send.',
  anniversary:
    'Save the anniversary. The day before, Tivalune emails you with a message ready to send.',
};

type BlockProps = {
  to: string;
  label: string;
  add?: keyof typeof lines;
  /**
   * Ends up only in a data attribute of the block; it changes nothing that is shown.
   */
  placement: string;
  onClick: () => void;
};

/** An example reminder e-mail beside a call to action. */
export function ReminderPreviewBlock({
  to,
  label,
  add = 'birthday',
  placement,
  onClick,
}: BlockProps) {
  // The letter is compact here because it gets half the width from medium screens up; below that
  // it sits under the text and the link.
  return (
    <aside
      aria-label="What Tivalune does"
      data-reminder-preview-block={placement}
      className="sky-dusk grid items-center gap-8 rounded-card p-6 sm:p-10 md:grid-cols-2"
    >
      <div>
        <p className="font-letter text-2xl">{lines[add]}</p>
        <Link to={to} onClick={onClick} className={`mt-6 max-sm:w-full ${PRIMARY_BUTTON_CLASS}`}>
          {label}
          <ArrowRight className="size-5" strokeWidth={1.75} aria-hidden />
        </Link>
        <p className="mt-3 text-sm">Nothing is sent to anyone unless you click Send.</p>
      </div>
      <ReminderEmailPreview compact />
    </aside>
  );
}
