/*
 * Shows the gallery of greeting templates, grouped under headings and narrowed by a search field.
 * The search text is the page's sole state of its own and can be prefilled from the address; the
 * groups are worked out from it on each render. Visitors who aren't signed in also get a form for
 * a first date, which gives way to the results during a search.
 */
import { ArrowRight } from 'lucide-react';
import { useState } from 'react';
import { Link, useSearchParams } from 'react-router';
import { itemListSchema, schema, webPageSchema } from '../../components/head/schemas.ts';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { PageFrame } from '../../components/public/PageFrame.tsx';
import { SearchField } from '../../components/search/SearchField.tsx';
import { PageFirstDateForm } from '../../components/signup/PageFirstDateForm.tsx';
import { LINK_CLASS } from '../../components/ui/styles.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import { searchGallery, TEMPLATE_GALLERY_CARDS, type TemplateCard } from './galleryCards.ts';

/**
 * Counts the whole gallery once, when the module loads. The hero and the page description use it,
 * so a search doesn't change the number.
 */
const count = TEMPLATE_GALLERY_CARDS.length;

const head = {
  title: 'Greeting Templates: Birthday, Anniversary, Sympathy & More',
  description:
    'Browse greeting templates for every occasion: birthday wishes, anniversary messages, sympathy notes, congratulations, thank you notes, and more. Free to copy and send.',
  path: '/templates',
  schemas: [
    schema({
      ...webPageSchema({
        name: 'Greeting Templates & Message Ideas | Tivalune',
        description: `Browse ${count} greeting templates and message ideas for birthdays, anniversaries, sympathy, congratulations, and more.`,
        path: '/templates',
      }),
      '@type': 'CollectionPage',
      mainEntity: itemListSchema(
        'Greeting templates',
        TEMPLATE_GALLERY_CARDS.map(({ title, to }) => ({ name: title, path: to })),
      ),
    }),
  ],
};

export default function TemplatesGalleryPage() {
  const [query] = useSearchParams();
  // The q parameter is read for the first render only. Typing doesn't change the address, and a
  // later change of the address doesn't change the field while the page stays mounted.
  const [search, setSearch] = useState(query.get('q') ?? '');
  const signedIn = useSavedSession();
  // An empty result is what brings up the "No templates match" message below.
  const groups = searchGallery(search);
  // Hidden during a search, so that the results follow the field.
  const showsForm = !signedIn && search.trim() === '';
  // The form is hidden during a search rather than removed, so that what was typed in it is kept.
  // The status paragraph likewise stays in the DOM while empty, because screen readers announce a
  // change in an existing live region more reliably than a new one. The first group carries the id
  // that the "Browse all templates" link jumps to, whichever group that is.
  return (
    <PageFrame
      head={head}
      related={false}
      hero={{
        sky: 'dusk',
        eyebrow: `${count} Free Templates`,
        title: 'Greeting Templates for Every Occasion',
        lead: 'Birthday wishes, anniversary messages, sympathy cards, thank-you notes, and more.',
        aside: <CountMoon count={count} label="templates" />,
        children: (
          <div className="mt-7 max-w-[34rem]">
            <SearchField
              id="template-search"
              label="Search templates"
              placeholder="Search templates"
              value={search}
              onChange={setSearch}
            />
            {showsForm && (
              <a href="#templates" className={`mt-2 ${LINK_CLASS}`}>
                Browse all templates ↓
              </a>
            )}
          </div>
        ),
      }}
    >
      {!signedIn && (
        <div hidden={!showsForm}>
          <PageFirstDateForm path="/templates" look="card" />
        </div>
      )}
      <p role="status" className="text-lg wrap-anywhere empty:sr-only">
        {groups.length === 0 && (
          <>
            No templates match "<b>{search}</b>". Try a different search.
          </>
        )}
      </p>
      {groups.map(({ title, emoji, description, cards }, index) => (
        <section key={title} id={index === 0 ? 'templates' : undefined}>
          <h2 className="font-letter text-2xl">
            {emoji && <span aria-hidden>{emoji} </span>}
            {title}
          </h2>
          <p className="mt-2 mb-6 text-ink-soft">{description}</p>
          <ul className="grid gap-x-10 sm:grid-cols-2 lg:grid-cols-3">
            {cards.map((card) => (
              <TemplateGalleryCard key={card.to} card={card} />
            ))}
          </ul>
        </section>
      ))}
    </PageFrame>
  );
}

/**
 * The whole card is one link, so it is a single stop for the keyboard. The link fills the height
 * of its grid cell and the last line is pushed to the bottom, which lines up the counts across a
 * row however long the texts are.
 */
function TemplateGalleryCard({ card }: { card: TemplateCard }) {
  return (
    <li className="border-t border-line">
      <Link to={card.to} className="group flex h-full flex-col gap-1.5 py-5">
        <h3 className="font-letter text-lg underline-offset-4 group-hover:underline">
          {card.title}
        </h3>
        <p className="line-clamp-3 text-sm text-ink-soft">{card.text}</p>
        <p className="mt-auto flex items-center gap-2 pt-1 text-sm font-semibold text-pine">
          {card.count}
          <ArrowRight className="size-4" strokeWidth={1.75} aria-hidden />
        </p>
      </Link>
    </li>
  );
}
