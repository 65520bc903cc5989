import { useHead } from './documentHead.ts';
import { type HeadProps, headTags } from './tags.ts';

/** Writes the page's head: title, description, canonical address, social cards, robots, schemas. */
export function SEO(props: HeadProps) {
  useHead(headTags(props));
  return null;
}
