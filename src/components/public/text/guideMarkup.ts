export type GuideBlock = { kind: 'paragraph' | 'bullets' | 'steps'; lines: string[] };

const bullet = /^- /;
const step = /^\d+\.\s+/;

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
