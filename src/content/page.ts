import type { ComponentType } from 'react';
import type { FaqEntry } from '../components/head/schemas.ts';
import type { Crumb } from '../components/public/Breadcrumbs.tsx';
import type { Cards } from '../components/public/CardGrid.tsx';
import type { Dated } from '../components/public/dated.ts';
import type { FavoriteStore } from '../components/public/favorites.ts';
import type { Section } from '../components/public/GuideSection.tsx';
import type { Head } from '../components/public/headOf.ts';
import type { Offer } from '../components/public/OfferBox.tsx';
import type { MessageTranslations } from '../components/public/TranslatedMessages.tsx';
import type { HolidayKey } from '../utils/dates/holidayDates.ts';
import type { CountedPath } from '../utils/site/pageCounts.ts';

/**
 * A public page of messages: its words, in the order in which they stand. A new one is a file beside
 * the others, its row in `shell/routes.ts` and its plan in `content.test.ts`. `guideMarkup.ts` tells
 * what texts "in guide markup" may hold.
 */
export type Page = {
  path: CountedPath;
  /** Seasonal guides have theirs from the table of seasonal pages. */
  head?: Head;
  /** From below the home page down to this page. */
  crumbs: Crumb[];
  /** The holiday whose dates the words need. */
  holiday?: HolidayKey;
  /** Further holidays; dated texts get their occurrences as further arguments, in this order. */
  otherHolidays?: HolidayKey[];
  hero: Hero;
  browser?: Browser;
  blocks: Block[];
  /** Shown where 'faq' stands among the blocks. */
  faq: Dated<FaqEntry>[];
  faqHeading?: string;
  /** How the page is called in the list of recently viewed ones; without it, it isn't in it. */
  recent?: { title: string; emoji?: string };
};

export type Hero = {
  /** A strip of the page's own above everything. */
  strip?: ComponentType;
  emoji?: string;
  h1: Dated<string>;
  lead: string;
  /** One more line, in guide markup. */
  note?: string;
  date?: Dated<string>;
  /** {n} is the number of messages shown, {group} their group or "messages". */
  jump?: { label: string; to?: string };
  /** Counts the days to the holiday; `today` stands there while it lasts, `dated` adds the date. */
  countdown?: { name: string; today: string; dated?: true };
  /** A way to the greeting generator. */
  personal?: true;
  /** Share links: with the page's title, or with this one. */
  share?: true | string;
  shareOnPhones?: true;
  stats?: string;
};

/** Messages in groups, of which the visitor chooses one. */
export type Browser = {
  /** 'tabs' always shows one group, 'filter' begins with all of them. */
  mode: 'filter' | 'tabs';
  groups: Group[];
  /** Messages that follow after all groups, each with its group's label. */
  tail?: [group: string, text: string][];
  /** The id of the list. */
  anchor?: string;
  /** Stands above the chips. */
  intro?: { heading: string; text: string };
  /** Over the whole list; a single group is headed by its own label. */
  heading?: string;
  /** Numbers on every chip, or only on the one for all. */
  counts?: true | 'all';
  favorites?: Favorites;
  /** A field that finds messages by their words, with this label. */
  search?: string;
  /** Offers to copy the shown list; this is what all groups together are called. */
  copyAll?: string;
  /** How many stand there until the visitor asks for all. */
  limit?: number;
  /** What an empty list says. */
  empty?: string;
  /** Marks around the messages, which copies don't have. */
  quotes?: '""' | '“”';
  /** A way to the greeting generator on every card. */
  personal?: true;
  /** Copies report a message's place in the whole table, counted from here, not in the shown list. */
  indexFrom?: 0 | 1;
};

export type Group = { label: string; emoji?: string; messages: Dated<string | Quote>[] };

/** Copied with its author. */
type Quote = { text: string; by: string };

type Favorites = {
  key: string;
  store?: FavoriteStore;
  /** Where their chip stands: before "All", after it, or last. */
  chip: 'first' | 'second' | 'last';
  coupling: Coupling;
};

/** How the favorites view and the groups get along; `browserChoice` has the rules. */
export type Coupling = 'combined' | 'strict' | 'exclusive' | 'favorites first' | 'separate';

export type Block =
  | 'messages'
  | 'faq'
  | 'related'
  | 'recent'
  | 'season'
  /** For pages in the table of cited ones. */
  | 'save date'
  /** The form for a visitor's first date. */
  | 'first date'
  | Section
  | Cards
  | DosAndDonts
  | Offer
  | Signup
  | Links
  | { kind: 'translations'; translations: MessageTranslations }
  /** Links to pass on a text. */
  | { kind: 'share'; text: string }
  /** What only this page has, from the end of its file. */
  | ComponentType;

export type DosAndDonts = { kind: 'dos'; heading: string; dos: string[]; donts: string[] };

type Signup = { kind: 'signup'; heading?: string; subtext?: string; source?: string };

type Links = { kind: 'links'; heading: string; links: [path: string, label: string][] };
