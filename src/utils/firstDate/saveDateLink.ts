import { findFirstDatePick, occasionByKey } from './firstDatePicks.ts';

type FirstDate = { add?: string; who?: string };

const campaignKeys = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_content'] as const;

/** A page's campaign: which page, and which place on it, sent a visitor. */
export type CampaignTags = Partial<Record<(typeof campaignKeys)[number], string>>;

/** Trims the tags, drops blank ones and puts them in their fixed order. */
function normalizeTags(tags: CampaignTags): CampaignTags {
  return Object.fromEntries(
    campaignKeys.flatMap((key) => {
      const value = tags[key]?.trim();
      return value ? [[key, value]] : [];
    }),
  );
}

/** The campaign tags in a URL's query. */
export function campaignTagsOf(query: string): CampaignTags {
  const params = new URLSearchParams(query);
  return normalizeTags(Object.fromEntries(campaignKeys.map((key) => [key, params.get(key) ?? ''])));
}

/** Marks a link whose visitors have no account yet: they go on to the sign-up form. */
export const SIGNUP_FIRST_PARAM = 'signup';

/** A link to the form for a first date; visitors without an account sign up on the way. */
export function saveDateLink({
  add = 'birthday',
  who,
  tags = {},
  signedIn,
}: FirstDate & { tags?: CampaignTags; signedIn: boolean }): string {
  const pick = findFirstDatePick(who);
  const query = new URLSearchParams({
    add: occasionByKey(add).key,
    ...(pick && { who: pick.key }),
    ...normalizeTags(tags),
  });
  if (!signedIn) query.set(SIGNUP_FIRST_PARAM, '1');
  return `/home?${query}`;
}

/** The `navigate` arguments to log in or sign up, then return to a link. */
export function signupReturnLink({
  link,
  signup,
  tags = {},
}: {
  link: string;
  signup: boolean;
  tags?: CampaignTags;
}) {
  const query = new URLSearchParams({
    ...(signup && { tab: 'signup' }),
    ...normalizeTags(tags),
    returnTo: link,
  });
  const [pathname = '', search] = link.split('?');
  const from = { pathname, search: search ? `?${search}` : '' };
  return [`/login?${query}`, { state: { from } }] as const;
}

/** The occasion that a page is about, by its slug. */
export const occasionFromSlug = (slug: string) =>
  /anniversar|engagement|wedding/i.test(slug) ? 'anniversary' : 'birthday';

/** The person a page is about: "birthday-wishes-for-mom" is for "mom". */
export function pickFromSlug(slug: string): string {
  const [, words = '', first] = /-for-(([a-z]+)(?:-[a-z]+)?)$/.exec(slug.toLowerCase()) ?? [];
  return (findFirstDatePick(words) ?? findFirstDatePick(first))?.key ?? '';
}
