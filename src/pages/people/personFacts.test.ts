/*
 * Pins the wording, order and filters that the People list derives from a contact, with the clock
 * frozen at noon UTC on February 27, 2027. The cases build their contacts with `person`, which
 * fills in shared defaults, and override just the fields they are about. Countdowns, ages and
 * "ago" texts are therefore worked out from that one frozen day, and changing it would change most
 * expected strings.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { Contact } from '../../utils/people/records.ts';
import { everyone, filterPeople, sortPeople, viewSummary } from './list/listView.ts';
import { lastEditLabel, occasionLine, personInitials } from './personFacts.ts';

const now = '2027-02-27T12:00:00.000Z';
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(now) });
});
// Restores the real clock after each test, so the frozen time can't leak into later ones.
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The default createdAt is the frozen now, which decides the year counts: an eventDate later than
 * that day, or in 2027 at all, yields no age or anniversary number. The id falls back on the name,
 * so contacts that appear together need different names.
 */
const person = (fields: Partial<Contact>): Contact => ({
  id: fields.name ?? 'id',
  userId: 'u',
  status: 'active',
  name: 'Ann',
  eventType: 'Birthday',
  eventDate: '1990-05-10T12:00:00.000Z',
  createdAt: now,
  ...fields,
});

// The first case has no February 29 in 2027, so its next occurrence is February 28, which is
// tomorrow, and 2027 - 1992 gives 35. The monthly meeting moves on from February 9 to March 9, 10
// days away, while the wedding doesn't repeat and stays 18 days ago.
test.each([
  [{ eventDate: '1992-02-29' }, 'Birthday · February 29, 1992 (tomorrow) · Turning 35'],
  [{ eventDate: '2015-02-27' }, 'Birthday · February 27, 2015 (today) · Turning 12'],
  [{ name: 'Mom (deceased)', eventDate: '1950-03-11' }, 'Birthday · March 11, 1950 (12 days away)'],
  [
    { eventDate: '2014-03-11', eventType: 'anniversary' },
    'Anniversary · March 11, 2014 (12 days away) · 13th anniversary',
  ],
  [
    { eventDate: '2014-03-11', eventType: 'Anniversary', notes: 'Divorced in May' },
    'Anniversary · March 11, 2014 (12 days away)',
  ],
  // A date entered without a year is stored with this year or the next.
  [{ eventDate: '2027-03-11' }, 'Birthday · March 11, 2027 (12 days away)'],
  [{ eventDate: '2027-02-09', eventType: 'Wedding' }, 'Wedding · February 9, 2027 (18 days ago)'],
  [
    { eventDate: '2027-02-09', eventType: 'Meeting', recurrence: 'monthly' },
    'Meeting · February 9, 2027 (10 days away)',
  ],
  [{ eventDate: '', eventType: 'other' }, 'Date · No date'],
])('%o is shown as "%s"', (fields, line) => {
  expect(occasionLine(person(fields))).toBe(line);
});

test.each([
  ['Ann Marie  Fischer', 'AF'],
  ['Leo & Maya', 'LM'],
  ['Mom 💐', 'M'],
  ['zoë', 'Z'],
  ['💐', '💐'],
  [' ', '?'],
])('the initials of %j are %s', (name, initials) => {
  expect(personInitials(name)).toBe(initials);
});

// With pinChangedAt equal to updatedAt, the last write was the pinning, so the label falls back on
// createdAt, 7 days earlier.
test('pinning, deleting and restoring do not count as edits', () => {
  const createdAt = '2027-02-20T12:00:00.000Z';
  const updatedAt = '2027-02-27T11:00:00.000Z';
  expect(lastEditLabel(person({ createdAt, updatedAt }))).toBe('Last updated 1h ago');
  expect(lastEditLabel(person({ createdAt, updatedAt, pinChangedAt: updatedAt }))).toBe(
    'Added 7d ago',
  );
});

describe('the list', () => {
  const zoe = person({ name: 'Zoë', pinned: true, eventDate: '1990-03-30', tags: ['Work'] });
  const adam = person({ name: 'adam', eventDate: '1990-03-29', notes: 'From work' });
  // Éva's wedding was yesterday and doesn't repeat, so she sorts last under "upcoming" and neither
  // upcoming filter keeps her.
  const eva = person({
    name: 'Éva',
    reminderDays: [],
    eventDate: '2027-02-26',
    eventType: 'Wedding',
  });
  const all = [zoe, adam, eva];
  const names = (people: Contact[]) => people.map(({ name }) => name);

  test.each([
    ['recent', ['Zoë', 'adam', 'Éva']],
    ['name', ['adam', 'Éva', 'Zoë']],
    ['upcoming', ['adam', 'Zoë', 'Éva']],
  ] as const)('sorted by %s', (sort, order) => {
    expect(names(sortPeople(all, sort))).toEqual(order);
  });

  // From February 27, adam's March 29 is 30 days away and Zoë's March 30 is 31, which puts the
  // limit of upcoming_30 between them, with day 30 included. The last case shows that tag and
  // search must both match: adam's notes contain an "o", but he lacks the tag.
  test.each([
    [{ search: ' WORK ' }, ['Zoë', 'adam']],
    [{ filter: 'upcoming_30' }, ['adam']],
    [{ filter: 'upcoming_90' }, ['Zoë', 'adam']],
    // An empty list means that reminders are turned off.
    [{ filter: 'missing_reminders' }, ['Zoë', 'adam']],
    [{ tag: 'Work', search: 'o' }, ['Zoë']],
  ] as const)('%o leaves %j', (view, left) => {
    expect(names(filterPeople(all, { ...everyone, ...view }))).toEqual(left);
  });

  test('describes its active filters', () => {
    const view = { ...everyone, filter: 'missing_email', tag: 'Work', sort: 'name' } as const;
    expect(viewSummary(view)).toBe('missing email, tag Work, sorted by name');
  });
});
