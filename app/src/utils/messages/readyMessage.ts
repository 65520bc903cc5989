import { type DateKey, toMillis } from '../civilDate.ts';
import { plainWords } from '../occasionWords.ts';
import { COLLEAGUES, FAMILY, FRIENDS, PARTNERS } from '../relationshipWords.ts';
import { fillName, oneSpaced, POSSESSIVE } from '../textForms.ts';
import { isRecord } from '../untrusted.ts';
import {
  type ReadyContact,
  type ReadyEvent,
  readyOccasionKey,
  readyPersonName,
  readyRecipientEmail,
} from './readyOccasion.ts';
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
  /** The user's choice among the templates, a text written for them, or a template. */
  source: 'chosen' | 'draft' | 'template';
  /** As "birthday.partner" or "belated.birthday.default". */
  templateId: string | null;
};

export const READY_MESSAGE_MAX_LENGTH = 5000;

/** Prefixes after which a name isn't shortened: Dr. Lee, Aunt May, The Smiths. */
const NAME_TITLES =
  /^(?:dr|mr|mrs|ms|miss|mx|prof|the|sir|dame|rev|fr|aunt|auntie|uncle|grandma|grandpa|coach)$/i;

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

const relationshipIn = (text: string): RelationshipClass | undefined =>
  PARTNER.test(plainWords(text))
    ? 'partner'
    : RELATIONSHIPS.find(([, words]) => words.test(text))?.[0];

/** The stated relationship comes first, then the person's tags, then a name like "Mom". */
function relationshipClass(relationship: unknown, tags: unknown, name: string): RelationshipClass {
  const texts = [relationship, ...(Array.isArray(tags) ? tags : [])].map(oneSpaced);
  const stated = texts.map(relationshipIn).find(Boolean);
  const inName = relationshipIn(name);
  return stated ?? (inName === 'partner' || inName === 'family' ? inName : 'other');
}

/** The name to greet somebody by; empty for "Tom's wife", "My wife" and "Wife". */
export function readyFirstName(name: string): string {
  const whole = name.slice(0, 60).trim();
  const [first = ''] = whole.split(' ');
  const isRelation =
    relationshipIn(whole) === 'partner' ||
    POSSESSIVE.test(first) ||
    (/^(?:my|our) /i.test(whole) && (/^\S+ \p{Ll}/u.test(whole) || relationshipIn(whole)));
  if (isRelation) return '';
  const isSeveral = / and | & |\+/i.test(whole);
  const isTitle = NAME_TITLES.test(first.replace(/[.,]/g, ''));
  return isSeveral || isTitle ? whole : first.replace(/[,;:]+$/, '');
}

/** Returns the text if it can be sent unedited, else an empty string. */
function usableText(text: unknown): string {
  const trimmed = typeof text === 'string' ? text.trim() : '';
  return trimmed.length <= READY_MESSAGE_MAX_LENGTH ? trimmed : '';
}

/** Dates can hold this default text, which doesn't count as a draft. */
const PLACEHOLDER = 'Wishing you a wonderful day filled with joy and good memories.';
const usableDraft = (text: unknown) => {
  const draft = usableText(text);
  return draft.includes(PLACEHOLDER) ? '' : draft;
};

type SavedGreeting = { [field in 'text' | 'sent' | 'deliveryStatus' | 'createdAt']?: unknown };

/** The user's unsent draft: the one stored on the date, else the newest one. */
export function pendingGreetingText({
  eventGreeting,
  greetings = [],
  since,
}: {
  eventGreeting?: unknown;
  greetings?: readonly SavedGreeting[];
  /** Older ones were for another occasion or person. */
  since?: unknown;
}): string {
  const time = ({ createdAt }: SavedGreeting) => toMillis(createdAt) ?? 0;
  const waiting = greetings
    .filter(({ sent, deliveryStatus }) => sent !== true && !deliveryStatus)
    .filter(({ createdAt }) => (toMillis(createdAt) ?? Infinity) >= (toMillis(since) ?? 0))
    .toSorted((a, b) => time(b) - time(a));
  return [eventGreeting, ...waiting.map(({ text }) => text)].map(usableDraft).find(Boolean) ?? '';
}

/** The message that the user picked for this occurrence. */
function usableChosenMessage(
  { chosenMessage }: ReadyEvent,
  draftAccess: boolean,
  occasionDateKey: DateKey,
): Pick<ReadyMessage, 'text' | 'source'> | undefined {
  if (!isRecord(chosenMessage)) return;
  const { dateKey } = chosenMessage;
  const text = usableText(chosenMessage.text);
  const source = chosenMessage.source === 'template' ? 'chosen' : 'draft';
  const isForAnother = dateKey && occasionDateKey && dateKey !== occasionDateKey;
  if (!text || isForAnother || (source === 'draft' && !draftAccess)) return;
  return { text, source };
}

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

/** Whether the occasion has a belated message. */
export const hasBelatedTemplate = (occasion: ReadyOccasion): boolean =>
  BELATED_TEMPLATES[occasion] !== undefined;

type Composition = {
  event: ReadyEvent;
  contact?: ReadyContact;
  /** Whether to consider personalized drafts as well as templates. */
  draftAccess?: boolean;
  savedDraft?: string;
  /** The occurrence that the message is for. */
  occasionDateKey?: DateKey;
  /** That occurrence has passed. */
  belated?: boolean;
};

/** The best available message for an occurrence of a date; null if it needs none. */
export function composeReadyMessage({
  event,
  contact,
  draftAccess = false,
  savedDraft = '',
  occasionDateKey = '',
  belated = false,
}: Composition): ReadyMessage | null {
  const occasion = readyOccasionKey(event);
  const personName = readyPersonName(event, contact);
  const firstName = readyFirstName(personName);
  const relationship = relationshipClass(
    contact?.relationship ?? event.relationship,
    contact?.tags ?? event.tags,
    personName,
  );
  const recipientEmail = readyRecipientEmail(event, contact);
  const ready = { occasion, relationship, personName, firstName, recipientEmail, templateId: null };

  const chosen = usableChosenMessage(event, draftAccess, occasionDateKey);
  if (chosen) return { ...ready, ...chosen };
  if (belated && hasBelatedTemplate(occasion)) {
    return { ...ready, ...fromTemplate(occasion, ready, true) };
  }
  const draft = draftAccess && usableDraft(savedDraft);
  if (draft) return { ...ready, text: draft, source: 'draft' };
  if (occasion === 'meeting' || (occasion === 'other' && !personName)) return null;
  return { ...ready, ...fromTemplate(occasion, ready) };
}

export const hasReadyMessage = (event: ReadyEvent, contact?: ReadyContact): boolean =>
  composeReadyMessage({ event, contact }) !== null;
