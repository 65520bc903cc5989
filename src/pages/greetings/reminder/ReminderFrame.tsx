/*
 * Wraps the states of the reminder page in the same page layout and metadata. With a heading, it
 * shows the date's headline, date line and a link to all dates; without one, it falls back to the
 * plain title.
 */
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { SEO } from '../../../components/head/SEO.tsx';
import { TaskPage } from '../../../components/site/TaskPage.tsx';
import { LINK_CLASS } from '../../../components/ui/styles.ts';
import { isDesktopApp } from '../../../utils/browser/environment.ts';
import type { ReminderHeading } from '../../../utils/greetings/reminderHeading.ts';

type Props = {
  /** The heading shown while no date is loaded. */
  title?: string;
  heading?: ReminderHeading;
  busy?: boolean;
  children: ReactNode;
};

export function ReminderFrame({ title = '', heading, busy, children }: Props) {
  // The fallback for daysAway tests the heading and not the number, so a date that is today keeps
  // its 0 and does not turn into 1.
  return (
    <>
      <SEO
        title="Your reminder"
        description="A Tivalune reminder for an upcoming birthday or anniversary."
        path="/reminder"
        noIndex
      />
      <TaskPage
        wide
        logo={!isDesktopApp()}
        aside={
          heading && (
            <Link to="/events" className={LINK_CLASS}>
              See all your dates
            </Link>
          )
        }
        eyebrow="Reminder"
        title={heading?.headline ?? title}
        lead={heading?.dateLine}
        daysAway={heading ? heading.daysAway : 1}
        busy={busy}
      >
        {children}
      </TaskPage>
    </>
  );
}
