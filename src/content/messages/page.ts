import type { ComponentType } from 'react';
import type { OccasionKey } from '#rules/occasionOptions.ts';
import type { FaqEntry } from '../../components/head/schemas.ts';
import type { Cards } from '../../components/public/CardGrid.tsx';
import type { Dated } from '../../components/public/dated.ts';
import type { FaqOpen } from '../../components/public/FaqList.tsx';
import type { Section } from '../../components/public/GuideSection.tsx';
import type { Head } from '../../components/public/headOf.ts';
import type { Crumb } from '../../components/public/links/Breadcrumbs.tsx';
import type { FavoriteStore } from '../../components/public/messages/favorites.ts';
import type { Offer } from '../../components/public/OfferBox.tsx';
import type { ForeignPhrases } from '../../components/public/text/ForeignPhrases.tsx';
import type { HolidayKey } from '../../utils/dates/holidayDates.ts';
import type { CountedPath } from '../../utils/site/pageCounts.ts';

/**
 * What `content.test.ts` holds a page's messages to. A content file exports it as `plan`; browsers
 * only get the default export.
 */
export type Plan = {
  characters: { min: number; max: number };
  /** Every bracketed placeholder that the sender fills in, such as "[name]". */
  placeholders?: string[];
};

/**
 * A public page of messages, the default export of a content file. The file is named after the
 * page's path (`love/love-messages.tsx` is /love-messages) and may be in any subfolder.
 * `guideMarkup.ts` describes "guide markup".
 */
export type Page = {
  path: CountedPath;
  /** Seasonal guides get theirs from `seasonalPages.ts`. */
  head?: Head;
  /** The breadcrumbs after "Home". */
  crumbs: Crumb[];
  /** What the messages are for, if the greeting generator has that occasion. */
  occasion?: OccasionKey | 'retirement';
  /** The holiday whose dates `Dated` texts receive. */
  holiday?: HolidayKey;
  /** Further holidays; dated texts get their occurrences as further arguments, in this order. */
  otherHolidays?: HolidayKey[];
  /** Marked with their language wherever they occur in sections and answers. */
  foreign?: ForeignPhrases;
  hero: Hero;
  filter?: MessageFilter;
  blocks: Block[];
  /** Rendered by the 'faq' block. */
  faq: Dated<FaqEntry>[];
  faqHeading?: string;
  faqOpen?: FaqOpen;
  /** The page's entry under "Recently viewed"; without it, visits aren't recorded. */
  recent?: { title: string; emoji?: string };
};

export type Hero = {
  /** A banner above the title. */
  strip?: ComponentType;
  emoji?: string;
  h1: Dated<string>;
  lead: string;
  /** One more line, in guide markup. */
  note?: string;
  date?: Dated<string>;
  /** {n} is the number of messages shown, {group} their group or "messages". */
  jump?: { label: string; to?: string };
  /** Counts the days to the holiday; `today` is shown while it lasts, `dated` adds the date. */
  countdown?: { name: string; today: Dated<string>; dated?: true; note?: Dated<string> };
  /** Hangs in the hero's bottom padding, so it can appear late without moving anything. */
  footnote?: ComponentType;
  /** Adds a link to the greeting generator. */
  personal?: true;
  /** Share links: with the page's title, or with this one. */
  share?: true | string;
  /** Phones get the share links too, in two columns. */
  shareOnPhones?: true;
  /** Phones get one button that copies the page's URL in place of the share links. */
  copyLinkOnPhones?: true;
  stats?: string;
  /** What the number in the moon counts, if not messages. */
  counted?: string;
};

/** Messages in groups, of which the visitor chooses one. */
export type MessageFilter = {
  /** 'tabs' always shows one group, 'filter' begins with all of them. */
  mode: 'filter' | 'tabs';
  groups: Group[];
  /** The label of the tab to begin with, if not the first. */
  defaultTab?: string;
  /** Messages that follow after all groups, each with its group's label. */
  tail?: [group: string, text: string][];
  /** The id of the list. */
  anchor?: string;
  /** Shown above the chips. */
  intro?: { heading: string; text: string };
  /** A small label for the chips. */
  caption?: string;
  /** The heading while all groups are shown; a single group is headed by its label. */
  heading?: string;
  /** Shows counts on every chip, or only on "All". */
  counts?: true | 'all';
  favorites?: Favorites;
  /** Adds a field that searches texts and authors. */
  search?: { id: string; label: string; placeholder: string };
  /** Rendered between the chips and the messages; the `anchor` is then below it. */
  belowChips?: ComponentType<OwnBlockProps>;
  /** Adds "Copy all"; the value names the messages while no group is chosen. */
  copyAll?: string;
  /** How many messages are shown until the visitor asks for all. */
  limit?: number;
  /** Shown when no message matches. */
  empty?: string;
  /** Quotation marks around each message; they aren't copied. */
  quotes?: '""' | '“”';
  /** Neither cards nor copy events name a message's group; with tabs they never do. */
  unlabeled?: true;
  /** Adds a link to the greeting generator to every card. */
  personal?: true;
  /** Counts each copied message under this name in the local browsing profile. */
  copyTarget?: string;
  /** Copy events report the index among all messages, from this base, not among those shown. */
  indexFrom?: 0 | 1;
};

export type Group = {
  label: string;
  /** What copy events call the group, if not by its label. */
  id?: string;
  emoji?: string;
  messages: Dated<string | Quote>[];
};

/** Copied and shared with its author. */
type Quote = { text: string; by: string };

type Favorites = {
  key: string;
  store?: FavoriteStore;
  /** The position of the favorites chip: before "All", after it, or last. */
  chip: 'first' | 'second' | 'last';
  coupling: Coupling;
};

/** How the favorites view and the chosen group interact; `filterChoice.ts` has the rules. */
export type Coupling = 'combined' | 'strict' | 'exclusive' | 'favorites first' | 'separate';

export type Block =
  | 'messages'
  | 'faq'
  | 'related'
  | 'recent'
  | 'season'
  | Section
  | Cards
  | DosAndDonts
  | Offer
  | Signup
  | Links
  /** Buttons that share this text. */
  | { kind: 'share'; text: string }
  /** A component that few pages have, so that only they load it. */
  | ComponentType<OwnBlockProps>;

/** What a page's own block knows of the message list. */
export type OwnBlockProps = {
  list: {
    /** The list's element id. */
    anchor: string;
    /** The chosen tab or group; none while all are shown. */
    groupLabel?: string;
    /** Lifts the `limit`, as "Show all" does. */
    expand: () => void;
  };
};

export type DosAndDonts = {
  kind: 'dos';
  heading: string;
  /** The headings of the two lists, if not "Do" and "Don't". */
  labels?: [dos: string, donts: string];
  dos: string[];
  donts: string[];
};

type Signup = {
  kind: 'signup';
  heading?: string;
  subtext?: string;
  buttonText?: string;
  source?: string;
};

type Links = { kind: 'links'; heading: string; links: [path: string, label: string][] };
