/*
 * Turns a message page's list of content blocks into components, in list order. A block can be a
 * plain name for a standard section, a component of the page's own, or an object whose kind picks
 * the renderer. The filter state is created by the caller and handed to the message list and to
 * the page's own components, so they all work on the same state.
 */
import { Fragment } from 'react';
import type { FaqEntry } from '../../components/head/schemas.ts';
import { CardGrid } from '../../components/public/CardGrid.tsx';
import type { Write } from '../../components/public/dated.ts';
import { FaqSection } from '../../components/public/FaqList.tsx';
import { GuideSection } from '../../components/public/GuideSection.tsx';
import { PageLinks, RelatedPages } from '../../components/public/links/PageLinks.tsx';
import { RecentPages } from '../../components/public/links/RecentPages.tsx';
import { useRecentlyViewed } from '../../components/public/links/recentlyViewed.ts';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { Part } from '../../components/public/Part.tsx';
import { ShareButtons } from '../../components/public/share/ShareButtons.tsx';
import { InlineSignupForm } from '../../components/signup/InlineSignupForm.tsx';
import { SeasonalBanner } from '../../components/signup/SeasonalBanner.tsx';
import type { Block, Page } from '../../content/messages/page.ts';
import { DosAndDonts } from './DosAndDonts.tsx';
import { MessageList } from './MessageList.tsx';
import type { FilterState } from './useMessageFilter.ts';

type Props = {
  page: Page;
  list: FilterState;
  write: Write;
  faq: FaqEntry[];
};

/** Everything below the hero, in the order that the content file gives. */
export function Blocks({ page, list, write, faq }: Props) {
  const { path, blocks, recent } = page;
  // The hook runs on every page, as React requires, even when no 'recent' block shows its result.
  // A page without recent data passes that empty value straight through.
  const recentPages = useRecentlyViewed(recent && { path, ...recent });
  // Looks through the whole list first, because an offer's role depends on a form that may come
  // after it. The typeof test skips blocks that are names or components.
  const hasForm = blocks.some((block) => typeof block === 'object' && block.kind === 'signup');

  function render(block: Block) {
    if (block === 'messages') return <MessageList state={list} />;
    if (block === 'related') return <RelatedPages />;
    if (block === 'season') return <SeasonalBanner />;
    if (block === 'faq') {
      return <FaqSection heading={page.faqHeading} entries={faq} open={page.faqOpen} />;
    }
    if (block === 'recent') return <RecentPages visits={recentPages} />;
    if (typeof block === 'function') {
      // JSX reads a lowercase tag as an HTML element, so the component needs a capitalized name
      // before it can be rendered.
      const OwnBlock = block;
      return <OwnBlock list={list} />;
    }
    switch (block.kind) {
      case 'cards':
        return <CardGrid cards={block} write={write} />;
      case 'dos':
        return <DosAndDonts {...block} />;
      case 'offer':
        // An offer is the main one only if it has a sign-up and the page has no sign-up form. Two
        // such offers on a page without a form would both be main.
        return <OfferBox offer={block} isMain={!hasForm && block.signup !== undefined} />;
      case 'signup':
        return <InlineSignupForm {...block} />;
      case 'links':
        return (
          <Part heading={block.heading}>
            <PageLinks links={block.links} />
          </Part>
        );
      case 'share':
        return <ShareButtons text={block.text} />;
      // Any kind not listed above is treated as a guide section, so a new kind needs its own case
      // to be drawn differently.
      default:
        return <GuideSection section={block} write={write} />;
    }
  }

  return blocks.map((block, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a page's blocks are never reordered
    <Fragment key={index}>{render(block)}</Fragment>
  ));
}
