/*
 * Draws a sample of a reminder post as it would look in a Slack channel. It has no props or state,
 * and its text is fixed.
 */
import { TAG_CLASS } from '../../../components/ui/styles.ts';

export function SlackPostExample() {
  // The details have to fit together: October 8, 2026 is a Thursday, and "tomorrow" matches a post
  // sent the day before. "Open the reminder" is plain text, since there is nothing to open. The
  // icon has an empty `alt` because the name stands beside it.
  return (
    <figure aria-label="Example of a Tivalune reminder in a Slack channel">
      <div className="paper rounded-card border border-line">
        <p className="border-b border-line px-5 py-3 font-semibold"># team-birthdays</p>
        <div className="flex items-start gap-3 p-5">
          <img src="/icons/icon-192x192.png" alt="" width={36} height={36} />
          <div className="grid gap-1">
            <p className="flex items-center gap-2">
              <span className="font-semibold">Tivalune</span>
              <span className={TAG_CLASS}>APP</span>
              <span className="text-sm text-ink-soft">9:00 AM</span>
            </p>
            <p className="font-semibold">Priya Raman's birthday is tomorrow</p>
            <p>Thursday, October 8, 2026</p>
            <p className="font-medium text-pine">Open the reminder</p>
            <p className="text-sm text-ink-soft">
              From Tivalune, set up by Ruth Keller. Only Ruth can open the reminder.
            </p>
          </div>
        </div>
      </div>
      <figcaption className="mt-3 text-sm text-ink-soft">
        An example of what the channel sees. The message you will send Priya is not posted.
      </figcaption>
    </figure>
  );
}
