import { pageDateForms } from '../../utils/site/pageDateForms.ts';
import { citedPageTags, findCitedPage, normalizePagePath } from './cited.ts';
import { PublicFirstDateForm } from './PublicFirstDateForm.tsx';

export const findPageDateForm = (path: string) =>
  pageDateForms.find((form) => form.path === normalizePagePath(path));

/** Lets visitors of some content pages type a first date right there; other pages get nothing. */
export function PageFirstDateForm({ path }: { path: string }) {
  const form = findPageDateForm(path);
  if (!form) return null;
  const cited = findCitedPage(path);
  return (
    <PublicFirstDateForm
      surface={form.surface}
      tags={cited ? citedPageTags(cited, 'form') : { utm_source: form.surface }}
      title={form.title ?? cited?.heading}
      titleAs="p"
      intro={form.intro ?? cited?.body}
      countWhenVisible
      className="sky-dusk rounded-card p-6 sm:p-10"
    />
  );
}
