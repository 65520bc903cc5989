/** The fields of a person that coverage depends on; `eventType` and `name` are logged. */
type Profile = {
  name?: string;
  eventType?: string;
  email?: string;
  phone?: string;
  tags?: string[];
  reminderDays?: number[];
};

type Source = 'create_contact' | 'update_contact' | 'restore_contact';

/** `before` is missing for somebody who was not on the list. */
export type PersonChange = { before?: Profile; after: Profile; source: Source };

export type Entry = { type: string; [field: string]: unknown };

const has = {
  email: ({ email }: Profile) => Boolean(email?.trim()),
  phone: ({ phone }: Profile) => Boolean(phone?.trim()),
  tag: ({ tags }: Profile) => Boolean(tags?.length),
  profile: (person: Profile) =>
    has.email(person) && has.phone(person) && has.tag(person) && Boolean(person.reminderDays),
};

type Facts = {
  /** Whether the person has the detail now, and whether they were on the list without it. */
  has: boolean;
  lacked: boolean;
  // Functions, so that most changes don't walk the whole list.
  othersHave(): boolean;
  /** How many people lack it now. */
  missing(): number;
};

const restored = (facts: Facts) => facts.has && !facts.othersHave();
const fixed = (facts: Facts) => facts.has && facts.lacked;
const complete = (facts: Facts) => fixed(facts) && facts.missing() === 0;
const nudge = (facts: Facts) => !facts.has && !facts.lacked;

type Row = [
  of: keyof typeof has,
  when: (facts: Facts) => boolean,
  type: string,
  fields: (
    facts: Facts,
    person: { contactName: string | null; eventType: string; source: Source },
  ) => object,
];

const person: Row[3] = (_, { contactName, eventType }) => ({ contactName, eventType });

/** The changes in a list's completeness that are logged for follow-up e-mails. */
const table: Row[] = [
  ['email', restored, 'reengagement_email_coverage_restored', person],
  [
    'email',
    fixed,
    'reengagement_missing_email_contact_fixed',
    ({ missing }, { contactName }) => ({
      contactName,
      fixedCount: 1,
      remainingMissingEmailCount: missing(),
    }),
  ],
  [
    'email',
    complete,
    'reengagement_email_coverage_complete',
    (_, { contactName }) => ({ contactName, clearedMissingEmailCount: 1 }),
  ],
  [
    'email',
    nudge,
    'retention_missing_email_nudge_candidate',
    ({ missing }, { source }) => ({ source, missingEmailCount: missing() }),
  ],
  ['phone', restored, 'reengagement_phone_coverage_restored', person],
  [
    'phone',
    fixed,
    'reengagement_missing_phone_contact_fixed',
    ({ missing }, { contactName }) => ({
      contactName,
      fixedCount: 1,
      remainingMissingPhoneCount: missing(),
    }),
  ],
  [
    'tag',
    nudge,
    'retention_missing_tag_nudge_candidate',
    ({ missing }, { source }) => ({ source, missingTagCount: missing() }),
  ],
  [
    'profile',
    fixed,
    'reengagement_contact_profile_coverage_improved',
    ({ missing }, { contactName, source }) => ({
      source,
      contactName,
      fixedCount: 1,
      remainingIncompleteProfileCount: missing(),
    }),
  ],
];

/** The log entries for a change to one person; `others` are the remaining active people. */
export function coverageEntries(
  others: Profile[],
  { before, after, source }: PersonChange,
): Entry[] {
  const { name, eventType = 'Birthday' } = after;
  return table.flatMap(([of, when, type, fields]) => {
    if (when === nudge && source === 'create_contact') return [];
    const facts = {
      has: has[of](after),
      lacked: before !== undefined && !has[of](before),
      othersHave: () => others.some(has[of]),
      missing: () => [...others, after].filter((person) => !has[of](person)).length,
    };
    if (!when(facts)) return [];
    return [{ type, ...fields(facts, { contactName: name || null, eventType, source }) }];
  });
}
