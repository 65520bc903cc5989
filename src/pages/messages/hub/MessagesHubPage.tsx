/*
 * Draws the hub that leads to the message collections. The text typed in the hero is held by the
 * page and passed down to the collection list, which filters itself by title and description. The
 * button beside that field opens the site search, which has its own state and doesn't touch the
 * filter. Head data is built once when the module loads, since it depends only on constants, and
 * the visit is recorded after the page mounts.
 */
import { Search } from 'lucide-react';
import { useEffect, useState } from 'react';
import { Link } from 'react-router';
import {
  breadcrumbSchema,
  faqSchema,
  itemListSchema,
  schema,
  webPageSchema,
} from '../../../components/head/schemas.ts';
import { FaqSection } from '../../../components/public/FaqList.tsx';
import { RelatedPages } from '../../../components/public/links/PageLinks.tsx';
import { CountMoon } from '../../../components/public/moons/CountMoon.tsx';
import { PageFrame } from '../../../components/public/PageFrame.tsx';
import { Part } from '../../../components/public/Part.tsx';
import { SkyBox } from '../../../components/public/SkyBox.tsx';
import { SiteSearch } from '../../../components/search/SiteSearch.tsx';
import { SessionLink, signupLink } from '../../../components/signup/SessionLink.tsx';
import {
  CHIP_CLASS,
  FIELD_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
} from '../../../components/ui/styles.ts';
import {
  HUB_FAQ,
  MESSAGE_COLLECTIONS,
  MESSAGE_TOTAL,
  MESSAGE_TOTAL_TEXT,
  SEASONAL_CHIPS,
} from '../../../content/messages/hub.ts';
import { useUserPreferences } from '../../../hooks/useUserPreferences.ts';
import { searchShortcutLabel } from '../../../utils/browser/searchShortcut.ts';
import { COLLECTION_GRID_CLASS, CollectionLink } from './CollectionLink.tsx';
import { RecommendedForYou } from './RecommendedForYou.tsx';

/**
 * Also used for the structured data and for recording the visit, so all of them name the same
 * address.
 */
const path = '/messages';
const title = 'Messages for Every Occasion';
const summary = `Browse ${MESSAGE_TOTAL_TEXT} free, heartfelt messages for every life moment`;

const head = {
  path,
  title: `${MESSAGE_TOTAL_TEXT} Free ${title}: Copy & Send`,
  description: `${summary}: birthday, sympathy, congratulations, farewell, and more. Copy and send instantly.`,
  schemas: [
    {
      ...webPageSchema({ name: title, description: `${summary}.`, path }),
      '@type': 'CollectionPage',
      mainEntity: itemListSchema(
        title,
        MESSAGE_COLLECTIONS.map((collection) => ({
          name: collection.title,
          path: collection.path,
        })),
      ),
    },
    breadcrumbSchema({ name: 'Messages', path }),
    faqSchema(HUB_FAQ),
  ].map(schema),
};

/**
 * Avoids saying the word twice: "Birthday Messages" gives "Browse Birthday Messages", while
 * "Sympathy" gives "Browse Sympathy messages". The match ignores case and looks only at the end of
 * the name.
 */
const collectionAriaLabel = (name: string) =>
  /\bmessages$/i.test(name) ? `Browse ${name}` : `Browse ${name} messages`;

export default function MessagesHubPage() {
  // Kept here and not in the list because two parts depend on it: the collections narrow to it,
  // and the recommendations step aside while anything is typed.
  const [filter, setFilter] = useState('');
  const { hasActivity, trackPageVisit } = useUserPreferences();
  // Runs after mounting and again whenever trackPageVisit is a new function, so the hook has to
  // return a stable one or visits would be recorded repeatedly.
  useEffect(() => {
    trackPageVisit(path, title, { category: 'hub', type: 'message-collection' });
  }, [trackPageVisit]);

  // PageFrame's own related links are turned off because this page places them itself, between the
  // FAQ and the sign-up box.
  return (
    <PageFrame
      head={head}
      related={false}
      hero={{
        sky: 'dusk',
        crumbs: [{ label: 'Messages' }],
        title,
        lead: `${MESSAGE_TOTAL_TEXT} curated messages across ${MESSAGE_COLLECTIONS.length} categories. Find the right words, free to copy and send.`,
        aside: <CountMoon count={MESSAGE_TOTAL} />,
        children: (
          <div className="mt-7 flex max-w-[34rem] gap-3">
            <input
              id="messages-category-search"
              type="search"
              aria-label="Search message categories"
              placeholder="Search categories..."
              value={filter}
              onChange={(event) => setFilter(event.target.value)}
              className={`${FIELD_CLASS} min-w-0`}
            />
            <HubSearchButton />
          </div>
        ),
      }}
    >
      <Collections filter={filter} />
      {hasActivity && !filter && <RecommendedForYou />}
      <SeasonalChips />
      <FaqSection entries={HUB_FAQ} />
      <RelatedPages />
      <SkyBox heading="Never forget an important date again">
        <SessionLink
          to={signupLink('messages')}
          signedInLabel="Open dashboard →"
          className={`mt-5 ${PRIMARY_BUTTON_CLASS}`}
        >
          Set up free reminders →
        </SessionLink>
      </SkyBox>
    </PageFrame>
  );
}

/**
 * The search is mounted only while open, so closing it discards its component state and the next
 * opening starts fresh.
 */
function HubSearchButton() {
  const [open, setOpen] = useState(false);
  return (
    <>
      <button
        type="button"
        aria-label="Search Tivalune"
        onClick={() => setOpen(true)}
        className={`${SECONDARY_BUTTON_CLASS} shrink-0 max-md:px-3.5`}
      >
        <Search className="size-5" strokeWidth={1.75} aria-hidden />
        <span className="max-md:hidden">Search</span>
        <kbd className="rounded-full bg-mist px-2 py-0.5 font-sans text-xs font-normal max-md:hidden">
          {searchShortcutLabel()}
        </kbd>
      </button>
      {open && <SiteSearch onClose={() => setOpen(false)} />}
    </>
  );
}

function Collections({ filter }: { filter: string }) {
  // Ignores case and matches anywhere in the text, so "birth" finds "Birthday". A cleared field
  // matches every collection, since every string includes the empty one.
  const matches = (text: string) => text.toLowerCase().includes(filter.toLowerCase());
  // One match in either the title or the description is enough, and the original order is kept.
  const shown = MESSAGE_COLLECTIONS.filter((each) => [each.title, each.description].some(matches));
  // The status element stays on the page even when it has nothing to say. Screen readers announce
  // text that appears inside an existing status region more reliably than a region that arrives
  // with its text.
  return (
    <section>
      <h2 className="font-letter text-2xl">Evergreen message collections</h2>
      <ul className={COLLECTION_GRID_CLASS}>
        {shown.map((collection) => (
          <CollectionLink
            key={collection.path}
            to={collection.path}
            aria-label={collectionAriaLabel(collection.title)}
            emoji={collection.emoji}
            title={collection.title}
            text={collection.description}
            tags={[`${collection.count} messages`]}
          />
        ))}
      </ul>
      <div role="status">
        {shown.length === 0 && (
          <p className="flex items-center gap-4 text-lg wrap-anywhere">
            <span aria-hidden className="moon size-14">
              <Search className="size-5" strokeWidth={1.75} />
            </span>
            No categories match "{filter}"
          </p>
        )}
      </div>
    </section>
  );
}

/**
 * Takes no filter, so these chips stay complete while the visitor narrows the collections above.
 * On narrow screens they scroll sideways in one row, which is why each item refuses to shrink;
 * wider screens wrap them.
 */
function SeasonalChips() {
  return (
    <Part
      heading="Seasonal & holiday messages"
      intro="Timely messages for upcoming holidays and celebrations"
    >
      <ul className="-mx-gutter flex gap-2 overflow-x-auto px-gutter py-1.5 sm:flex-wrap">
        {SEASONAL_CHIPS.map((chip) => (
          <li key={chip.path} className="shrink-0">
            <Link to={chip.path} aria-label={`Open ${chip.title} messages`} className={CHIP_CLASS}>
              <span aria-hidden>{chip.emoji}</span>
              {chip.title}
            </Link>
          </li>
        ))}
      </ul>
    </Part>
  );
}
