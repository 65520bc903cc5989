import { createElement, type ReactNode } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';
import { prerender } from 'react-dom/static';
import { matchPath, StaticRouter } from 'react-router';
import { HeadCollector } from './components/head/documentHead.ts';
import { JsonLd } from './components/head/JsonLd.tsx';
import { organizationDetails, PRODUCT_DESCRIPTION } from './components/head/productSchemas.ts';
import { type HeadTag, headTags } from './components/head/tags.ts';
import { settings } from './config/settings.ts';
import { DownloadPage } from './pages/info/DownloadPage.tsx';
import { LoginSkeleton } from './shell/layout/LoginSkeleton.tsx';
import { PublicLayout } from './shell/layout/PublicLayout.tsx';
import { pages } from './shell/routes.ts';
import { loginHeads } from './utils/account/login/loginForms.ts';

/** The paths to prerender: all but those that need the backend or an unlisted parameter. */
export async function listPaths(): Promise<string[]> {
  const lists = Object.entries(pages).map(
    ([path, row]) => row.paths?.() ?? (path.includes(':') || row.idleCloud ? [] : [path]),
  );
  return (await Promise.all(lists)).flat();
}

/** Head tags that every page has. */
export const siteHead = renderToStaticMarkup(
  <>
    {settings.slackAppId && <meta name="slack-app-id" content={settings.slackAppId} />}
    <JsonLd schema={organizationDetails()} />
  </>,
);

/** The head of a page that is rendered in the browser only. */
export const shellHead = headMarkup(
  headTags({ title: 'Tivalune', description: PRODUCT_DESCRIPTION, path: '/' }),
);

/** A public page's head and markup, as a visitor without a session sees it. */
export async function renderPage(path: string) {
  // React loads a route's module once, but every path of the row needs its preload links.
  const row =
    pages[path] ?? Object.entries(pages).find(([pattern]) => matchPath(pattern, path))?.[1];
  await row?.page?.();
  return render(path, <PublicLayout />);
}

/** The Mac app's page, which has no scripts. */
export const renderDownload = () => render('/download/', <DownloadPage />);

async function render(path: string, page: ReactNode) {
  const head: { tags: HeadTag[] } = { tags: [] };
  const failures: unknown[] = [];
  const { prelude } = await prerender(
    <HeadCollector value={head}>
      <StaticRouter location={path}>{page}</StaticRouter>
    </HeadCollector>,
    {
      progressiveChunkSize: Number.POSITIVE_INFINITY,
      onError: (error) => void failures.push(error),
    },
  );
  // Submitted before the app has started, a plain form would reload the page and lose its input.
  const markup = (await new Response(prelude).text()).replaceAll('<form', '<form method="dialog"');
  if (failures.length > 0) throw new Error(`${path} could not be rendered`, { cause: failures[0] });
  return { head: headMarkup(head.tags), markup, url: sitemapUrl(path, head.tags) };
}

/** The log-in form's skeleton. It hides itself if the query asks for one of the other forms. */
export function renderLogin() {
  const hide = `if (/[?&](tab=signup|forgot=1)/.test(location.search)) document.currentScript.parentElement.hidden = true`;
  const skeleton = renderToStaticMarkup(
    <StaticRouter location="/login">
      <LoginSkeleton />
    </StaticRouter>,
  );
  return {
    head: headMarkup(headTags({ ...loginHeads.login, path: '/login', noIndex: true })),
    markup: `<script>${hide}</script>${skeleton}`,
  };
}

/** The page's URL for the sitemap; none if it is noindex or its canonical URL is another. */
function sitemapUrl(path: string, tags: HeadTag[]): string | undefined {
  const url = settings.siteOrigin + path;
  const isOwn = tags.some(({ attributes }) => attributes.href === url);
  const isHidden = tags.some(({ attributes }) => attributes.content?.startsWith('noindex'));
  return isOwn && !isHidden ? url : undefined;
}

/** `data-shell` marks the tags that the app replaces when it navigates. */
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
