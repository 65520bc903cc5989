import { bySlug, lazyRecords } from '../../utils/site/lazyRecords.ts';
import type { ComparisonDetail, ComparisonSummary } from './comparison.ts';
import { COMPETITOR_GROUPS, COMPETITORS } from './competitorFacts.ts';

// The query makes these separate modules, from which the bundler drops the details.
const summaries = bySlug(
  import.meta.glob<ComparisonSummary>('./details/*.ts', {
    import: 'summary',
    query: '?summary',
    eager: true,
  }),
);

export const loadComparison = lazyRecords(
  import.meta.glob<{ default: ComparisonDetail }>('./details/*.ts'),
);

/** Each service's facts with its summary, in table order. */
export const COMPARISON_SUMMARIES = [...COMPETITOR_GROUPS.apps, ...COMPETITOR_GROUPS.email].flatMap(
  (slug) => {
    const summary = summaries.get(slug);
    return summary ? [{ slug, ...COMPETITORS[slug], ...summary }] : [];
  },
);

export type Comparison = (typeof COMPARISON_SUMMARIES)[number];
