import { isRecord } from '#rules/untrusted.ts';
import { stored } from '../browser/storage.ts';

const tagNames = ['utm_source', 'utm_medium', 'utm_campaign', 'utm_content', 'utm_term'];

/** The campaign tags that have a value; undefined if none has. */
export function campaignOf(read: (tag: string) => unknown): Record<string, string> | undefined {
  const tags = tagNames.flatMap((tag) => {
    const value = read(tag);
    return typeof value === 'string' && value ? [[tag, value]] : [];
  });
  return tags.length ? Object.fromEntries(tags) : undefined;
}

export function campaignInUrl(search = location.search) {
  const query = new URLSearchParams(search);
  return campaignOf((tag) => query.get(tag));
}

/** The tags of this tab's last campaign visit, until it leads to a sign-up. */
export const lastCampaign = stored('utm_last_params', 'session', {
  read: (found) => (isRecord(found) ? campaignOf((tag) => found[tag]) : undefined),
});
