import { LogoLink } from '../LogoLink.tsx';
import { NavItem } from './NavItem.tsx';
import { FOOTER_LINKS } from './siteLinks.ts';

export function PublicFooter() {
  return (
    <footer className="border-t border-line">
      <div className="mx-auto flex max-w-6xl flex-wrap items-center gap-x-14 gap-y-4 px-gutter py-8 lg:py-10">
        <LogoLink />
        <nav aria-label="Footer" className="w-full lg:ml-auto lg:w-auto">
          <ul className="flex flex-wrap gap-x-6 max-sm:grid max-sm:grid-cols-2">
            {FOOTER_LINKS.map((entry) => (
              <li key={entry.label}>
                <NavItem
                  entry={entry}
                  className="inline-flex min-h-11 items-center text-sm underline-offset-4 hover:underline"
                />
              </li>
            ))}
          </ul>
        </nav>
      </div>
    </footer>
  );
}
