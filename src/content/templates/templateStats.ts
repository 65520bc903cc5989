/** The library's size as other pages quote it. Fixed, so that they needn't load the library. */
export const TEMPLATE_COUNT = 72;
export const MESSAGE_EXAMPLE_COUNT = 2256;
