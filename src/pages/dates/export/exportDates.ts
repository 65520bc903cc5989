/*
 * Turns saved dates into files and web calendar links. The field helpers supply titles, contacts
 * and repeat rules, buildIcsCalendar supplies the calendar text, and downloadText receives the
 * finished content. There are two entry points for the user interface: allDatesFormats for the
 * whole list and eventExportOptions for one date. The CSV and JSON builders are separate from
 * their downloads, so they can be called for their text alone.
 */
import { addDays, type DateKey, type Today } from '#rules/civilDate.ts';
import { nextEventDateKey } from '#rules/occasionDates.ts';
import { toCsv } from '../../../utils/files/csv.ts';
import { downloadText } from '../../../utils/files/download.ts';
import {
  type ExportedDate,
  exportContact,
  exportDescription,
  exportTitle,
  exportType,
  repeatRule,
} from './exportFields.ts';
import { buildIcsCalendar, compactDay } from './icsCalendar.ts';

/**
 * The first truthy field wins, and its value is passed on as stored. So 2027-05-12T12:00:00Z keeps
 * its time in CSV and JSON, while the calendar formats reduce it to a day.
 */
const storedDay = ({ rawDate, eventDate, date }: ExportedDate) => rawDate || eventDate || date;

/**
 * The keys form the header row and the functions fill the cells, both in the order written here.
 * Adding or moving an entry therefore changes header and cells together.
 */
const csvColumns: Record<string, (date: ExportedDate) => unknown> = {
  // A nested contact may lack a name, in which case the name of the date itself is used.
  Name: (date) => exportContact(date).name || date.name,
  'Event Type': exportType,
  Date: storedDay,
  Email: (date) => exportContact(date).email,
  Phone: (date) => exportContact(date).phone,
  Location: ({ location }) => location,
  Notes: ({ notes }) => notes,
  Recurring: (date) => (repeatRule(date) ? 'Yes' : 'No'),
};

export function eventsCsv(dates: readonly ExportedDate[]): string {
  const rows = dates.map((date) => Object.values(csvColumns).map((cell) => cell(date)));
  return toCsv([Object.keys(csvColumns), ...rows], { always: true });
}

export function eventsJson(dates: readonly ExportedDate[], now = new Date()): string {
  // JSON.stringify leaves out keys whose value is undefined, so a date without location, notes or
  // reminders has no such keys. Null would be written out.
  const events = dates.map((date) => ({
    id: date.id,
    title: exportTitle(date),
    type: exportType(date),
    date: storedDay(date),
    contact: exportContact(date),
    location: date.location,
    notes: date.notes,
    reminders: date.reminders,
    recurring: Boolean(repeatRule(date)),
  }));
  return JSON.stringify({ exported_at: now.toISOString(), source: 'Tivalune', events }, null, 2);
}

const downloadIcs = (dates: readonly ExportedDate[], fileName: string) =>
  downloadText(fileName, buildIcsCalendar(dates), 'text/calendar');

/** The file formats for exporting all dates. */
export const allDatesFormats = [
  {
    key: 'ical',
    label: 'iCal File (.ics)',
    description: 'Universal calendar format for Apple Calendar, Outlook, Google Calendar',
    download: (dates: readonly ExportedDate[]) => downloadIcs(dates, 'tivalune-all-events.ics'),
  },
  {
    key: 'csv',
    label: 'CSV spreadsheet',
    description: 'Data format for Excel, Google Sheets, or backup purposes',
    download: (dates: readonly ExportedDate[]) =>
      downloadText('tivalune-events.csv', eventsCsv(dates), 'text/csv'),
  },
  {
    key: 'json',
    label: 'JSON data',
    description: 'Technical format for developers or advanced data migration',
    download: (dates: readonly ExportedDate[]) =>
      downloadText('tivalune-events.json', eventsJson(dates), 'application/json'),
  },
];

/** A URL with a query string; empty parameters are left out. */
function linkTo(address: string, query: Record<string, string | undefined | false>): string {
  // URLSearchParams would write undefined as a word, so unset values must go first. A one-time
  // date has no repeat rule, for example, and its Google link gets no recur parameter.
  const given = Object.entries(query).filter((entry): entry is [string, string] =>
    Boolean(entry[1]),
  );
  return `${address}?${new URLSearchParams(given)}`;
}

/**
 * Noon UTC is still the same calendar day from UTC-12 up to just below UTC+12, whereas midnight
 * UTC would fall on the previous day throughout the Americas.
 */
const noon = (key: DateKey) => `${key}T12:00:00.000Z`;

/** Names are user input, so strip anything that could act as a path. */
export function icsFileName(date: ExportedDate): string {
  // The replacement below runs on the whole file name, because the type comes from the record as
  // well. Each run of slashes, backslashes, colons or control characters becomes one space, so
  // "../../Ann" turns into ".. .. Ann"; the dots stay, but without separators they are no path.
  const name = date.contact?.name || date.contactName || date.name || 'event';
  // biome-ignore lint/suspicious/noControlCharactersInRegex: control characters are what it strips
  return `${name}-${exportType(date)}.ics`.replace(/[/\\:\u0000-\u001f\u007f]+/g, ' ').trim();
}

/** Ways to add one date to a calendar: a file, or a web calendar's "add event" URL. */
export function eventExportOptions(date: ExportedDate, day: DateKey, today?: Today) {
  // Google's link can carry a repeat rule, so it starts at the saved day: 1990-05-12 becomes
  // 19900512. The other two links use the next occurrence, or the saved day if there is none.
  const compact = compactDay(day);
  // Outlook's and Yahoo's links can't repeat, so they add the next occurrence.
  const next = nextEventDateKey(date, today) ?? day;
  const title = exportTitle(date);
  const description = exportDescription(date);
  const { location } = date;
  return [
    {
      key: 'ical',
      label: 'Download .ics file',
      description: 'Works with Apple Calendar, Outlook, Thunderbird',
      // The calendar is built on click, so its DTSTAMP is the time of the download. The today
      // argument affects only the links.
      download: () => downloadIcs([date], icsFileName(date)),
    },
    {
      key: 'google',
      label: 'Add to Google Calendar',
      description: 'Opens Google Calendar in new tab',
      link: linkTo('https://calendar.google.com/calendar/render', {
        action: 'TEMPLATE',
        text: title,
        dates: `${compact}/${compact}`,
        details: description,
        location,
        recur: repeatRule(date),
      }),
    },
    {
      key: 'outlook',
      label: 'Add to Outlook',
      description: 'Opens Outlook web in new tab',
      link: linkTo('https://outlook.live.com/calendar/0/deeplink/compose', {
        path: '/calendar/action/compose',
        rru: 'addevent',
        subject: title,
        startdt: noon(next),
        enddt: noon(addDays(next, 1)),
        body: description,
        location,
        allday: 'true',
      }),
    },
    {
      key: 'yahoo',
      label: 'Add to Yahoo Calendar',
      description: 'Opens Yahoo Calendar in new tab',
      link: linkTo('https://calendar.yahoo.com/', {
        v: '60',
        TITLE: title,
        ST: compactDay(next),
        DUR: 'allday',
        DESC: description,
        in_loc: location,
      }),
    },
  ];
}
