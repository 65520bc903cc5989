import { schemaText } from './tags.ts';

/** Structured data in the page body; use `SEO` for the head. */
export function JsonLd({ schema }: { schema: object }) {
  return (
    <script
      type="application/ld+json"
      // biome-ignore lint/security/noDangerouslySetInnerHtml: the JSON has "<" escaped
      dangerouslySetInnerHTML={{ __html: schemaText(schema) }}
    />
  );
}
