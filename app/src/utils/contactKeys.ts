import { type DateKey, dateKey, toMillis } from './civilDate.ts';
import { normalizeContactEmail } from './contactEmail.ts';
import { occasionId } from './occasionOptions.ts';
import { oneSpaced } from './textForms.ts';

/** What may follow a whole name; not "JR", "DO" or "Ed", which can be first names. */
const SUFFIX = /^(?:[JjSs]r|II|III|IV|MD|RN|PhD|DDS|DVM|CPA|MBA|Esq)$/;

/** The parts of "Schmidt, Anna"; undefined for any other name, such as "Ann Lee, Tom's wife". */
export function readLastNameFirst(name: string): { last: string; first: string } | undefined {
  const form = /^([^,]*[^, ]) ?, ?(\p{L}(?:[\p{L}\p{M} ."“”„‘-]|['’](?!s\b))*)$/u;
  const [, last, first] = form.exec(name) ?? [];
  if (!last || !first) return;
  // "John Smith, Jr", "Ann Lee, PharmD"
  const isSuffix = SUFFIX.test(first) || /^\S*(?:\S\S\.|\p{Ll}\p{Lu})$/u.test(first);
  return isSuffix && last.includes(' ') ? undefined : { last, first };
}

/** "Anna Schmidt" for "Schmidt, Anna" */
function withLastNameLast(name: string): string {
  const { last, first } = readLastNameFirst(name) ?? {};
  return last ? `${first} ${last}` : name;
}

/** Two people have the same name when these are equal. */
export function contactNameKey(name?: string | null): string {
  const plain = oneSpaced(name);
  // "John Smith, Jr." and "Smith, John Jr" are John Smith Jr
  const [end = '', word = ''] = /(?: ?, ?| )([^ ,]+)$/.exec(plain) ?? [];
  const rest = plain.slice(0, -end.length);
  const suffix = word.replaceAll('.', '');
  const isSuffixed = SUFFIX.test(suffix) && rest.includes(' ');
  const key = isSuffixed ? `${withLastNameLast(rest)} ${suffix}` : withLastNameLast(plain);
  return key.toLowerCase();
}

/** A phone number without separators. */
export function contactPhoneKey(phone?: string | null): string {
  return (phone ?? '').replace(/[^\d+]/g, '');
}

/** The UTC day of a person's date, for comparing; empty when the value holds none. */
export function contactDateKey(value: unknown): DateKey {
  if (typeof value === 'string' && /^\d{4}-\d\d-\d\d(T[\d:.]+Z)?$/.test(value)) {
    return value.slice(0, 10);
  }
  const instant = toMillis(value);
  return instant === null ? '' : dateKey(instant);
}

/**
 * The keys that identify a person's occasion when looking for duplicates. Empty keys never match,
 * and neither do two occasions of one person.
 */
export type SamenessKeys = Record<
  'name' | 'email' | 'phone' | 'occasion' | 'day' | 'monthDay',
  string
>;

export type Comparable = {
  name?: string | null;
  email?: string | null;
  phone?: string | null;
  eventDate?: unknown;
  /** A birthday if missing. */
  eventType?: string;
};

export function samenessKeys(person: Comparable): SamenessKeys {
  const { name, email, phone, eventDate, eventType = 'Birthday' } = person;
  const day = contactDateKey(eventDate);
  return {
    name: contactNameKey(name),
    email: normalizeContactEmail(email),
    phone: contactPhoneKey(phone),
    occasion: occasionId(eventType),
    day,
    monthDay: day.slice(5),
  };
}

export type Identity = 'name' | 'email' | 'phone';

/**
 * Indexes people by date and occasion plus each identifying key, so that a lookup finds whoever
 * shares all three.
 * `day` includes the year, `monthDay` doesn't.
 */
export function indexPeople<Person extends Comparable>(
  people: Iterable<Person>,
  date: 'day' | 'monthDay',
  identities: Identity[] = ['name', 'email', 'phone'],
) {
  const byKey = new Map<string, Person[]>();
  const keysOf = (person: Comparable) => {
    const keys = samenessKeys(person);
    const known = keys[date] ? identities.filter((identity) => keys[identity]) : [];
    return known.map((identity) => [keys[date], keys.occasion, identity, keys[identity]].join(' '));
  };
  for (const person of people) {
    for (const key of keysOf(person)) {
      const sharers = byKey.get(key);
      if (sharers) sharers.push(person);
      else byKey.set(key, [person]);
    }
  }
  return {
    /** Finds a duplicate of the person among those that `counts` accepts. */
    find(person: Comparable, counts: (found: Person) => boolean = () => true): Person | undefined {
      return keysOf(person)
        .flatMap((key) => byKey.get(key) ?? [])
        .find(counts);
    },
  };
}
