import { type DateKey, toMillis } from '../civilDate.ts';
import { recentDays } from '../occasionDates.ts';
import { isDescription, nameForOthers, readyFirstName } from '../personName.ts';
import { plainWords } from '../plainWords.ts';
import { COLLEAGUES, FAMILY, FRIENDS, PARTNERS } from '../relationshipWords.ts';
import { rawDateKey } from '../savedDay.ts';
import { fillName } from '../textForms.ts';
import { recordOf, textOf } from '../untrusted.ts';
import {
  type ReadyContact,
  type ReadyEvent,
  readyOccasionKey,
  readyPersonName,
  readyRecipientEmail,
  sadNotes,
  tagsOf,
} from './readyOccasion.ts';
import {
  hasBelatedTemplate,
  isCurrent,
  type MessagedDate,
  type MessageSend,
  occurrenceOfText,
  type ReadyOccurrence,
  readyOccurrence,
  sendFor,
} from './readyOccurrence.ts';
import {
  BELATED_TEMPLATES,
  READY_TEMPLATES,
  type ReadyOccasion,
  type RelationshipClass,
} from './readyTemplates.ts';

/** The message that is ready for one occurrence of a date, and whom it is for. */
export type ReadyMessage = {
  occasion: ReadyOccasion;
  relationship: RelationshipClass;
  /** These three are empty when they are not known. */
  personName: string;
  firstName: string;
  recipientEmail: string;
  text: string;
  /** What the user typed or chose among the templates, a text written for them, or a template. */
  source: 'chosen' | 'draft' | 'template';
  /** As "birthday.partner" or "belated.birthday.default". */
  templateId: string | null;
  /** The saved message that the text comes from, if any. */
  greetingId: string;
};

export const READY_MESSAGE_MAX_LENGTH = 5000;

/** Matches whole words, but not "friend" in "friend's wife". */
const wholeWord = (words: string) =>
  new RegExp(`(?<![\\p{L}\\p{N}])(?:${words})(?!['’\\p{L}\\p{N}])`, 'iu');

/** Only the whole text says so: not "Business partner", "Ex-wife" or "Ann (Tom's wife)". */
const PARTNER = new RegExp(`^(?:my |our )?(?:${PARTNERS})$`);

const RELATIONSHIPS: [RelationshipClass, RegExp][] = [
  ['family', wholeWord(FAMILY)],
  ['work', wholeWord(COLLEAGUES)],
  ['friend', wholeWord(FRIENDS)],
];

/** What a text says that somebody is to the user, if it says so. */
export const relationshipIn = (text: string): RelationshipClass | undefined =>
  PARTNER.test(plainWords(text))
    ? 'partner'
    : RELATIONSHIPS.find(([, words]) => words.test(text))?.[0];

/** Says that a partner is one no more. The app saved who they were, and no form shows it. */
const FORMER = wholeWord('ex|divorced?|separated|split up|broke up');

/**
 * The person's tags come first, then the relationship with which they were added, since no form shows
 * it, then a name like "Mom". A partner can be tagged "Family".
 */
function relationshipClass(person: ReadyEvent, name: string): RelationshipClass {
  const [added = '', ...tags] = tagsOf(person);
  const relationship = relationshipIn(added);
  const inTags = tags
    .map(relationshipIn)
    .filter((one) => !(one === 'family' && relationship === 'partner'));
  const said = nameForOthers(name).replace(/^(?:my|our) /i, '');
  const inName = relationshipIn(said);
  // "Aunt May" is family; "Julia Child" and "Tom's mum" may not be.
  const isInName = inName === 'partner' || (inName === 'family' && isDescription(said));
  const known = [...inTags, relationship, isInName ? inName : undefined];
  const isFormer = [name, added, ...tags, textOf(person.notes)].some((text) => FORMER.test(text));
  return known.find((one) => one && !(isFormer && one === 'partner')) ?? 'other';
}

/** Returns the text if it can be sent unedited, else an empty string. */
function usableText(text: unknown): string {
  const trimmed = textOf(text).trim();
  // Dates can hold this default text, which was never anybody's message.
  const isPlaceholder = trimmed.includes(
    'Wishing you a wonderful day filled with joy and good memories.',
  );
  return trimmed.length <= READY_MESSAGE_MAX_LENGTH && !isPlaceholder ? trimmed : '';
}

/** One of the user's saved messages. */
type SavedGreeting = { id: string } & {
  [field in 'text' | 'sent' | 'deliveryStatus' | 'createdAt' | 'dateKey']?: unknown;
};

type OwnText = Pick<ReadyMessage, 'text' | 'source' | 'greetingId'>;

/** The message that the user picked for this occurrence. */
function chosenText(event: MessagedDate, occurrence: DateKey): OwnText | undefined {
  const { text, source, greetingId, dateKey, chosenAt } = recordOf(event.chosenMessage);
  const usable = usableText(text);
  if (!usable || occurrenceOfText(event, { dateKey, writtenAt: chosenAt }) !== occurrence) return;
  return {
    text: usable,
    source: source === 'template' || source === 'own' ? 'chosen' : 'draft',
    greetingId: textOf(greetingId),
  };
}

/** Whether the user has typed a message for an occurrence, and not sent it yet. */
export const isTyped = (event: MessagedDate, occurrence: DateKey): boolean =>
  recordOf(event.chosenMessage).source === 'own' && chosenText(event, occurrence) !== undefined;

/** The user's unsent draft for this occurrence: the one stored on the date, else the newest one. */
function draftText(
  event: MessagedDate,
  greetings: readonly SavedGreeting[],
  occurrence: DateKey,
): OwnText | undefined {
  const { greeting, greetingFor, greetingGenerated, createdAt } = event;
  const time = (value: unknown) => toMillis(value) ?? 0;
  const onDate = {
    text: greeting,
    dateKey: greetingFor,
    createdAt: greetingGenerated ?? createdAt,
  };
  const waiting = greetings
    .filter(({ sent, deliveryStatus }) => sent !== true && !deliveryStatus)
    .toSorted((a, b) => time(b.createdAt) - time(a.createdAt));
  for (const draft of [{ id: '', ...onDate }, ...waiting]) {
    const text = usableText(draft.text);
    const day = { dateKey: draft.dateKey, writtenAt: draft.createdAt };
    if (text && occurrenceOfText(event, day) === occurrence) {
      return { text, source: 'draft', greetingId: draft.id };
    }
  }
}

/** The fields that take from a date its own texts for an occurrence. */
export const withoutTexts = (event: MessagedDate, occurrence: DateKey) => ({
  ...(chosenText(event, occurrence) && { chosenMessage: null }),
  ...(draftText(event, [], occurrence) && { greeting: null }),
});

function fromTemplate(
  occasion: ReadyOccasion,
  { relationship, firstName }: Pick<ReadyMessage, 'relationship' | 'firstName'>,
  belated = false,
): Pick<ReadyMessage, 'text' | 'source' | 'templateId'> {
  const own = (belated ? BELATED_TEMPLATES : READY_TEMPLATES)[occasion];
  const variants = own ?? READY_TEMPLATES.other;
  const chosen = variants[relationship];
  const template = chosen ?? variants.default;
  const text = fillName(template, firstName);
  const id = `${own ? occasion : 'other'}.${chosen ? relationship : 'default'}`;
  return { text, source: 'template', templateId: belated ? `belated.${id}` : id };
}

/** What a day that happens once is to others a year later, if the user lets it come back. */
const LATER: { [occasion in ReadyOccasion]?: ReadyOccasion } = {
  wedding: 'anniversary',
  newBaby: 'other',
  graduation: 'other',
  retirement: 'other',
  congratulations: 'other',
};

type Around = {
  contact?: ReadyContact;
  /** The user's messages for the date. */
  greetings?: readonly SavedGreeting[];
};

/** The best available text for an occurrence; empty if it needs none. */
function composeReadyMessage(
  event: MessagedDate,
  { dateKey, daysAway }: ReadyOccurrence,
  { contact, greetings = [] }: Around,
  send?: MessageSend,
): ReadyMessage {
  const about = {
    ...event,
    relationship: contact?.relationship ?? event.relationship,
    tags: contact?.tags ?? event.tags,
    notes: contact?.notes ?? event.notes,
  };
  const said = readyOccasionKey(about);
  const isLater = dateKey.slice(0, 4) > (rawDateKey(event) ?? dateKey).slice(0, 4);
  const occasion = (isLater && LATER[said]) || said;
  const personName = readyPersonName(about, contact);
  const firstName = readyFirstName(personName);
  const relationship = relationshipClass(about, personName);
  const recipientEmail = readyRecipientEmail(event, contact);
  const own = greetings.filter((greeting) => isCurrent(greeting, event));
  const failed = own.find(({ id }) => send?.status === 'failed' && id === send.greetingId);
  const ready = {
    occasion,
    relationship,
    personName,
    firstName,
    recipientEmail,
    templateId: null,
    greetingId: failed?.id ?? '',
  };

  const chosen = chosenText(event, dateKey);
  if (chosen) return { ...ready, ...chosen };
  const text = usableText(failed?.text);
  // A template was for its day; by now there may be one for late wishes.
  if (text && text !== fromTemplate(occasion, ready).text) {
    return { ...ready, text, source: 'chosen' };
  }
  // Drafts were written to be cheerful, too.
  if (sadNotes(about, occasion)) return { ...ready, text: '', source: 'template' };
  if (daysAway < 0 && hasBelatedTemplate(occasion)) {
    return { ...ready, ...fromTemplate(occasion, ready, true) };
  }
  const draft = draftText(event, own, dateKey);
  if (draft) return { ...ready, ...draft };
  if (occasion === 'meeting' || (occasion === 'other' && !personName)) {
    return { ...ready, text: '', source: 'template' };
  }
  return { ...ready, ...fromTemplate(occasion, ready) };
}

/** The message of one occurrence of a date, as every screen and mail tells it. */
export type OccurrenceMessage = {
  occurrence: ReadyOccurrence;
  state: 'none' | 'ready' | MessageSend['status'];
  /** What was sent; for "failed", what couldn't be delivered. */
  send?: MessageSend;
  ready: ReadyMessage;
};

/** What there is to send for an occurrence of a date, or what was sent. */
export function occurrenceMessage(
  event: MessagedDate,
  { wanted, now, timeZone, ...around }: Around & Parameters<typeof readyOccurrence>[1] = {},
): OccurrenceMessage {
  const occurrence = readyOccurrence(event, { wanted, now, timeZone });
  const latest = sendFor(event, occurrence.dateKey);
  const isTooLate = latest?.status === 'failed' && occurrence.daysAway < -recentDays;
  const send = isTooLate ? undefined : latest;
  const ready = composeReadyMessage(event, occurrence, around, send);
  return { occurrence, send, ready, state: send?.status ?? (ready.text ? 'ready' : 'none') };
}
