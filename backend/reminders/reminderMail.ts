/*
 * Turns one occurrence of a saved date into the e-mail that its user gets. The person and the
 * user's drafts are read from the documents and composed into a ready message, and whether there
 * is one, and whether it has a recipient address, decides between three forms of the letter.
 * Nothing is sent or stored here: the caller gets the finished mail.
 */
import type { DateKey } from '#rules/civilDate.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { composeReadyMessage, pendingGreetingText } from '#rules/readyMessage.ts';
import { usableContact } from '#rules/readyOccasion.ts';
import { reminderHeadline } from '#rules/reminderSubject.ts';
import type { Documents } from '../documents/documents.ts';
import type { Data } from '../documents/plain.ts';
import { letter } from '../mail/letter.ts';
import type { Mail } from '../mail/outbox.ts';

type Reminder = {
  /** The user, who gets the mail. */
  uid: string;
  to: string;
  eventId: string;
  event: Data;
  occurrence: DateKey;
  daysAway: number;
};

/** Renders the e-mail that reminds a user of a date, with a ready message. */
export function reminderMail(
  documents: Documents,
  webOrigin: string,
  { uid, to, eventId, event, occurrence, daysAway }: Reminder,
): Mail {
  // The ID comes from the event, so the record found may belong to anybody; `uid` goes along to
  // `usableContact` for that reason.
  const contact = event.contactId ? documents.get(`contacts/${event.contactId}`) : undefined;
  const drafts = documents.list(`users/${uid}/greetings`, { eventId });
  const message = composeReadyMessage({
    event,
    contact: usableContact(contact, uid),
    draftAccess: true,
    savedDraft: pendingGreetingText({
      eventGreeting: event.greeting,
      greetings: drafts.map(({ data }) => data),
    }),
    occasionDateKey: occurrence,
  });

  const page = `${webOrigin}/reminder/${encodeURIComponent(eventId)}`;
  const link = (label: string, action: string) => ({ label, url: `${page}?action=${action}` });
  const subject = reminderHeadline(event, daysAway);
  const mail = { to, subject, heading: subject, date: formatDateKey(occurrence, 'long'), daysAway };
  // Without a message there is nothing to quote or copy, so the letter only leads to the
  // reminder's page.
  if (!message) {
    const action = { label: 'Open the reminder', url: page };
    const paragraphs = ['You asked to be reminded.'];
    return letter({ ...mail, paragraphs, action, note: 'Only you get this email.' });
  }

  const { firstName, text: quote, recipientEmail } = message;
  // An empty `firstName` leaves "Your message is ready."; "Ann" makes it "Your message to Ann is
  // ready."
  const paragraphs = [`Your message${firstName && ` to ${firstName}`} is ready.`];
  const copy = link('Copy the message', 'copy');
  const edit = ['Other words? ', link('Change the message', 'edit'), ' first.'];
  // With no address there is nobody to send to, so copying becomes the main action and the note
  // offers to add an address.
  if (!recipientEmail) {
    const send = link('Add an email address', 'send');
    const note = [...edit, ' ', send, ' to send it from Tivalune.'];
    return letter({ ...mail, paragraphs, quote, action: copy, note });
  }
  const call = ` and paste it into a text, or give ${firstName || 'them'} a call. `;
  const note = ['Rather text or call? ', copy, call, ...edit];
  return letter({ ...mail, paragraphs, quote, action: link('Review and send', 'send'), note });
}
