import { type ComponentProps, createContext, use } from 'react';
import { Link, useLocation } from 'react-router';
import type { OccasionKey } from '#rules/occasionOptions.ts';
import { settings } from '../../config/settings.ts';
import { isDesktopApp, isEmbeddedView, withEmbedParam } from '../../utils/browser/environment.ts';

type Props = Omit<ComponentProps<'a'>, 'href'> & {
  to: string;
  /** In the embedded view, the target opens embedded too. */
  keepEmbed?: boolean;
};

/** What a page's messages are for. Its links to the greeting generator pass the occasion on. */
export const PageOccasionContext = createContext<OccasionKey | 'retirement' | undefined>(undefined);

const otherSite = /^https?:\/\//;
/** The router has no route for these, so the browser handles them. */
const outsideRouter = /^(#|mailto:|tel:)/;
/** Nor for these, which only the website has: the Mac app opens them there. */
const staticFile = /^\/(download|files)\//;

/** A link to any target: a route, a static page or file, or another site in a new tab. */
export function SiteLink({ to, keepEmbed = false, ...link }: Props) {
  const { search } = useLocation();
  const occasion = use(PageOccasionContext);
  if (otherSite.test(to))
    return <a href={to} target="_blank" rel="noopener noreferrer" {...link} />;
  if (staticFile.test(to))
    return <a href={isDesktopApp() ? settings.siteOrigin + to : to} {...link} />;
  if (outsideRouter.test(to)) return <a href={to} {...link} />;
  const path = occasion && to === '/greeting-generator' ? `${to}?occasion=${occasion}` : to;
  return <Link to={withEmbedParam(path, keepEmbed && isEmbeddedView(search))} {...link} />;
}
