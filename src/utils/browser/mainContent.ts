/** The id of every page's main landmark: where skip links lead and focus goes when it has no other place. */
export const MAIN_CONTENT_ID = 'main-content';
