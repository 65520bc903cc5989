/*
 * Checks the message offered for an occurrence, from reading the occasion and the person off a
 * date, through choosing among the user's texts and the templates, to deciding which day a text
 * belongs to. Plain objects go in, mostly through `occurrenceMessage`, and the tests look at the
 * text, its source, the template id or the state that comes out. Cases that depend on the day pass
 * a fixed clock, and several share one birthday whose 2027 occurrence is March 2. The last test
 * checks the template tables directly, because filling in a name relies on their form.
 */
import { expect, test } from 'vitest';
import { occurrenceMessage } from './readyMessage.ts';
import {
  type ReadyEvent,
  readyOccasionKey,
  readyPersonName,
  readyRecipientEmail,
} from './readyOccasion.ts';
import { occurrenceOfSend } from './readyOccurrence.ts';
import { BELATED_TEMPLATES, READY_TEMPLATES } from './readyTemplates.ts';
import { readyMessageTitle } from './readyTitle.ts';

// The words of a name or title can outweigh the type: a "Birthday" named "Ann's work anniversary"
// is a work anniversary. An event with nothing in it still gets a key and a title.
test.each<[ReadyEvent, string, string]>([
  [
    { type: 'Birthday', name: "Ann's work anniversary" },
    'workAnniversary',
    "Ann's work anniversary",
  ],
  [{ eventType: 'custom', occasionLabel: 'Retirement party' }, 'retirement', 'Your occasion'],
  [{ eventType: 'Christmas holiday', title: 'Family day' }, 'holiday', 'Family day'],
  [{ eventType: "Valentine's Day", contactName: 'Sam' }, 'valentinesDay', 'Sam'],
  [{ eventType: 'Other', title: 'Wedding of Jo' }, 'wedding', 'Wedding of Jo'],
  [{ eventType: 'Birthday', name: 'James' }, 'birthday', "James' birthday"],
  [{ name: 'Chris’ wedding' }, 'wedding', "Chris' wedding"],
  [{}, 'other', 'Your occasion'],
])('%j is a date of kind %s, titled %s', (event, occasion, title) => {
  expect(readyOccasionKey(event)).toBe(occasion);
  expect(readyMessageTitle(event)).toBe(title);
});

// Whether a note silences a message depends on the occasion too. "Her dad died in May" stops
// birthday wishes but not a sympathy message, and "Separated in March" stops an anniversary but
// not a birthday. "Split" in a note about a gift isn't a separation.
test.each([
  ['Birthday', 'Loves fishing. Died April 10, 2028', false],
  ['Birthday', 'Grandpa\nPassed away in May', false],
  ['Birthday', 'Her dad died in May', false],
  ['Birthday', 'RIP', false],
  ['Birthday', 'Works at the hospital', true],
  ['Sympathy', 'Her dad died in May', true],
  ['Birthday', 'Separated in March', true],
  ['Anniversary', 'Separated in March', false],
  ['Anniversary', 'Dad passed away in March', false],
  ['Anniversary', 'Beth is a widow now', false],
  ['Birthday', 'Beth is a widow now', true],
  ['Anniversary', 'Gift: split it with Bob', true],
  ['Anniversary', 'Tom works at the hospital', true],
])('for the %s of somebody with the note %j, there is a message: %s', (eventType, notes, has) => {
  // No message is chosen here, since a chosen one is returned before the notes are looked at.
  const event = { name: 'Joe', contactName: 'Joe', eventType, notes };
  expect(occurrenceMessage(event).ready.text !== '').toBe(has);
});

test('a person is known by their own record, then by what the date says', () => {
  const event = { contactName: 'Ann  Lee', contactEmail: 'ANN@example.com', eventType: 'Birthday' };
  // "Unknown person" counts as no name, so the date's own contact name is used, with its double
  // space made single.
  expect(readyPersonName(event, { name: 'Unknown person' })).toBe('Ann Lee');
  expect(readyPersonName(event, { name: 'Annie' })).toBe('Annie');
  // "ann@" is no usable address, so the one on the date is taken instead, in lower case.
  expect(readyRecipientEmail(event, { email: 'ann@' })).toBe('ann@example.com');
  expect(readyPersonName({ eventType: 'Birthday', name: 'Mom' })).toBe('Mom');
  // A date's name is taken for a person only if it reads like one and the occasion is somebody's:
  // "Mom" passes, a phrase or a holiday's name gives an empty string.
  expect(readyPersonName({ eventType: 'Birthday', name: 'The best day of all' })).toBe('');
  expect(readyPersonName({ eventType: 'Holiday', name: 'Easter' })).toBe('');
});

const ann = { eventType: 'Birthday', contactName: 'Ann', rawDate: '1985-03-02' };
/**
 * Noon in UTC, with the zone given as well, keeps the day the same wherever the tests run.
 */
const on = (day: string) => ({ now: Date.parse(`${day}T12:00Z`), timeZone: 'UTC' });
const today = on('2027-03-01');

// A name in the order "Smith, Robert" is turned round, but where the first name is in doubt the
// greeting goes without one. "$&" has a special meaning in a JavaScript replacement string, so
// that row shows that a name is put in literally.
test.each([
  ['Ann Lee', 'Happy birthday, Ann! '],
  ['Ann, my friend', 'Happy birthday, Ann! '],
  ['Ann and Bob', 'Happy birthday, Ann and Bob! '],
  ['Ann, Bob and Kim', 'Happy birthday, Ann, Bob and Kim! '],
  ['SMITH, JOHN', 'Happy birthday, JOHN! '],
  ['Smith, DeShawn 🏀', 'Happy birthday, DeShawn! '],
  ['Smith, Robert "Bob"', 'Happy birthday, Robert! '],
  ['John Smith, Jr', 'Happy birthday, John! '],
  ['de la Cruz, Juan', 'Happy birthday, Juan! '],
  ['Le Goff, Jean-Pierre ⛵', 'Happy birthday! '],
  ['Müller, Dr. Hans', 'Happy birthday! '],
  ['Smith, J.P.', 'Happy birthday! '],
  ['Smith, John, MD', 'Happy birthday! '],
  ['Ortega y Gasset, José', 'Happy birthday! '],
  ['Ann Lee, Realtor', 'Happy birthday! '],
  ['Martin Luther King, Jr.', 'Happy birthday, Martin! '],
  ['Dr. Lee', 'Happy birthday, Dr. Lee! '],
  ['$& {name}', 'Happy birthday, $&! '],
  ['', 'Happy birthday! '],
])('a message to "%s" begins "%s"', (contactName, start) => {
  const { ready } = occurrenceMessage({ eventType: 'Birthday', contactName });
  expect(ready.text.slice(0, start.length)).toBe(start);
});

// A tag beats the relationship, except that "Family" doesn't overrule a partner. A sign of a
// breakup only rules out "partner", so an ex tagged "Friends" is still a friend. "default" is
// expected where no relationship is left, as there is no variant for it.
test.each([
  [{ relationship: 'friend', tags: ['family'] }, 'family'],
  [{ relationship: 'partner', tags: ['Friends'] }, 'friend'],
  [{ relationship: 'partner', tags: ['Family'] }, 'partner'],
  [{ relationship: '', tags: ['Book club', 'Co-workers'] }, 'work'],
  [{ relationship: 'my fiancée' }, 'partner'],
  [{ relationship: 'Partner', notes: 'We divorced in March.' }, 'default'],
  [{ relationship: 'Partner', tags: ['Ex', 'Friends'] }, 'friend'],
  [{ relationship: 'Partner', name: 'Kim (ex)' }, 'default'],
  [{ relationship: 'sundial maker' }, 'default'],
  [{ name: 'Aunt May' }, 'family'],
])('%j gets the %s message', (person, variant) => {
  const event = { eventType: 'Birthday', contactName: 'Ann', relationship: 'wife' };
  // The empty relationship is deliberate: `??` keeps an empty string, so the contact hides the
  // date's "wife". Otherwise "Aunt May" would get the partner's message.
  const contact = { relationship: '', tags: [], ...person };
  expect(occurrenceMessage(event, { contact }).ready.templateId).toBe(`birthday.${variant}`);
});

test('what the user chose goes before what they drafted, and both before a template', () => {
  const chosenMessage = { text: ' Hi Ann ', source: 'template', dateKey: '2027-03-02' };
  // Only "old" and "new" compete for March 2, 2027, and the later `createdAt` wins, whether it is
  // a Date or a string. "sent" is newer but no longer waiting, and "next" belongs to 2028.
  const greetings = [
    { id: 'old', text: 'Old', dateKey: '2027-03-02', createdAt: new Date(1000) },
    { id: 'new', text: 'New', dateKey: '2027-03-02', createdAt: '2026-10-01T10:00:00Z' },
    { id: 'sent', text: 'Sent', dateKey: '2027-03-02', sent: true, createdAt: new Date() },
    { id: 'next', text: 'Next', dateKey: '2028-03-02', createdAt: new Date() },
  ];
  const offered = (event: object, more = {}) =>
    occurrenceMessage({ ...ann, ...event }, { greetings, ...today, ...more }).ready;
  expect(offered({ chosenMessage })).toMatchObject({ text: 'Hi Ann', source: 'chosen' });
  // One character over the limit makes the text unusable, so the choice falls through to the
  // newest draft.
  const tooLong = { ...chosenMessage, text: 'a'.repeat(5001) };
  expect(offered({ chosenMessage: tooLong })).toMatchObject({ text: 'New', greetingId: 'new' });
  expect(offered({ greeting: 'On the date', greetingFor: '2027-03-02' }).text).toBe('On the date');
  // Both waiting drafts for this day were created before this moment, so neither counts and a
  // template is left.
  expect(offered({ messagesSince: '2026-11-01T10:00:00Z' }).source).toBe('template');
  expect(offered({ chosenMessage }, { wanted: '2028-03-02' }).text).toBe('Next');
  // A failed send names its message by id, and that message is offered again although it is marked
  // as sent. A chosen message still goes before it.
  const failed = { sends: { '2027-03-02': { status: 'failed', greetingId: 'sent' } } };
  expect(offered(failed).text).toBe('Sent');
  expect(offered({ ...failed, chosenMessage }).text).toBe('Hi Ann');
  // The default text spoils a draft even when other words surround it, so the next draft is used.
  const placeholder = 'Wishing you a wonderful day filled with joy and good memories.';
  expect(offered({ greeting: `Hi! ${placeholder}`, greetingFor: '2027-03-02' }).text).toBe('New');
});

test('a template that could not be delivered in time is sent as late wishes', () => {
  const { text } = occurrenceMessage(ann, on('2027-03-01')).ready;
  const failed = { sends: { '2027-03-02': { status: 'failed', greetingId: 'first' } } };
  // The saved text equals the ordinary template, so two days after the birthday it is replaced by
  // late wishes. The id of the failed message is kept all the same.
  const late = { ...on('2027-03-04'), greetings: [{ id: 'first', text }] };
  expect(occurrenceMessage({ ...ann, ...failed }, late).ready).toMatchObject({
    greetingId: 'first',
    templateId: 'belated.birthday.default',
  });
});

test('a text without a day is for the occurrence that came next when it was written', () => {
  const offered = (day: string, event: object) =>
    occurrenceMessage({ ...ann, ...event }, on(day)).ready.source;
  // Neither text names its day. Written on February 20, 2027, each belongs to March 2, 2027, and a
  // year later a template is offered instead. The source "ai" makes the chosen message a "draft",
  // as only "template" and "own" count as chosen.
  const chosenMessage = { text: 'Hi', source: 'ai', chosenAt: '2027-02-20T10:00:00Z' };
  const greeting = { greeting: 'Hi', greetingGenerated: '2027-02-20T10:00:00Z' };
  for (const text of [{ chosenMessage }, greeting]) {
    expect([offered('2027-03-01', text), offered('2028-03-01', text)]).toEqual([
      'draft',
      'template',
    ]);
  }
});

test('a late birthday has words of its own; a meeting and a nameless date have none', () => {
  const late = (eventType: string) => {
    const event = { ...ann, eventType, relationship: 'wife' };
    // The past day has to be asked for, because a work anniversary moves on to its next occurrence
    // once it is over.
    return occurrenceMessage(event, { ...on('2027-03-05'), wanted: '2027-03-02' }).ready;
  };
  expect(late('Birthday')?.templateId).toBe('belated.birthday.partner');
  // There are no late wishes for a work anniversary, so it keeps its usual template, and without a
  // partner variant the default one.
  expect(late('Work anniversary')?.templateId).toBe('workAnniversary.default');
  const stateOf = (event: object) => occurrenceMessage(event).state;
  expect(stateOf({ eventType: 'Meeting', contactName: 'Ann' })).toBe('none');
  // An occasion of kind "other" needs a person to write to; with a contact name, as in the next
  // line, it gets a template.
  expect(stateOf({ eventType: 'Other', title: 'Tax day' })).toBe('none');
  expect(stateOf({ eventType: 'Other', contactName: 'Ann' })).toBe('ready');
});

const failed = { status: 'failed', at: '2027-03-02T09:00:00Z' };
const sent = { status: 'sent', at: '2027-03-02T09:00:00Z' };

// The columns after the type are today, the sends by day, the day asked for by a link, and the
// expected day and state. April 1 is 30 days after March 2 and still counts as recent; April 2, at
// 31 days, doesn't, so late wishes, links and failures lapse then. A send three days off still
// counts for a corrected date, but one 51 days off doesn't.
test.each([
  ['the next', 'Birthday', '2027-02-20', {}, '', '2027-03-02', 'ready'],
  [
    'a birthday that late wishes are welcome for',
    'Birthday',
    '2027-04-01',
    {},
    '',
    '2027-03-02',
    'ready',
  ],
  ['the next again', 'Birthday', '2027-04-02', {}, '', '2028-03-02', 'ready'],
  [
    'the next of a work anniversary',
    'Work anniversary',
    '2027-03-03',
    {},
    '',
    '2028-03-02',
    'ready',
  ],
  [
    'the one of the link',
    'Work anniversary',
    '2027-03-03',
    {},
    '2027-03-02',
    '2027-03-02',
    'ready',
  ],
  [
    'no old one of a link',
    'Work anniversary',
    '2027-04-02',
    {},
    '2027-03-02',
    '2028-03-02',
    'ready',
  ],
  ['what was sent', 'Birthday', '2027-03-05', { '2027-03-02': sent }, '', '2027-03-02', 'sent'],
  [
    'what was sent before a correction',
    'Birthday',
    '2027-03-01',
    { '2027-02-27': sent },
    '',
    '2027-03-02',
    'sent',
  ],
  [
    'a new one after a far correction',
    'Birthday',
    '2027-03-01',
    { '2027-01-10': sent },
    '',
    '2027-03-02',
    'ready',
  ],
  [
    'what could not be delivered',
    'Work anniversary',
    '2027-03-04',
    { '2027-03-02': failed },
    '',
    '2027-03-02',
    'failed',
  ],
  [
    'no old failure',
    'Work anniversary',
    '2027-04-02',
    { '2027-03-02': failed },
    '',
    '2028-03-02',
    'ready',
  ],
  [
    'no old failure of a one-time date',
    'Graduation',
    '1985-04-02',
    { '1985-03-02': failed },
    '',
    '1985-03-02',
    'ready',
  ],
])('a message is for %s: %s, %s', (_, eventType, day, sends, wanted, dateKey, state) => {
  const message = occurrenceMessage({ ...ann, eventType, sends }, { ...on(day), wanted });
  expect([message.occurrence.dateKey, message.state]).toEqual([dateKey, state]);
});

// A late text keeps its own day until another occurrence is the better match. A birthday text sent
// 39 days late still counts for its year, but one sent 355 days late counts for the next. A weekly
// text sent six days late goes to the following week, and a one-time date has no other day to move
// to.
test.each([
  ['Birthday', 'yearly', '2027-03-02', '2027-02-10', '2027-03-02'],
  ['Birthday', 'yearly', '2027-03-02', '2027-04-10', '2027-03-02'],
  ['Birthday', 'yearly', '2026-03-02', '2027-02-20', '2027-03-02'],
  ['Work anniversary', 'yearly', '2027-03-02', '2027-03-03', '2027-03-02'],
  ['Standup', 'weekly', '2027-03-06', '2027-03-07', '2027-03-06'],
  ['Standup', 'weekly', '2027-03-06', '2027-03-12', '2027-03-13'],
  ['Graduation', 'one-time', '1985-03-02', '2027-03-03', '1985-03-02'],
])(
  'a %s (%s) text for %s that is sent on %s counts for %s',
  (eventType, recurrence, dateKey, today, occurrence) => {
    // `today` is the row's day here, not the clock shared by the other tests.
    expect(occurrenceOfSend({ ...ann, eventType, recurrence }, { dateKey }, today)).toBe(
      occurrence,
    );
  },
);

test.each([
  ['Wedding', 'Happy anniversary, Ann!'],
  ['Graduation', 'Thinking of you, Ann.'],
])('a %s that comes back a year later gets "%s"', (eventType, start) => {
  // Recurring yearly puts the occurrence in 2027, after the 1985 of the date itself, and so a
  // wedding becomes an anniversary and a graduation an "other" occasion.
  const { ready } = occurrenceMessage({ ...ann, eventType, recurrence: 'yearly' }, today);
  expect(ready.text.slice(0, start.length)).toBe(start);
});

test('every template has one place for the name, after a comma', () => {
  for (const variants of [...Object.values(READY_TEMPLATES), ...Object.values(BELATED_TEMPLATES)]) {
    for (const text of Object.values(variants)) {
      // Two parts mean that the placeholder occurs exactly once.
      expect(text.split('{name}')).toHaveLength(2);
      // The name has to close the first sentence, so that leaving it out along with its comma
      // still gives a whole greeting, as in "Happy birthday!".
      expect(text).toMatch(/^[^.!?]+, \{name\}[.!] ./);
      // The length is measured with the placeholder still in place, so a long name can take the
      // finished text past it.
      expect(text.length).toBeLessThanOrEqual(155);
    }
  }
});
