type FirstDate = { add?: 'birthday' | 'anniversary'; who?: string };

/** A page's campaign: which page, and which place on it, sent a visitor. */
export type CampaignTags = Partial<
  Record<'utm_source' | 'utm_medium' | 'utm_campaign' | 'utm_content', string>
>;

/** Opens the form for a first date; who has no account yet signs up on the way. */
export function saveDateLink({
  add = 'birthday',
  who,
  tags = {},
  signedIn,
}: FirstDate & { tags?: CampaignTags; signedIn: boolean }): string {
  const query = new URLSearchParams({ add, ...(who && { who }), ...tags });
  if (!signedIn) query.set('signup', '1');
  return `/home?${query}`;
}
