import { schemaText } from './tags.ts';

/** Structured data in the page's body; `SEO` takes what belongs into the head. */
export function JsonLd({ schema }: { schema: object }) {
  return (
    <script
      type="application/ld+json"
      // biome-ignore lint/security/noDangerouslySetInnerHtml: JSON in which no tag can begin
      dangerouslySetInnerHTML={{ __html: schemaText(schema) }}
    />
  );
}
