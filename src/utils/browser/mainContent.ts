/** The id of every page's main landmark: the target of skip links, and the fallback for focus. */
export const MAIN_CONTENT_ID = 'main-content';
