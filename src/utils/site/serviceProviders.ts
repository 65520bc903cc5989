/** The outside service that writes AI drafts, as users are told about it. */
export const AI_SERVICE = { name: 'DeepSeek', country: 'China' };
