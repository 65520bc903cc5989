/*
 * Sends every kind of mail through test services, strips the styles that some mail programs drop,
 * and lays each one out in a page as narrow as a phone. A mail passes if nothing sticks out
 * sideways and each text has a plain ground. `everyMail` and `withoutIgnoredStyles` run in Node,
 * while `misplacedTexts` is handed to the browser and so may use nothing from outside its own
 * body.
 */
import { expect, test } from '@playwright/test';
import queueClientEmail from '../backend/functions/queueClientEmail.ts';
import sendGreetingEmail from '../backend/functions/sendGreetingEmail.ts';
import { callerOf, openTestServices } from './helpers/services.ts';

const words = 'Dear Ann,\n\nhappy birthday!\nRuth';
/**
 * 72 characters without a space, far wider than 320 pixels at any readable size.
 */
const long = 'Featherstonehaugh-Smythe'.repeat(3);

/** Each kind of mail, with an address, a name or a link that is wider than a phone. */
function everyMail() {
  // The fixed clock makes the birthday of 3 March fall on the next day.
  const services = openTestServices(() => Date.parse('2026-03-02T18:00Z'));
  const { accounts, accountMails, documents, mail } = services;
  const email = `${long}@example.com`.toLowerCase();
  accounts.logInWithGoogle({ id: '1', email, name: 'Ruth' }, true);
  // The log-in above has to come first: it creates the account whose `uid` is looked up here and
  // then owns both events.
  const caller = { ...callerOf(accounts.withEmail(email)?.uid ?? ''), email };
  const date = { userId: caller.uid, name: long, rawDate: '2026-03-03T12:00:00Z' };
  documents
    .batch()
    .set('events/birthday', {
      ...date,
      eventType: 'Birthday',
      greeting: words,
      greetingFor: '2026-03-03',
    })
    .set('events/other', { ...date, eventType: 'Other' })
    .commit();

  accountMails.sendWelcome(caller);
  accountMails.sendVerification(caller);
  accountMails.sendPasswordReset(email);
  const queue = (data: object) => queueClientEmail({ ...services, caller, data: { ...data } });
  queue({ type: 'test-email' });
  for (const eventId of ['birthday', 'other']) queue({ type: 'event-reminder', eventId });
  const greeting = {
    recipientEmail: 'ann@example.com',
    recipientName: 'Ann',
    senderName: 'Ruth',
    greetingText: `${words}\nhttps://example.com/${long}`,
    occasion: 'birthday',
    eventId: 'birthday',
    idempotencyKey: 'ready-birthday-2026-03-03',
  };
  sendGreetingEmail({ ...services, caller, data: greeting });
  return mail.list();
}

/** A mail without what Gmail, Outlook, Yahoo Mail or Samsung Email ignore. */
const withoutIgnoredStyles = (html: string) =>
  html
    .replace(/<style>.*?<\/style>/gs, '')
    .replace(/\b(white-space|overflow-wrap|word-break|text-wrap):[^;"]+/g, '')
    .replace(/(<(?!td\b)[^>]*[";])padding:[^;"]+/g, '$1')
    .replaceAll('mso-padding-alt:', 'padding:');

/**
 * The texts that don't stand on a plain colour with room around them. Dark mode changes the colour of
 * text, and of what is behind it unless that is a gradient.
 */
function misplacedTexts() {
  const hasText = (node: Node) => node.nodeType === Node.TEXT_NODE && node.nodeValue?.trim();
  const isPlain = (element: Element) => {
    for (let ground: Element | null = element; ground; ground = ground.parentElement) {
      const { backgroundImage, backgroundColor } = getComputedStyle(ground);
      if (backgroundImage !== 'none') return false;
      // The nearest coloured ancestor decides. `clientHeight` is 0 for an inline element, so text
      // on a coloured `span` is reported, while a button of 44 pixels or more passes.
      if (backgroundColor !== 'rgba(0, 0, 0, 0)') return ground.clientHeight >= 44;
    }
    return true;
  };
  // Judges just the elements that hold text directly; a wrapper is covered by the elements inside
  // it.
  return [...document.body.querySelectorAll('*')]
    .filter((element) => [...element.childNodes].some(hasText) && !isPlain(element))
    .map(({ textContent }) => textContent);
}

test('mails are whole in programs that ignore some styles', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 600 });
  const mails = everyMail();
  for (const { subject, text, html } of mails) {
    await page.setContent(withoutIgnoredStyles(html));
    const width = await page.evaluate(() => document.documentElement.scrollWidth);
    // Content that overflows makes the scroll width exceed the viewport, for example 410 instead
    // of 320. Soft checks let the remaining mails be tested after a failure.
    expect.soft([width, await page.evaluate(misplacedTexts)], subject).toEqual([320, []]);
    if (text.includes(words)) expect.soft(await page.innerText('body')).toContain(words);
  }
  // Keeps the condition in the loop honest: if the greeting vanished from a mail, that check would
  // be skipped without a sound.
  expect(mails.filter(({ text }) => text.includes(words))).toHaveLength(2);
});
