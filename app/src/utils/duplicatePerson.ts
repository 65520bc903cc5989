import {
  type Comparable,
  contactDateKey,
  type Identity,
  indexPeople,
  samenessKeys,
} from './contactKeys.ts';
import { namesFit } from './personName.ts';

/** The changes of an edit that can make a duplicate of somebody with the same name, address or number. */
const changesThatCount = {
  name: ['name', 'day', 'occasion'],
  email: ['email'],
  phone: ['phone'],
} as const;

const identities: Identity[] = ['name', 'email', 'phone'];

/** So people who already share a number can still be edited. */
function changedIdentities(before: Comparable, after: Comparable): Identity[] {
  const [was, is] = [samenessKeys(before), samenessKeys(after)];
  return identities.filter((identity) =>
    changesThatCount[identity].some((key) => was[key] !== is[key]),
  );
}

type Options = {
  /** The person as saved, if this is an edit. */
  before?: Comparable & { id: string };
  /** Whether a namesake of another year counts, too. */
  nameDate?: 'day' | 'monthDay';
};

/** Finds whoever a new or edited person can't be saved beside, and says why. */
export function findDuplicate<Saved extends Comparable & { id?: string }>(
  people: Iterable<Saved>,
  person: Comparable,
  { before, nameDate = 'day' }: Options = {},
) {
  const counting = before ? changedIdentities(before, person) : identities;
  const isOther = ({ id }: Saved) => !id || id !== before?.id;
  const names = counting.filter((identity) => identity === 'name');
  const others = counting.filter((identity) => identity !== 'name');
  // Few share the day, and a form asks with each letter typed.
  const dayOf = ({ eventDate }: Comparable) => contactDateKey(eventDate).slice(5);
  const onThatDay = [...people].filter((saved) => dayOf(saved) === dayOf(person));
  const found =
    indexPeople(onThatDay, nameDate, names).find(person, isOther) ??
    indexPeople(onThatDay, 'day', others).find(person, isOther);
  if (!found) return;
  const [theirs, own] = [samenessKeys(found), samenessKeys(person)];
  const shared = counting.filter((identity) => own[identity] && own[identity] === theirs[identity]);
  const hasSameName = shared.includes('name');
  const refusal = hasSameName
    ? 'A person with the same name, email or phone already exists on this date.'
    : addressRefusal(found.name ?? '', person.name ?? '', shared);
  return { found, hasSameName, refusal };
}

/** Two people can share an address or number, but only one of them can be saved with it. */
function addressRefusal(holder: string, name: string, shared: Identity[]): string {
  const what = shared.join(' and ').replace('phone', 'phone number');
  const exists = `${holder} already exists on this date with this ${what}.`;
  if (namesFit(holder, name)) return exists;
  return `${exists} Leave ${shared.length > 1 ? 'them' : 'it'} empty to save ${name || 'this person'}.`;
}
