/*
 * Lays out a static page on building the Mac app from source. Its texts are fixed when the module
 * loads, and the component only places them between the site's header and footer. It keeps no
 * state and handles no events, so it works as plain HTML.
 */
import { NOINDEX_FOLLOW } from '../../components/head/tags.ts';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { Part } from '../../components/public/Part.tsx';
import { GuideText } from '../../components/public/text/GuideText.tsx';
import { PublicFooter } from '../../components/site/PublicFooter.tsx';
import { PublicHeader } from '../../components/site/PublicHeader.tsx';
import { PRIMARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { MAC_NOT_RELEASED, MAC_REQUIREMENTS } from '../../utils/site/macApp.ts';

/**
 * Used both for the head and as the visible page title.
 */
const title = 'Tivalune for Mac';
/**
 * The robots value asks search engines not to list the page but still to follow its links.
 */
const head = {
  title,
  description: `How to get the Tivalune app for Mac. It runs on ${MAC_REQUIREMENTS}.`,
  path: '/download/',
  robots: NOINDEX_FOLLOW,
};
/**
 * The shared constant has to be a full sentence, as the text goes on right after it.
 */
const lead = `${MAC_NOT_RELEASED} For now, the Mac app is built from Tivalune's source code. You don't need it for your reminders: they come by email, and Tivalune works in any browser.`;

/**
 * A numbered list in light markup, with links in brackets and commands in double asterisks.
 * GuideText turns it into elements, so the markers must stay intact. The requirements come from
 * the same constant as in the description, so the two always agree.
 */
const steps = `
  1. You need a Mac (${MAC_REQUIREMENTS}), [Node.js](https://nodejs.org/) and a copy of the source code. Questions about that? [Contact us](/contact).
  2. In Terminal, go to the source code's folder and run **npm ci**, then **npm run desktop**.
  3. The app opens. Log in or sign up, and your next dates appear in the menu bar. The first start takes longer, because it downloads Electron.`;

/**
 * Like the steps, but as a bullet list and without the "info" syntax.
 */
const notes = `
  - The app uses the Tivalune server on your own Mac, and starts it if needed. To use the accounts of a hosted Tivalune instead, see the README.
  - macOS shows notifications and the Dock badge only for signed apps. For those, package and sign the **dist-mac** folder that the build leaves.
  - It's an early version that hasn't been tried on a real Mac yet. If something doesn't work, [tell us](/contact).`;

/** The Mac app's page. It stands outside the router and has no scripts, so the header has no menu. */
export function DownloadPage() {
  // The class on the outer element hides each button in the header, since a button would do
  // nothing without scripts. For the same reason the way into the app is a plain link that loads
  // the page, not a router link. The main part grows, which keeps the footer at the bottom of a
  // tall window.
  return (
    <div className="flex min-h-dvh flex-col [&>header_button]:hidden">
      <PublicHeader signupSource="header_download" />
      <main className="grow">
        <PageFrame
          head={head}
          related={false}
          hero={{
            sky: 'dusk',
            title,
            lead,
            aside: (
              <span aria-hidden className="moon moon-mark max-md:hidden md:size-56 lg:size-72" />
            ),
            children: (
              <a href="/" className={`mt-6 ${PRIMARY_BUTTON_CLASS}`}>
                Open Tivalune in the browser
              </a>
            ),
          }}
        >
          <Part heading="Build it yourself">
            <GuideText text={steps} syntax="info" />
          </Part>
          <Part heading="Good to know">
            <GuideText text={notes} />
          </Part>
        </PageFrame>
      </main>
      <PublicFooter />
    </div>
  );
}
