/*
 * Checks which saved date, and which occurrence of it, a message counts for, and which occasions a
 * date accepts as its own. The messages of the first table are all matched against one shared list
 * of dates on a fixed day, and the namesakes, addresses and earlier messages in that list decide
 * the results. A new date in the list can therefore make a match ambiguous in rows that don't
 * mention it.
 */
import { expect, test } from 'vitest';
import { dateOfMessage, isOwnOccasion } from './dateOfMessage.ts';

/**
 * The address isn't a field of the saved message but an option of `dateOfMessage`. A row may hold
 * it beside the message's fields, and the test takes it out again.
 */
type Message = Parameters<typeof dateOfMessage>[0] & { address?: string };

/**
 * Seen from March 1, 2027, the dates on March 10 are 9 days ahead, those on March 20 are 19 days
 * ahead, and February 10 is 19 days past. These are near enough to be found, while Joe's June 10
 * is 101 days away and is not. Three records share the name Ann Lee but no `contactId`, and two
 * share the name Sam. Mom's date has a typed message for this year, Zoe's has a sent one, and
 * Eve's takes only messages since February 1.
 */
const dates = [
  {
    id: 'ann',
    contactId: 'a',
    contactName: 'Ann Lee',
    eventType: 'Birthday',
    rawDate: '1985-03-10',
  },
  {
    id: 'love',
    contactId: 'b',
    contactName: 'Ann Lee',
    eventType: 'Anniversary',
    rawDate: '2010-03-20',
  },
  {
    id: 'party',
    contactName: 'Ann Lee',
    contactEmail: 'party@example.com',
    eventType: 'Housewarming',
    rawDate: '2027-02-20',
  },
  { id: 'sam1', contactId: 's', contactName: 'Sam', eventType: 'Birthday', rawDate: '1985-03-10' },
  {
    id: 'sam2',
    contactId: 't',
    contactName: 'Sam',
    contactEmail: 'sam@example.com',
    eventType: 'Birthday',
    rawDate: '1985-02-10',
  },
  { id: 'joe', contactId: 'j', contactName: 'Joe', eventType: 'Birthday', rawDate: '1985-06-10' },
  {
    id: 'mom',
    contactName: 'Mom',
    eventType: 'Birthday',
    rawDate: '1960-03-10',
    chosenMessage: { text: 'A long letter', source: 'own', dateKey: '2027-03-10' },
  },
  {
    id: 'eve',
    contactId: 'e',
    name: "Eve's birthday",
    contactEmail: 'eve@example.com',
    eventType: 'Birthday',
    rawDate: '1985-03-10',
    messagesSince: '2027-02-01T12:00:00Z',
  },
  {
    id: 'zoe',
    contactName: 'Zoe',
    eventType: 'Birthday',
    rawDate: '1985-03-10',
    sends: { '2027-03-10': { status: 'sent', at: '2027-02-28T12:00:00Z' } },
  },
];
/**
 * A row that needs another address must set it after spreading this, or the one from here wins.
 */
const toEve = { occasion: 'birthday', address: 'eve@example.com' };

// Each row has what it shows, the message, and the expected date with its occurrence, or an empty
// string for none. For "another record of the person", `contactId` "a" leads only to a birthday.
// The search goes on by name, finds three records of Ann Lee, and keeps the one anniversary,
// "love". For "neither of two namesakes", both Sams have a birthday, and with two candidates left
// nothing is chosen. In the last row even a matching `eventId` doesn't help, because the message
// was created on January 1, before the date's `messagesSince`.
test.each([
  ['its own date', { eventId: 'joe', dateKey: '2027-06-10' }, 'joe 2027-06-10'],
  ["the person's next date", { contactId: 'a', occasion: 'birthday' }, 'ann 2027-03-10'],
  [
    'one that has just passed',
    { recipient: 'ann lee', occasion: 'Housewarming' },
    'party 2027-02-20',
  ],
  [
    'another record of the person',
    { contactId: 'a', recipient: 'Ann Lee', occasion: 'anniversary' },
    'love 2027-03-20',
  ],
  [
    'the right one of two namesakes',
    { contactId: 't', recipient: 'Sam', occasion: 'birthday' },
    'sam2 2027-02-10',
  ],
  ['the date of late wishes', { contactId: 't', occasion: 'Belated birthday' }, 'sam2 2027-02-10'],
  ['neither of two namesakes', { recipient: 'Sam', occasion: 'birthday' }, ''],
  [
    'the namesake at its address',
    { recipient: 'Sam', occasion: 'birthday', address: 'sam@example.com' },
    'sam2 2027-02-10',
  ],
  [
    'a record without address of whoever has its address',
    { recipient: 'Ann Lee', occasion: 'anniversary', address: 'party@example.com' },
    'love 2027-03-20',
  ],
  ['no other occasion', { contactId: 'a', recipient: 'Ann Lee', occasion: 'thankYou' }, ''],
  ['no date that is far away', { contactId: 'j', occasion: 'birthday' }, ''],
  ['no date that a letter waits for', { recipient: 'Mom', occasion: 'birthday' }, ''],
  ['nobody', { recipient: '', occasion: 'birthday' }, ''],
  ['whoever a title names', { recipient: 'eve', occasion: 'birthday' }, 'eve 2027-03-10'],
  ['whoever has its address', { recipient: 'Eve Hill', ...toEve }, 'eve 2027-03-10'],
  ['nobody with another name at its address', { recipient: 'Kim', ...toEve }, ''],
  ['nobody with another address', { recipient: 'Eve', ...toEve, address: 'e@example.com' }, ''],
  ['nobody known by name alone', { contactId: 'e', ...toEve, address: 'e@example.com' }, ''],
  ['no date that has its message', { recipient: 'Zoe', occasion: 'birthday' }, ''],
  [
    'nobody who has taken the place of its person',
    { eventId: 'eve', contactId: 'e', createdAt: '2027-01-01T12:00:00Z', occasion: 'birthday' },
    '',
  ],
])('a message counts for %s', (_, { address, ...message }: Message, expected) => {
  // The day is fixed, since the nearest occurrence and its distance depend on it. With the real
  // clock, the expected years would soon be wrong.
  const found = dateOfMessage(message, dates, { today: '2027-03-01', address });
  // The id and the occurrence are joined into one string, so the right date in a wrong year fails
  // too. No match becomes an empty string, as in the table.
  expect(found ? `${found.date.id} ${found.dateKey}` : '').toBe(expected);
});

// "Belated" is dropped before occasions are compared, and "60th birthday" is read as a birthday. A
// work anniversary is an occasion of its own, so a wedding anniversary doesn't take its message. A
// meeting is among the kinds that accept a message for any occasion, hence the thank-you.
test.each([
  ['Birthday', '60th birthday', true],
  ['Birthday', 'Belated birthday', true],
  ['Birthday', 'sympathy', false],
  ['Anniversary', 'Belated anniversary', true],
  ['Anniversary', 'workAnniversary', false],
  ['Meeting', 'thankYou', true],
  ['Housewarming', 'congratulations', true],
])('a %s takes a message for "%s": %s', (eventType, occasion, expected) => {
  // The table names the date's occasion first, but the function takes the message's occasion
  // first. The date has no title here, so its `eventType` alone decides.
  expect(isOwnOccasion(occasion, { eventType })).toBe(expected);
});
