/*
 * Sets two columns of advice side by side, one with check marks for what to do and one with
 * crosses for what to avoid. Both columns go through the same helper, which differs only in
 * heading, icon and lines.
 */
import { Check, X } from 'lucide-react';
import { Part } from '../../components/public/Part.tsx';
import { InlineText } from '../../components/public/text/GuideText.tsx';
import type { DosAndDonts as Words } from '../../content/messages/page.ts';

/**
 * The first label belongs to the dos and the second to the don'ts; the defaults apply only when
 * the content gives no pair.
 */
export function DosAndDonts({ heading, labels = ['Do', "Don't"], dos, donts }: Words) {
  return (
    <Part heading={heading}>
      <div className="grid gap-x-10 gap-y-8 sm:grid-cols-2">
        <Advice heading={labels[0]} Icon={Check} lines={dos} />
        <Advice heading={labels[1]} Icon={X} lines={donts} />
      </div>
    </Part>
  );
}

/**
 * Each line is its own React key, so a column must not repeat a line.
 */
function Advice({ heading, Icon, lines }: { heading: string; Icon: typeof X; lines: string[] }) {
  return (
    <div>
      <h3 className="font-letter text-lg">{heading}</h3>
      <ul className="mt-3 space-y-3">
        {lines.map((line) => (
          <li key={line} className="flex gap-3">
            <Icon className="mt-0.5 size-5 shrink-0" strokeWidth={1.75} aria-hidden />
            <span>
              <InlineText text={line} />
            </span>
          </li>
        ))}
      </ul>
    </div>
  );
}
