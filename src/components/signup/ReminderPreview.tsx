import { ArrowRight } from 'lucide-react';
import { useState } from 'react';
import { Link } from 'react-router';
import { addDays, todayKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import type { EventFields } from '../../utils/analytics/track.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { IS_PRERENDERING } from '../../utils/browser/environment.ts';
import { LogoIcon } from '../site/LogoIcon.tsx';
import { PRIMARY_BUTTON_CLASS } from '../ui/styles.ts';

const example = {
  subject: "Mom's birthday is tomorrow",
  intro: 'Your message to Mom is ready.',
  message:
    'Happy birthday, Mom! I hope your birthday is full of the people and things you love. Sending you lots of love.',
};

type PreviewProps = { compact?: boolean; caption?: string; className?: string };

/** What a reminder looks like when it arrives. */
export function ReminderEmailPreview({
  compact,
  caption = 'An example of the email you get the day before. It goes to you, not to Mom.',
  className = '',
}: PreviewProps) {
  // Prerendering can't know the visitor's date.
  const [tomorrow] = useState(() =>
    IS_PRERENDERING ? '' : formatDateKey(addDays(todayKey(), 1), 'long'),
  );

  return (
    <figure className={className}>
      <div className={`paper rounded-card shadow-letter ${compact ? 'p-5 text-sm' : 'p-6 sm:p-8'}`}>
        <p className="flex items-center gap-2 font-letter">
          <LogoIcon size={compact ? 18 : 22} />
          Tivalune
        </p>
        <p className={`mt-4 font-letter ${compact ? 'text-lg' : 'text-xl'}`}>{example.subject}</p>
        <p className="min-h-[1.5em] text-sm text-ink-soft">{tomorrow}</p>
        <p className="mt-3">{example.intro}</p>
        <p className="mt-3 rounded-control bg-mist p-4 font-letter">{example.message}</p>
        <ul aria-label="Buttons in the email" className="mt-4">
          <li className="inline-block rounded-control bg-pine px-4 py-2 font-semibold text-white">
            Review and send
          </li>
        </ul>
        <p className="mt-4 text-sm text-ink-soft">
          Rather text or call? <span className="text-pine underline">Copy the message</span> and
          paste it into a text, or give Mom a call.
        </p>
      </div>
      {caption && <figcaption className="mt-3 text-sm">{caption}</figcaption>}
    </figure>
  );
}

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
  line?: string;
  note?: string;
  placement?: string;
  /** The analytics event of a click; none is sent without it. */
  track?: { label: string } & EventFields;
  onClick?: () => void;
};

/** An example reminder e-mail beside a call to action. */
export function ReminderPreviewBlock({
  to,
  label,
  add = 'birthday',
  line = lines[add],
  note = 'Nothing is sent to anyone unless you click Send.',
  placement = '',
  track,
  onClick,
}: BlockProps) {
  function press() {
    onClick?.();
    if (track) trackClick(track.label, { placement, ...track });
  }
  return (
    <aside
      aria-label="What Tivalune does"
      data-reminder-preview-block={placement}
      className="sky-dusk grid items-center gap-8 rounded-card p-6 sm:p-10 md:grid-cols-2"
    >
      <div>
        <p className="font-letter text-2xl">{line}</p>
        <Link to={to} onClick={press} className={`mt-6 max-sm:w-full ${PRIMARY_BUTTON_CLASS}`}>
          {label}
          <ArrowRight className="size-5" strokeWidth={1.75} aria-hidden />
        </Link>
        {note && <p className="mt-3 text-sm">{note}</p>}
      </div>
      <ReminderEmailPreview compact />
    </aside>
  );
}
