import type { ComponentProps } from 'react';
import { useLocation } from 'react-router';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { citedPageTags, findCitedPage, findPageDateForm } from './cited.ts';
import { PublicFirstDateForm } from './PublicFirstDateForm.tsx';

/** The card look, also for pages that render `PublicFirstDateForm` themselves. */
export const FIRST_DATE_CARD_CLASS =
  'paper mx-auto max-w-3xl rounded-card border border-line p-6 shadow-letter sm:p-8';

const looks = { box: 'sky-dusk rounded-card p-6 sm:p-10', card: FIRST_DATE_CARD_CLASS };

type Props = { path: string; look?: keyof typeof looks } & Partial<
  ComponentProps<typeof PublicFirstDateForm>
>;

/** The first-date form of a path listed in `pageDateForms`; further props override its row. */
export function PageFirstDateForm({ path, look = 'box', className = '', ...overrides }: Props) {
  const form = findPageDateForm(path);
  if (!form) return null;
  const cited = findCitedPage(path);
  return (
    <PublicFirstDateForm
      key={`${overrides.defaultName} ${overrides.defaultOccasion}`}
      surface={form.surface}
      tags={cited ? citedPageTags(cited, 'form') : { utm_source: form.surface }}
      title={form.title ?? cited?.heading}
      titleAs="p"
      intro={form.intro ?? cited?.body}
      countWhenVisible
      className={`${looks[look]} ${className}`}
      {...overrides}
    />
  );
}

/** The form as a block of a message page, for visitors without a session. */
export function FirstDateBlock() {
  const { pathname } = useLocation();
  return useSavedSession() ? null : <PageFirstDateForm path={pathname} />;
}
