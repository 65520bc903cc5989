/*
 * Defines what a view of the people can be and applies it. The tables of filters and sorts hold
 * the labels for the controls, the phrases for the summary and the functions that do the work, and
 * the types of ListView are derived from them. A new entry therefore extends the type as well. A
 * view is plain data, and the functions here read it without changing it or the lists they are
 * given.
 */
import { DAY } from '#rules/civilDate.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { lastEditTime, nextTime } from '../personFacts.ts';

/** Infinite for a date that is over. */
function daysAway(person: Contact): number {
  const next = nextTime(person);
  // Infinity fails any upper limit, so such people drop out of the upcoming filters, and it places
  // them last when sorted by date.
  return next && !next.past ? next.daysAway : Number.POSITIVE_INFINITY;
}
/**
 * A missing or unreadable time parses to NaN and becomes 0, the oldest time, so these people are
 * not recent and sort behind those with a known time.
 */
const editedAt = (person: Contact) => Date.parse(lastEditTime(person) ?? '') || 0;
/**
 * Compared with a difference of two times in milliseconds, so DAY has to be in milliseconds too.
 */
const twoWeeks = 14 * DAY;

export const lacks = {
  // An email or phone made up of spaces counts as missing.
  email: ({ email }: Contact) => !email?.trim(),
  phone: ({ phone }: Contact) => !phone?.trim(),
  tags: ({ tags }: Contact) => !tags?.length,
  /** An empty list means that reminders are turned off. */
  reminders: ({ reminderDays }: Contact) => !reminderDays,
};

type Filter = {
  value: string;
  label: string;
  /** Used in the view's summary line. */
  phrase: string;
  keeps: (person: Contact) => boolean;
};

/**
 * The first entry is what filterOf falls back to, so it must stay the one that keeps everybody.
 * The const assertion preserves the literal values for the type of ListView, while satisfies
 * checks the shape.
 */
export const filters = [
  { value: 'all', label: 'Everyone', phrase: '', keeps: () => true },
  {
    value: 'upcoming_30',
    label: 'Upcoming in 30 days',
    phrase: 'upcoming in 30 days',
    keeps: (person) => daysAway(person) <= 30,
  },
  {
    value: 'upcoming_90',
    label: 'Upcoming in 90 days',
    phrase: 'upcoming in 90 days',
    keeps: (person) => daysAway(person) <= 90,
  },
  { value: 'missing_email', label: 'Missing email', phrase: 'missing email', keeps: lacks.email },
  { value: 'missing_phone', label: 'Missing phone', phrase: 'missing phone', keeps: lacks.phone },
  { value: 'missing_tags', label: 'Missing tags', phrase: 'missing tags', keeps: lacks.tags },
  {
    value: 'missing_reminders',
    label: 'Missing reminders',
    phrase: 'missing reminders',
    keeps: lacks.reminders,
  },
  {
    value: 'needs_attention',
    label: 'Missing any details',
    phrase: 'missing any details',
    // Goes through whatever lacks contains, so a new check added there also counts here. Reminders
    // that are turned off are not a missing detail.
    keeps: (person) => Object.values(lacks).some((isMissing) => isMissing(person)),
  },
  {
    value: 'recently_updated',
    label: 'Updated in last 14 days',
    phrase: 'updated in the last 14 days',
    keeps: (person) => Date.now() - editedAt(person) <= twoWeeks,
  },
] as const satisfies Filter[];

type Sort = {
  value: string;
  label: string;
  phrase: string;
  /** Sort key, ascending; without it the default order is kept. */
  by?: (person: Contact) => number | string;
};

export const sorts = [
  { value: 'recent', label: 'Sort: Recently added', phrase: '' },
  {
    value: 'upcoming',
    label: 'Sort: Upcoming soonest',
    phrase: 'sorted by upcoming date',
    by: daysAway,
  },
  {
    value: 'name',
    label: 'Sort: Name A-Z',
    phrase: 'sorted by name',
    by: ({ name }) => name,
  },
  {
    value: 'recently_updated',
    label: 'Sort: Recently updated',
    phrase: 'sorted by last update',
    // Negated because keys sort in ascending order and the newest should come first.
    by: (person) => -editedAt(person),
  },
] as const satisfies Sort[];

export type ListView = {
  search: string;
  filter: (typeof filters)[number]['value'];
  /** Empty for all tags. */
  tag: string;
  sort: (typeof sorts)[number]['value'];
};

export const everyone: ListView = { search: '', filter: 'all', tag: '', sort: 'recent' };

const filterOf = (view: ListView): Filter =>
  filters.find(({ value }) => value === view.filter) ?? filters[0];
/**
 * The wider return type matters: the first entry has no by, and Sort lets the caller ask for it on
 * any entry.
 */
const sortOf = (view: Pick<ListView, 'sort'>): Sort =>
  sorts.find(({ value }) => value === view.sort) ?? sorts[0];

const alphabet = new Intl.Collator();

/** Sorts the list. The default order is pinned people first, then most recently changed. */
export function sortPeople(people: Contact[], sort: ListView['sort']): Contact[] {
  const { by } = sortOf({ sort });
  // Hands back the same array and not a copy, so callers must not sort or change the result in
  // place.
  if (!by) return people;
  // Computes each key once instead of in every comparison, and the new array leaves the given one
  // untouched. Two people without a coming date give Infinity minus Infinity, which is NaN; the
  // fallback to 0 treats them as equal, and the stable sort keeps their earlier order.
  const keyed = people.map((person) => ({ person, key: by(person) }));
  keyed.sort(({ key: a }, { key: b }) =>
    typeof a === 'string' || typeof b === 'string'
      ? alphabet.compare(String(a), String(b))
      : a - b || 0,
  );
  return keyed.map(({ person }) => person);
}

export function searchFor(search: string): (person: Contact) => boolean {
  const wanted = search.trim().toLowerCase();
  // The fields are joined with spaces before the search, so a text can run across them: for Ann
  // Lee with just the tag Work, "lee work" is found. Empty fields are dropped first, and a blank
  // search finds everybody.
  return ({ name, email, phone, notes, tags = [] }) =>
    !wanted ||
    [name, email, phone, notes, ...tags].filter(Boolean).join(' ').toLowerCase().includes(wanted);
}

/** `edited` is the id of a person whose open form stays, whatever the view. */
export function filterPeople(people: Contact[], view: ListView, edited?: string): Contact[] {
  const isFound = searchFor(view.search);
  const { keeps } = filterOf(view);
  // The edited person passes without any test. Everyone else must meet the search, the filter and
  // the tag together, and the tag must match exactly.
  return people.filter(
    (person) =>
      person.id === edited ||
      (isFound(person) && keeps(person) && (!view.tag || person.tags?.includes(view.tag))),
  );
}

/** Describes the active filters, except the search, which is visible anyway. */
export function viewSummary(view: ListView): string {
  // Parts without a phrase drop out, so the default view gives an empty text. The 30 days filter
  // with the tag Work, sorted by name, gives "upcoming in 30 days, tag Work, sorted by name".
  const tag = view.tag && `tag ${view.tag}`;
  return [filterOf(view).phrase, tag, sortOf(view).phrase].filter(Boolean).join(', ');
}

/** Shortcuts to the most common views. */
export const quickViews: { label: string; view: Partial<ListView> }[] = [
  { label: 'Everyone', view: {} },
  { label: 'Next 30 days', view: { filter: 'upcoming_30' } },
  { label: 'Family', view: { tag: 'Family' } },
  { label: 'Friends', view: { tag: 'Friends' } },
  { label: 'Work', view: { tag: 'Work' } },
  { label: 'Missing email', view: { filter: 'missing_email' } },
];
