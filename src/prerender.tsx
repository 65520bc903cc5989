import { createElement } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { prerender } from 'react-dom/static';
import { StaticRouter } from 'react-router';
import { HeadCollector } from './components/head/documentHead.ts';
import { JsonLd } from './components/head/JsonLd.tsx';
import { organizationDetails, PRODUCT_DESCRIPTION } from './components/head/schemas.ts';
import { type HeadTag, headTags } from './components/head/tags.ts';
import { settings } from './config/settings.ts';
import { PublicLayout } from './shell/layout/PublicLayout.tsx';
import { pages } from './shell/routes.ts';

/** The pages that are made into files; the others need something from their address or the cloud. */
export const paths = Object.keys(pages).filter(
  (path) => !path.includes(':') && !pages[path]?.idleCloud,
);

/** Tags of every page: who is behind the site. */
export const siteHead = renderToStaticMarkup(
  <>
    {settings.slackAppId && <meta name="slack-app-id" content={settings.slackAppId} />}
    <JsonLd schema={organizationDetails()} />
  </>,
);

/** The head of a page that is drawn in the browser only. */
export const shellHead = headMarkup(
  headTags({ title: 'Tivalune', description: PRODUCT_DESCRIPTION, path: '/' }),
);

/** A public page's head and text, as a visitor without a session sees it. */
export async function renderPage(path: string) {
  const head: { tags: HeadTag[] } = { tags: [] };
  const failures: unknown[] = [];
  const { prelude } = await prerender(
    <HeadCollector value={head}>
      <StaticRouter location={path}>
        <PublicLayout />
      </StaticRouter>
    </HeadCollector>,
    {
      progressiveChunkSize: Number.POSITIVE_INFINITY,
      onError: (error) => void failures.push(error),
    },
  );
  const markup = await new Response(prelude).text();
  if (failures.length > 0) throw new Error(`${path} could not be drawn`, { cause: failures[0] });
  return { head: headMarkup(head.tags), markup, address: listedAddress(path, head.tags) };
}

/** Where search engines find the page, unless they shall look elsewhere for its content. */
function listedAddress(path: string, tags: HeadTag[]): string | undefined {
  const address = settings.siteOrigin + path;
  const isOwn = tags.some(({ attributes }) => attributes.href === address);
  const isHidden = tags.some(({ attributes }) => attributes.content?.startsWith('noindex'));
  return isOwn && !isHidden ? address : undefined;
}

/** The mark lets the app put the next page's tags in their place. */
function headMarkup(tags: HeadTag[]): string {
  return tags
    .map(({ element, attributes, text }) => {
      const content = element === 'script' ? { dangerouslySetInnerHTML: { __html: text } } : {};
      const children = element === 'title' ? text : undefined;
      return renderToStaticMarkup(
        createElement(element, { 'data-shell': '', ...attributes, ...content }, children),
      );
    })
    .join('');
}
