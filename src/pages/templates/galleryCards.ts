/*
 * Builds the template gallery once, when the module loads, and searches it in memory. Each listed
 * slug is looked up in the summaries, turned into a card with its link, count and search text, and
 * dropped if an earlier card already leads to the same page. Searches then filter these ready
 * groups and never rebuild or change them.
 */
import { counted } from '#rules/textForms.ts';
import { CONSOLIDATED_PAGES } from '../../components/head/canonical.ts';
import counts from '../../content/templates/exampleCounts.json';
import {
  FULLER_PAGE_TITLES,
  TEMPLATE_GALLERY_GROUPS,
} from '../../content/templates/galleryGroups.ts';
import type { TemplateSummary } from '../../content/templates/template.ts';
import { templateSummaries } from '../../content/templates/templateSummaries.ts';
import { pageCountOf } from '../../utils/site/pageCounts.ts';

/**
 * Must stay above `groups`, whose building reads this map while the module loads.
 */
const exampleCounts = new Map<string, number>(Object.entries(counts));

export type TemplateCard = ReturnType<typeof cardOf>;

/** The card of a merged template leads to the fuller page, with that page's title and count. */
function cardOf(slug: string, { heading, metaDescription, keywords }: TemplateSummary) {
  const path = `/templates/${slug}`;
  const to = CONSOLIDATED_PAGES[path] ?? path;
  const title = FULLER_PAGE_TITLES[to] ?? heading;
  const messages = pageCountOf(to);
  // Counts are keyed by the template's own path, not by the page it was merged into; a missing one
  // becomes 0.
  const examples = exampleCounts.get(path) ?? 0;
  return {
    to,
    title,
    text: metaDescription,
    count: to === path ? counted(examples, 'example') : messages && `${messages} messages`,
    searched: [slug, to, title, heading, keywords, metaDescription].join('\n').toLowerCase(),
  };
}

function buildTemplateGalleryGroups() {
  // One set serves all groups, so a target stays only in the first group that lists it. `add`
  // returns the set, which is truthy, so a new card passes the filter.
  const targets = new Set<string>();
  const isFirstToTarget = ({ to }: TemplateCard) => !targets.has(to) && targets.add(to);
  return TEMPLATE_GALLERY_GROUPS.map(({ slugs, ...group }) => {
    const cards = slugs.flatMap((slug) => {
      const summary = templateSummaries.get(slug);
      return summary ? [cardOf(slug, summary)] : [];
    });
    return { ...group, cards: cards.filter(isFirstToTarget) };
  });
}

const groups = buildTemplateGalleryGroups();

export const TEMPLATE_GALLERY_CARDS = groups.flatMap(({ cards }) => cards);

/** The groups with their matching cards. Spaces in the search text count, unless it is blank. */
export function searchGallery(search: string) {
  // Blank text becomes an empty string, which every card's text includes, so all cards match.
  const wanted = search.trim() && search.toLowerCase();
  return groups
    .map((group) => ({
      ...group,
      cards: group.cards.filter(({ searched }) => searched.includes(wanted)),
    }))
    .filter(({ cards }) => cards.length > 0);
}
