/** A piece of a line of guide markup. */
export type Inline = string | { bold: string } | { label: string; to: string };
export type GuideBlock = { kind: 'paragraph' | 'bullets' | 'steps'; lines: string[] };

const bullet = /^- /;
const step = /^\d+\.\s+/;
/** Bold text between double asterisks, or a link to a page of this site. They don't nest. */
const token = /(\*\*[^*]+\*\*|\[[^\]]+\]\(\/[^)\s]*\))/;

/**
 * Parses guide markup: blocks between blank lines, lists of lines that begin with
 * "- " or "1. ", **bold** words and [links](/path) inside the site.
 */
export function readGuideMarkup(text: string): GuideBlock[] {
  return text.split('\n\n').flatMap((block): GuideBlock[] => {
    const lines = block.split('\n').flatMap((line) => line.trim() || []);
    const list = (kind: GuideBlock['kind'], mark: RegExp) => [
      { kind, lines: lines.map((line) => line.replace(mark, '')) },
    ];
    if (!lines.length) return [];
    if (lines.every((line) => bullet.test(line))) return list('bullets', bullet);
    if (lines.every((line) => step.test(line))) return list('steps', step);
    return [{ kind: 'paragraph', lines: [lines.join(' ')] }];
  });
}

export function readInline(text: string): Inline[] {
  return text.split(token).flatMap((piece): Inline[] => {
    const link = /^\[(.+)\]\((\/.*)\)$/.exec(piece);
    if (link?.[1] && link[2] && token.test(piece)) return [{ label: link[1], to: link[2] }];
    if (token.test(piece)) return [{ bold: piece.slice(2, -2) }];
    return piece ? [piece] : [];
  });
}
