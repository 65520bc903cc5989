import { useHead } from './head/documentHead.ts';
import { type HeadProps, headTags } from './head/tags.ts';

/** Writes the page's head: title, description, canonical address, social cards, robots, schemas. */
export function SEO(props: HeadProps) {
  useHead(headTags(props));
  return null;
}
