import { bySlug } from '../../utils/site/lazyRecords.ts';
import type { TemplateSummary } from './template.ts';

// The query makes these separate modules, from which the bundler drops the records.
export const templateSummaries = bySlug(
  import.meta.glob<TemplateSummary>('./records/*/*.ts', {
    import: 'summary',
    query: '?summary',
    eager: true,
  }),
);
