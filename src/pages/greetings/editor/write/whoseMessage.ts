import type { SavedEvent } from '#rules/dateData.ts';
import { isOwnOccasion } from '#rules/messages/dateOfMessage.ts';
import { relationshipIn } from '#rules/messages/readyMessage.ts';
import { readyPersonName, tagsOf } from '#rules/messages/readyOccasion.ts';
import { isCalled, isSameName } from '#rules/personName.ts';
import { oneSpaced, withoutEmoji } from '#rules/textForms.ts';
import { findFirstDatePick } from '../../../../utils/firstDate/firstDatePicks.ts';
import type { EditorState } from '../../../../utils/greetings/editorState.ts';
import type { Greeting } from '../../../../utils/greetings/savedGreetings.ts';
import type { Contact } from '../../../../utils/people/records.ts';

type Person = Pick<Contact, 'name' | 'relationship' | 'tags'>;

/** The relative that a text names, in whichever word: "mom" for "My mother". */
const relativeIn = (text: string) =>
  relationshipIn(text) && findFirstDatePick(withoutEmoji(text).replace(/^my /i, ''))?.key;

/** What somebody is to the user, as their tags and name say. */
const relationsOf = (person: Person) =>
  [...tagsOf(person), oneSpaced(person.name)].filter((text) => relationshipIn(text));

/** Whether "Mom" can be this person: nothing that is saved about anybody speaks against it. */
function mayBe(name: string, person: Person, others: readonly Person[]): boolean {
  const relative = relativeIn(name);
  const isSame = (text: string) => relativeIn(text) === relative;
  /** "Family" doesn't speak against "Mom". */
  const isGroup = (text: string) => isSameName(text, relationshipIn(name) ?? '');
  return (
    relative !== undefined &&
    relationsOf(person).every((text) => isSame(text) || isGroup(text)) &&
    !others.some((other) => relationsOf(other).some(isSame))
  );
}

/** Whether a name is another relative's: Maria can be "mom", but Dad can't. */
export const isAnotherRelative = (name: string, relative: string): boolean =>
  relativeIn(name) !== undefined && !mayBe(name, { name: relative }, []);

type Around = {
  /** The user's other people. */
  others: readonly Person[];
  /** The names to which messages for this person were written before. */
  earlier: readonly string[];
};

/**
 * Whether a message to a name is for the person that the editor was opened for. If that person's name
 * isn't known, the first recipient is the one.
 */
export function isMeant(name: string, person: Person, { others, earlier }: Around): boolean {
  const isFirst = earlier.every((recipient) => isCalled(name, recipient));
  if (!person.name) return isFirst;
  if (isSameName(name, person.name)) return true;
  if (others.some((other) => isSameName(name, other.name))) return false;
  return isCalled(name, person.name) || (isFirst && mayBe(name, person, others));
}

type Screen = Pick<EditorState, 'reminder' | 'contactId'> & {
  people: readonly Contact[];
  /** The reminder's date as it is in that year; undefined until it has loaded. */
  date?: SavedEvent;
  greetings: readonly Greeting[];
};

/** Without an occasion, only the recipient decides. */
export type Addressed = { recipient: string; occasion?: string };

/**
 * Whose message it is: which occurrence of a date it is for, and which saved person. One for another
 * occasion than the date's is for its person alone.
 */
export function whoseMessage(
  { recipient, occasion }: Addressed,
  { reminder, contactId, people, date, greetings }: Screen,
): Pick<Greeting, 'eventId' | 'dateKey' | 'contactId'> {
  const [namesake, ...more] = people.filter(({ name }) => isSameName(name, recipient));
  const named = more.length === 0 ? namesake?.id : undefined;
  const contact = people.find(({ id }) => id === contactId);
  if (!reminder && !contact) return { contactId: named };

  const name = reminder?.personName ?? readyPersonName(contact ?? {}, contact);
  const { eventId, dateKey } = reminder ?? {};
  const earlier = greetings
    .filter((greeting) =>
      reminder
        ? greeting.eventId === eventId && greeting.dateKey === dateKey
        : greeting.contactId === contactId,
    )
    .map((greeting) => greeting.recipient ?? '');
  const others = people.filter((person) => person !== contact);
  if (!isMeant(recipient, { ...contact, name }, { others, earlier })) return { contactId: named };
  const isForDate = !date || !occasion || isOwnOccasion(occasion, date);
  // A date that belongs to nobody isn't a namesake's.
  return { ...(isForDate && { eventId, dateKey }), contactId: name ? contactId : named };
}
