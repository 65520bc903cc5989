/** `crypto.randomUUID` exists only in secure contexts. */
export const randomId = (): string =>
  crypto.randomUUID?.() ?? Date.now().toString(36) + Math.random().toString(36).slice(2, 10);
