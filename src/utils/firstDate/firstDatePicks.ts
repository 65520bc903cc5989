/** Someone whose date a visitor may save first. */
export type FirstDatePick = {
  key: string;
  label: string;
  relationship: string;
  /** What the form calls them until the visitor types a name. */
  name: string;
  placeholder: string;
  pronoun: 'her' | 'his' | 'their';
  /** Says whose date it is where there is no name. */
  whose?: string;
  /** An anniversary with this person is the visitor's own. */
  ownAnniversary?: boolean;
};

const someone = pick('someone', 'Someone else', 'their', {
  relationship: '',
  placeholder: 'e.g. Taylor',
});

/** The picks that are offered as chips. */
export const MAIN_FIRST_DATE_PICKS: readonly FirstDatePick[] = [
  pick('mom', 'Mom', 'her', { name: 'Mom', placeholder: 'Mom, or her name' }),
  pick('dad', 'Dad', 'his', { name: 'Dad', placeholder: 'Dad, or his name' }),
  pick('partner', 'Partner', 'their', { ownAnniversary: true }),
  pick('best-friend', 'Best friend', 'their'),
  someone,
];

/** The picks that only a link can select. */
const morePicks: readonly FirstDatePick[] = [
  pick('sister', 'Sister', 'her', named("Your sister's first name", "your sister's")),
  pick('brother', 'Brother', 'his', named("Your brother's first name", "your brother's")),
  pick('grandma', 'Grandma', 'her', { name: 'Grandma', placeholder: 'Grandma, or her name' }),
  pick('grandpa', 'Grandpa', 'his', { name: 'Grandpa', placeholder: 'Grandpa, or his name' }),
  pick('wife', 'Wife', 'her', { ...named('Her first name', "your wife's"), ownAnniversary: true }),
  pick('husband', 'Husband', 'his', {
    ...named('His first name', "your husband's"),
    ownAnniversary: true,
  }),
  pick('boss', 'Boss', 'their', named("Your boss's first name", "your boss's")),
];

function pick(
  key: string,
  label: string,
  pronoun: FirstDatePick['pronoun'],
  more: Partial<FirstDatePick> = {},
): FirstDatePick {
  return {
    key,
    label,
    pronoun,
    relationship: label,
    name: '',
    placeholder: 'Their first name',
    ...more,
  };
}

function named(placeholder: string, whose: string) {
  return { placeholder, whose };
}

const aliases: Record<string, string> = {
  mother: 'mom',
  mum: 'mom',
  father: 'dad',
  bestfriend: 'best-friend',
  friend: 'best-friend',
  'someone-else': 'someone',
  other: 'someone',
  spouse: 'partner',
  girlfriend: 'partner',
  boyfriend: 'partner',
  grandmother: 'grandma',
  granny: 'grandma',
  nana: 'grandma',
  grandfather: 'grandpa',
  grandad: 'grandpa',
  granddad: 'grandpa',
};

export const FIRST_DATE_OCCASIONS = {
  birthday: { key: 'birthday', eventType: 'Birthday', word: 'birthday' },
  anniversary: { key: 'anniversary', eventType: 'Anniversary', word: 'anniversary' },
} as const;

const { birthday, anniversary } = FIRST_DATE_OCCASIONS;

export type FirstDateOccasion = typeof birthday | typeof anniversary;

/** Finds the occasion by its stored name. */
export const firstDateOccasion = (eventType?: string): FirstDateOccasion | undefined =>
  [birthday, anniversary].find((occasion) => occasion.eventType === eventType);

/** Ignores case and surrounding spaces; an unknown key means a birthday. */
export const occasionByKey = (key: string): FirstDateOccasion =>
  key.trim().toLowerCase() === anniversary.key ? anniversary : birthday;

/** Finds a pick by its key, or by another word for the same person. */
export function findFirstDatePick(value?: string | null): FirstDatePick | undefined {
  const key = (value ?? '')
    .trim()
    .toLowerCase()
    .replace(/[\s_]+/g, '-');
  const name = Object.hasOwn(aliases, key) ? aliases[key] : key;
  return [...MAIN_FIRST_DATE_PICKS, ...morePicks].find((pick) => pick.key === name);
}

/** Reads a link like /home?add=birthday&who=mom, which opens the form for a first date. */
export function parseFirstDateLink(query: string) {
  const params = new URLSearchParams(query);
  const add = params.get('add');
  if (add === null) return;
  return { occasion: occasionByKey(add), pick: findFirstDatePick(params.get('who')) };
}

/** The initial values of the form. */
export type FirstDatePreset = ReturnType<typeof firstDatePreset>;

/** Without a pick the form asks for someone, and `from` tells whether a link led to it. */
export function firstDatePreset(
  pick: FirstDatePick | undefined,
  occasion: FirstDateOccasion = birthday,
  from: 'link' | 'open' = 'link',
) {
  const { name, placeholder, relationship, pronoun, whose, ownAnniversary } = pick ?? someone;
  return {
    key: `${pick?.key ?? from}:${occasion.key}`,
    name,
    placeholder,
    relationship,
    eventType: occasion.eventType,
    pronoun: ownAnniversary && occasion === anniversary ? 'your' : pronoun,
    whose: whose ?? 'their',
  };
}

/** Describes the goal of a first-date link in words; empty for other paths. */
export function firstDateTargetPhrase(path: string): string {
  const url = path.startsWith('/') ? new URL(path, 'http://tivalune.invalid') : undefined;
  if (url?.pathname.replace(/\/+$/, '') !== '/home') return '';
  const link = parseFirstDateLink(url.search);
  if (!link) return '';
  const { occasion, pick } = link;
  if (pick?.ownAnniversary && occasion === anniversary) return 'save your anniversary';
  const whose = pick?.name ? `${pick.name}'s` : (pick?.whose ?? 'their');
  return `save ${whose} ${occasion.word}`;
}
