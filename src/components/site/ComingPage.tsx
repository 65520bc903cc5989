/*
 * Builds a placeholder page from the address alone: the last path segment becomes the heading and
 * the SEO title, and the whole path, tidied, goes to the SEO component. It asks not to be indexed,
 * and offers links to the home page and the birthday wishes.
 */
import { Link, useLocation } from 'react-router';
import { SEO } from '../head/SEO.tsx';
import { LINK_CLASS, PRIMARY_BUTTON_CLASS } from '../ui/styles.ts';

/** Placeholder for a route whose page isn't built yet. */
export default function ComingPage() {
  // Dropping empty parts removes doubled and trailing slashes: "/help//faq/" gives "help" and
  // "faq", and so the path "/help/faq". At "/" no part is left, and the name is empty.
  const parts = useLocation().pathname.split('/').filter(Boolean);
  const path = `/${parts.join('/')}`;
  const name = titleFrom(parts.at(-1));
  return (
    <section className="sky-dusk relative grid min-h-[80dvh] content-center overflow-hidden py-section">
      <SEO
        title={name}
        description={`${name}: this page of Tivalune is on its way.`}
        path={path}
        noIndex
      />
      <span
        aria-hidden
        className="moon moon-7 absolute -right-16 -bottom-32 size-64 sm:-bottom-24 sm:size-96 lg:right-[8%]"
      />
      <div className="relative mx-auto w-full max-w-6xl px-gutter">
        <h1 className="max-w-2xl font-letter text-4xl">{name}</h1>
        <p className="mt-5 max-w-lg text-lg text-ink-soft">
          We’re still working on this page, so there is nothing to read here yet.
        </p>
        <div className="mt-8 flex flex-wrap gap-x-6 gap-y-3">
          <Link to="/" className={PRIMARY_BUTTON_CLASS}>
            Go to the home page
          </Link>
          <Link to="/birthday-wishes" className={LINK_CLASS}>
            Find birthday wishes
          </Link>
        </div>
      </div>
    </section>
  );
}

/** "mothers-day" becomes "Mother’s day". */
function titleFrom(name = ''): string {
  // Neither pattern has a global flag, so each changes its first match only: "sms-faq" becomes
  // "SMS faq".
  const words = name
    .replaceAll('-', ' ')
    .replace(/\b(faq|sms)\b/, (short) => short.toUpperCase())
    .replace(/\b(mother|father|women|valentine|patrick)s\b/, '$1’s');
  return words.charAt(0).toUpperCase() + words.slice(1);
}
