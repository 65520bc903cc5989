import { useHead } from './documentHead.ts';
import { type HeadProps, headTags } from './tags.ts';

/** Sets the page's head: title, description, canonical URL, social cards, robots, schemas. */
export function SEO(props: HeadProps) {
  useHead(headTags(props));
  return null;
}
