/*
 * Checks whose address a message is offered, using a new user's saved people and dates. Two Anns,
 * a merged Cy, and a Dee who shares her name with a separate date cover links, merges and
 * ambiguous names.
 */
import { expect, test } from 'vitest';
import { newUser } from '../../../../utils/cloud/testHelpers.ts';
import { addEvent } from '../../../../utils/dates/changeDates.ts';
import { createContactWithSync } from '../../../../utils/people/createPerson.ts';
import { mergeContacts } from '../../../../utils/people/merge.ts';
import { findRecipientEmail } from './findRecipientEmail.ts';

test("a message is offered its own person's address, and no namesake's", async () => {
  const { uid } = await newUser();
  const add = (name: string, eventDate: string, email?: string) =>
    createContactWithSync(uid, { name, eventDate, email });
  const sister = await add('Ann', '1990-01-03');
  const boss = await add('Ann', '1980-05-05', 'boss@example.com');
  const cy = await add('Cy', '1990-06-01', 'cy@example.com');
  const copy = await add('Cy', '1990-06-02');
  await mergeContacts(uid, cy.id, [copy.id]);
  await add('Dee', '1985-02-02', 'dee@example.com');
  // Nothing ties this date to the saved Dee, so the name fits two and finds no address.
  await addEvent(uid, { name: "Dee's birthday", eventType: 'birthday', rawDate: '2030-07-07' });

  const found = (message: object) => findRecipientEmail(uid, { id: '', ...message });
  const toAnn = { recipient: 'Ann' };
  expect(await found({ ...toAnn, contactId: sister.id })).toBe('');
  expect(await found({ ...toAnn, eventId: sister.eventId })).toBe('');
  // The earlier recipient is used only because her own record has no address; the next case has
  // one, and it wins.
  expect(await found({ ...toAnn, eventId: sister.eventId, sentTo: 'a@b.c' })).toBe('a@b.c');
  expect(await found({ ...toAnn, eventId: boss.eventId, sentTo: 'a@b.c' })).toBe(
    'boss@example.com',
  );
  expect(await found(toAnn)).toBe('');
  expect(await found({ recipient: 'Dee' })).toBe('');
  expect(await found({ recipient: 'cy' })).toBe('cy@example.com');
  // The link alone decides: "Cyril" matches nobody, and the merged copy's ID leads to the person
  // who was kept.
  expect(await found({ recipient: 'Cyril', contactId: copy.id })).toBe('cy@example.com');
});
