import { relatedPages } from '../../../utils/site/relatedPages.ts';

/** Tags a page by keywords in the last segment of its path. */
const tagWords: [words: RegExp, tags: string[]][] = [
  [/forgot|belated|missed|never-forget|remember/, ['remember']],
  [/birthday|age|party/, ['birthday']],
  [/anniversary|love|wedding|valentine|engagement|girlfriend|boyfriend|wife|husband/, ['love']],
  [/retire|boss|coworker|farewell|promotion|interview|meeting|work/, ['work']],
  [/condolence|sympathy|loss|dies|get-well|sorry|apology|thinking-of-you|miss-you/, ['life']],
  [
    /christmas|new-year|holiday|easter|halloween|thanksgiving|mothers-day|fathers-day|diwali|ramadan|passover|hanukkah|veterans/,
    ['seasonal'],
  ],
  [
    /baby|graduation|congratulations|good-luck|housewarming|thank-you|welcome|encouragement/,
    ['general', 'life'],
  ],
  [/reminder|tracker|dates|calendar/, ['tools', 'remember']],
];

export function tagsForPath(path: string): string[] {
  const name = path.slice(path.lastIndexOf('/') + 1);
  const tags = new Set(tagWords.flatMap(([words, tags]) => (words.test(name) ? tags : [])));
  if (/^\/(templates|blog)\//.test(path)) tags.add('messages');
  return tags.size ? [...tags] : ['general'];
}

/** A stable tie-breaker, so that equally good matches vary from page to page. */
function pairHash(path: string, candidate: string): number {
  let hash = 0;
  for (const character of `${path}>${candidate}`) {
    hash = (Math.imul(hash, 31) + character.charCodeAt(0)) | 0;
  }
  return hash;
}

/** Pages for people who grieve or are ill, or who write to them. */
const sadPages = /condolence|sympathy|for-your-loss|someone-dies|get-well|thinking-of-you|miss-you/;

/** What such a page can recommend without hurting anyone. */
const quietPages = [
  '/condolence-messages',
  '/get-well-messages',
  '/thinking-of-you-messages',
  '/apology-messages',
  '/friendship-messages',
  '/blog/thank-you-messages-for-every-occasion',
  '/messages',
  '/what-to-write',
  '/greeting-generator',
];

/** The eight pages that have most in common with the one at `pathname`. */
export function pagesRelatedTo(pathname: string) {
  const path = pathname.replace(/\/$/, '');
  const own = relatedPages.find(([to]) => to === path)?.[2].split(' ') ?? tagsForPath(path);
  const score = (tags: string) =>
    tags
      .split(' ')
      .filter((tag) => own.includes(tag))
      .reduce((sum, tag) => sum + (tag === 'remember' ? 2 : 1), 0);
  return relatedPages
    .filter(([to]) => to !== path && (!sadPages.test(path) || quietPages.includes(to)))
    .map(([to, label, tags]) => ({
      to,
      label,
      score: score(tags),
      hash: pairHash(path, to),
    }))
    .sort((a, b) => b.score - a.score || a.hash - b.hash)
    .slice(0, 8);
}
