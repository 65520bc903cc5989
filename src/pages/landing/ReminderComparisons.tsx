/*
 * Holds three separate sections that compare Tivalune with other ways to be reminded: a table of
 * email services, a two-column look at email against calendar alerts, and a table of three
 * products. The facts come from the content modules and are shaped into rows when this module
 * loads or a section renders. The two tables each end with a source note built from the same
 * competitor records as their cells.
 */
import { Link } from 'react-router';
import { ResponsiveTable } from '../../components/public/ResponsiveTable.tsx';
import { SourceNote } from '../../components/public/SourceNote.tsx';
import { GuideText, MarkedList, TextLink } from '../../components/public/text/GuideText.tsx';
import { LINK_CLASS } from '../../components/ui/styles.ts';
import {
  COMPARISON_ATTRIBUTES,
  COMPETITORS,
  FREE_EMAIL_SERVICE_SLUGS,
  factsCheckedMonth,
  OWN_FACTS,
  OWN_IN_SHORT,
} from '../../content/compare/competitorFacts.ts';
import { CALENDAR_OR_EMAIL } from '../../content/landing/reminderEmails.ts';

/**
 * The slug is kept beside the facts because each row needs it for its key and its /compare/ link.
 */
const emailServices = FREE_EMAIL_SERVICE_SLUGS.map((slug) => ({ slug, ...COMPETITORS[slug] }));

/**
 * Tivalune's row comes first and is the highlighted one. Cells are matched to columns by position,
 * so each pair must stay in the order of the column labels in OtherEmailServices: when the email
 * comes, then help with the message. A service without inShort gets two undefined cells instead of
 * throwing an error.
 */
const EMAIL_SERVICE_ROWS = [
  {
    key: 'tivalune',
    highlighted: true,
    heading: (
      <>
        Tivalune <span className="block font-sans text-xs">this page</span>
      </>
    ),
    cells: [OWN_IN_SHORT.when, OWN_IN_SHORT.message],
  },
  ...emailServices.map(({ slug, name, inShort }) => ({
    key: slug,
    heading: <TextLink to={`/compare/${slug}`}>{name}</TextLink>,
    cells: [inShort?.when, inShort?.message],
  })),
];

export function OtherEmailServices() {
  // The source note and its checked month cover emailServices only, so Tivalune's own row isn't
  // presented as taken from another site.
  return (
    <section className="space-y-6">
      <h2 className="font-letter text-2xl">Other birthday reminder email services</h2>
      <GuideText text="Several free websites will email you about a birthday. The difference is what's in the email: most give you the date, some suggest a card, and Tivalune's has the message already written." />
      <ResponsiveTable
        label="Birthday reminder email services"
        corner="Service"
        columns={[{ label: 'When the email comes' }, { label: 'Help with the message' }]}
        rows={EMAIL_SERVICE_ROWS}
      />
      <GuideText text="Some of them do things Tivalune doesn't. A general reminder service lets you set the exact time, and can text or call you. A one-time form needs no sign-up. Punchbowl has digital cards, and Postable collects dates from friends and family and mails printed cards. Tivalune sends no text messages. [All comparisons](/compare)" />
      <SourceNote
        about="the other services"
        from="their own sites"
        checked={factsCheckedMonth(emailServices)}
        services={emailServices}
      />
    </section>
  );
}

export function EmailOrCalendar() {
  // The auto top margin pushes each closing line to the bottom of its column, so the two line up
  // even when one list of points is longer.
  return (
    <section>
      <h2 className="font-letter text-2xl">A reminder email or a calendar alert?</h2>
      <p className="mt-3 text-ink-soft">
        Both work. Here is the honest difference, so you can pick what suits you.
      </p>
      <div className="mt-8 grid gap-x-14 gap-y-10 md:grid-cols-2">
        {CALENDAR_OR_EMAIL.map(({ heading, points, fit }) => (
          <div key={heading} className="flex flex-col gap-4">
            <h3 className="border-b border-ink pb-3 font-letter text-lg">{heading}</h3>
            <MarkedList lines={points} />
            <p className="mt-auto font-semibold">{fit}</p>
          </div>
        ))}
      </div>
    </section>
  );
}

const calendar = COMPETITORS['google-calendar'];
const reminders = COMPETITORS['apple-reminders'];
const bothNames = `${calendar.name} and ${reminders.name}`;
/**
 * Tivalune must stay first, because ThreeWayComparison highlights the column at index 0. OWN_FACTS
 * has to use the same attribute keys as the competitor records, since one key reads a cell from
 * all three.
 */
const THREE_WAY_PRODUCTS = [{ name: 'Tivalune', ...OWN_FACTS }, calendar, reminders];

export function ThreeWayComparison() {
  // Products are the columns here and attributes the rows. Each attribute's key is looked up in
  // the three products in turn, which keeps the cells in column order. Adding an entry to
  // COMPARISON_ATTRIBUTES therefore adds a row without a change here.
  return (
    <section>
      <h2 className="mb-6 font-letter text-2xl">Tivalune, {bothNames}</h2>
      <ResponsiveTable
        label={`Tivalune beside ${bothNames}`}
        columns={THREE_WAY_PRODUCTS.map(({ name }, index) => ({
          label: name,
          highlighted: index === 0,
        }))}
        rows={COMPARISON_ATTRIBUTES.map(({ key, label }) => ({
          key,
          heading: label,
          cells: THREE_WAY_PRODUCTS.map((product) => product[key]),
        }))}
      />
      <SourceNote
        about={bothNames}
        from="their own help pages"
        checked={factsCheckedMonth([calendar, reminders])}
        services={[calendar, reminders]}
      />
      <Link to="/compare" className={`mt-2 ${LINK_CLASS}`}>
        See detailed comparisons →
      </Link>
    </section>
  );
}
