import type { ComponentProps } from 'react';
import { Link, useLocation } from 'react-router';
import { settings } from '../../config/settings.ts';
import { isDesktopApp, isEmbeddedView, withEmbedParam } from '../../utils/browser/environment.ts';

type Props = Omit<ComponentProps<'a'>, 'href'> & {
  to: string;
  /** In the embedded view, the target opens embedded too. */
  keepEmbed?: boolean;
};

const otherSite = /^https?:\/\//;
/** The router has no route for these, so the browser handles them. */
const outsideRouter = /^(#|mailto:|tel:)/;
/** Nor for these, which only the website has: the Mac app opens them there. */
const staticFile = /^\/(download|files)\//;

/** A link to any target: a route, a static page or file, or another site in a new tab. */
export function SiteLink({ to, keepEmbed = false, ...link }: Props) {
  const { search } = useLocation();
  if (otherSite.test(to))
    return <a href={to} target="_blank" rel="noopener noreferrer" {...link} />;
  if (staticFile.test(to))
    return <a href={isDesktopApp() ? settings.siteOrigin + to : to} {...link} />;
  if (outsideRouter.test(to)) return <a href={to} {...link} />;
  return <Link to={withEmbedParam(to, keepEmbed && isEmbeddedView(search))} {...link} />;
}
