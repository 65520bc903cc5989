import { examples, templates } from './libraryCounts.json';

/** The library's size as other pages quote it, which they know without loading the library. */
export const TEMPLATE_COUNT = templates;
export const MESSAGE_EXAMPLE_COUNT = examples;
