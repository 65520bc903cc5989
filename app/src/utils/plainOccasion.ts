/** Normalizes an occasion for comparing: old documents, imports and users spell it differently. */
export function plainOccasion(text: unknown): string {
  return String(text ?? '')
    .toLowerCase()
    .replace(/[\s_-]+/g, '');
}
