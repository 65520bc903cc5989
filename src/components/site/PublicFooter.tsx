import { FooterLinks } from './FooterLinks.tsx';
import { LogoLink } from './LogoLink.tsx';
import { FOOTER_LINKS } from './siteLinks.ts';

export function PublicFooter() {
  return (
    // The room below the links keeps the sign-up bar off them at the end of the page.
    <footer className="border-t border-line pb-20">
      <div className="mx-auto flex max-w-6xl flex-wrap items-center gap-x-14 gap-y-4 px-gutter py-8 lg:py-10">
        <LogoLink />
        <nav aria-label="Footer" className="w-full lg:ml-auto lg:w-auto">
          <FooterLinks entries={FOOTER_LINKS} grid="max-sm:grid max-sm:grid-cols-2" />
        </nav>
      </div>
    </footer>
  );
}
