import { expect, test } from 'vitest';
import { composeReadyMessage, hasReadyMessage, pendingGreetingText } from './readyMessage.ts';
import {
  type ReadyEvent,
  readyMessageTitle,
  readyOccasionKey,
  readyPersonName,
  readyRecipientEmail,
} from './readyOccasion.ts';
import { readyOccurrence } from './readyOccurrence.ts';
import { BELATED_TEMPLATES, READY_TEMPLATES } from './readyTemplates.ts';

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

test('a person is known by their own record, then by what the date says', () => {
  const event = { contactName: 'Ann  Lee', contactEmail: 'ANN@example.com', eventType: 'Birthday' };
  expect(readyPersonName(event, { name: 'Unknown person' })).toBe('Ann Lee');
  expect(readyPersonName(event, { name: 'Annie' })).toBe('Annie');
  expect(readyRecipientEmail(event, { email: 'ann@' })).toBe('ann@example.com');
  expect(readyPersonName({ eventType: 'Birthday', name: 'Mom' })).toBe('Mom');
  expect(readyPersonName({ eventType: 'Birthday', name: 'The best day of all' })).toBe('');
  expect(readyPersonName({ eventType: 'Holiday', name: 'Easter' })).toBe('');
});

test.each([
  ['Ann Lee', 'Happy birthday, Ann! '],
  ['Ann, my friend', 'Happy birthday, Ann! '],
  ['Ann and Bob', 'Happy birthday, Ann and Bob! '],
  ['Dr. Lee', 'Happy birthday, Dr. Lee! '],
  ['$& {name}', 'Happy birthday, $&! '],
  ['', 'Happy birthday! '],
])('a message to "%s" begins "%s"', (contactName, start) => {
  const ready = composeReadyMessage({ event: { eventType: 'Birthday', contactName } });
  expect(ready?.text.slice(0, start.length)).toBe(start);
});

test.each([
  [{ relationship: 'friend', tags: ['family'] }, 'friend'],
  [{ relationship: '', tags: ['Book club', 'Co-workers'] }, 'work'],
  [{ relationship: 'my fiancée' }, 'partner'],
  [{ relationship: 'sundial maker' }, 'default'],
  [{ name: 'Aunt May' }, 'family'],
])('%j gets the %s message', (contact, variant) => {
  const event = { eventType: 'Birthday', contactName: 'Ann', relationship: 'wife' };
  const ready = composeReadyMessage({ event, contact: { relationship: '', tags: [], ...contact } });
  expect(ready?.templateId).toBe(`birthday.${variant}`);
});

test('what the user chose goes before what they drafted, and both before a template', () => {
  const chosenMessage = { text: ' Hi Ann ', source: 'template', dateKey: '2026-03-02' };
  const event = { eventType: 'Birthday', contactName: 'Ann', chosenMessage };
  const compose = (more: object = {}, occasionDateKey = '2026-03-02') =>
    composeReadyMessage({
      event: { ...event, ...more },
      savedDraft: 'My draft',
      draftAccess: true,
      occasionDateKey,
    });
  expect(compose()).toMatchObject({ text: 'Hi Ann', source: 'chosen', templateId: null });
  expect(compose({}, '2027-03-02')).toMatchObject({ text: 'My draft', source: 'draft' });
  const tooLong = { ...chosenMessage, text: 'a'.repeat(5001) };
  expect(compose({ chosenMessage: tooLong })).toMatchObject({ text: 'My draft' });

  const written = { event: { ...event, chosenMessage: { text: 'By AI', source: 'ai' } } };
  expect(composeReadyMessage(written)?.source).toBe('template');
  expect(composeReadyMessage({ ...written, draftAccess: true })?.text).toBe('By AI');
});

test('a late birthday has words of its own; a meeting and a nameless date have none', () => {
  const late = (eventType: string) =>
    composeReadyMessage({
      event: { eventType, contactName: 'Ann', relationship: 'wife' },
      belated: true,
    })?.templateId;
  expect(late('Birthday')).toBe('belated.birthday.partner');
  expect(late('Work anniversary')).toBe('workAnniversary.default');
  expect(hasReadyMessage({ eventType: 'Meeting', contactName: 'Ann' })).toBe(false);
  expect(hasReadyMessage({ eventType: 'Other', title: 'Tax day' })).toBe(false);
  expect(hasReadyMessage({ eventType: 'Other', contactName: 'Ann' })).toBe(true);
});

test('a saved draft is the newest that was never sent', () => {
  const greetings = [
    { text: 'Old', createdAt: new Date(1000) },
    { text: 'New', createdAt: '2026-03-01T10:00:00Z' },
    { text: 'Sent', sent: true, createdAt: new Date() },
    { text: 'Bounced', deliveryStatus: 'bounced', createdAt: new Date() },
  ];
  expect(pendingGreetingText({ greetings })).toBe('New');
  expect(pendingGreetingText({ greetings, since: '2026-04-01T10:00:00Z' })).toBe('');
  expect(pendingGreetingText({ eventGreeting: 'On the date', greetings })).toBe('On the date');
  const eventGreeting =
    'Hi! Wishing you a wonderful day filled with joy and good memories. Your friend';
  expect(pendingGreetingText({ eventGreeting, greetings })).toBe('New');
});

test('a message is for a birthday that has just passed, else for the next one', () => {
  const on = (rawDate: string, eventType: string) =>
    readyOccurrence(
      { rawDate, eventType },
      { now: Date.parse('2026-03-05T12:00Z'), timeZone: 'UTC' },
    );
  expect(on('1985-03-02', 'Birthday')).toMatchObject({
    dateKey: '2026-03-02',
    passed: { daysAgo: 3 },
  });
  expect(on('1985-03-06', 'Birthday')).toMatchObject({ dateKey: '2026-03-06', passed: null });
  expect(on('2020-03-02', 'Work anniversary')).toMatchObject({ dateKey: '2027-03-02' });
});

test('every template has one place for the name, after a comma', () => {
  for (const variants of [...Object.values(READY_TEMPLATES), ...Object.values(BELATED_TEMPLATES)]) {
    for (const text of Object.values(variants)) {
      expect(text.split('{name}')).toHaveLength(2);
      expect(text).toMatch(/^[^.!?]+, \{name\}[.!] ./);
      expect(text.length).toBeLessThanOrEqual(155);
    }
  }
});
