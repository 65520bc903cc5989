/*
 * Looks up a path and, if it is listed, shows its heading, text and button in a box. The session
 * state shapes both the link target and the tracked click, so the two agree on whether the visitor
 * was signed in.
 */
import { ArrowRight } from 'lucide-react';
import { Link } from 'react-router';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { SkyBox } from '../public/SkyBox.tsx';
import { PRIMARY_BUTTON_CLASS } from '../ui/styles.ts';
import { citedPageLink, citedPageSource, findCitedPage, trackCitedPageClick } from './cited.ts';

/** The save-a-date box of a path listed in `citedPages`; renders nothing for other paths. */
export function CitedPageSaveDate({ path }: { path: string }) {
  const signedIn = useSavedSession();
  const page = findCitedPage(path);
  // Stays below the session hook, because React needs the same hooks to run whether or not the
  // path is listed.
  if (!page) return null;
  return (
    <aside aria-label={page.heading} data-cited-page={citedPageSource(page)}>
      <SkyBox heading={page.heading} text={page.body}>
        <Link
          to={citedPageLink(page, { signedIn })}
          onClick={() => trackCitedPageClick(page, 'block', signedIn)}
          className={`mt-5 ${PRIMARY_BUTTON_CLASS}`}
        >
          {page.button}
          <ArrowRight className="size-5" strokeWidth={1.75} aria-hidden />
        </Link>
      </SkyBox>
    </aside>
  );
}
