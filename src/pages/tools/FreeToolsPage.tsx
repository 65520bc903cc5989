/*
 * Shows the free tools in sections and narrows them as the visitor types. The query is the page's
 * only state: the sections, their counts, the screen reader message and the empty box all follow
 * from it on each render. Clicks on tools and signup links are tracked under names that tell their
 * place on the page.
 */
import { useState } from 'react';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { OfferBox } from '../../components/public/OfferBox.tsx';
import { Part } from '../../components/public/Part.tsx';
import { SearchField } from '../../components/search/SearchField.tsx';
import {
  SessionLink,
  signupLink,
  useTrackSignupClick,
} from '../../components/signup/SessionLink.tsx';
import { SiteLink } from '../../components/site/SiteLink.tsx';
import { ToolFrame } from '../../components/tools/ToolFrame.tsx';
import { EmptyBox } from '../../components/ui/EmptyBox.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../components/ui/styles.ts';
import { FREE_TOOLS, footerOffer, messagesOffer, tool } from '../../content/tools/free-tools.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { filterFreeTools } from './filterFreeTools.ts';

/**
 * Shared by the field and `clearSearch`, which finds the field by this id.
 */
const searchId = 'free-tools-search';

export default function FreeToolsPage() {
  const [query, setQuery] = useState('');
  const trackSignupClick = useTrackSignupClick();
  const sections = filterFreeTools(query);

  function clearSearch() {
    setQuery('');
    // Clearing the query takes away the box with the clicked button, and keyboard focus would be
    // lost with it. Moving it to the field lets the visitor type again at once.
    document.getElementById(searchId)?.focus();
  }

  // The status paragraph stays in the page even while it is empty, since screen readers announce
  // changes to a live region more reliably than a new one. It adds up the tools of all sections: 2
  // in one and 3 in another are announced as 5.
  const fields = (
    <div className="flex max-w-xl gap-3 max-sm:flex-col">
      <SearchField
        id={searchId}
        label="Search free tools"
        placeholder="Search tools..."
        value={query}
        onChange={setQuery}
      />
      <SessionLink
        to={signupLink('free_tools_hero')}
        onClick={() => trackSignupClick('free_tools_hero')}
        className={`shrink-0 ${PRIMARY_BUTTON_CLASS}`}
      >
        Save birthdays free
      </SessionLink>
      <p role="status" className="sr-only">
        {query && `Tools found: ${sections.flatMap(({ tools }) => tools).length}`}
      </p>
    </div>
  );

  // The moon counts all the tools whatever the query, while each section's heading counts only the
  // tools it still shows.
  return (
    <ToolFrame
      tool={tool}
      fields={fields}
      moon={<CountMoon emoji="🛠️" count={FREE_TOOLS.length} label="free tools" />}
    >
      {sections.map(({ name, tools }) => (
        <Part key={name} heading={`${name} (${tools.length} tools)`}>
          <ul className="border-t border-line">
            {tools.map((each) => (
              <ToolRow key={each.path} {...each} />
            ))}
          </ul>
        </Part>
      ))}
      {sections.length === 0 && (
        <EmptyBox title={`No tools match "${query}"`} text="Try a shorter word, such as gift.">
          <button type="button" onClick={clearSearch} className={`mt-4 ${SECONDARY_BUTTON_CLASS}`}>
            Clear search
          </button>
        </EmptyBox>
      )}
      <OfferBox
        offer={{ ...messagesOffer, links: [['/messages', 'Browse all messages']] }}
        isMain={false}
      />
      <OfferBox
        offer={footerOffer}
        isMain
        onSignup={() => trackSignupClick(footerOffer.signup.source)}
      />
    </ToolFrame>
  );
}

function ToolRow({ emoji, title, path, description, action }: (typeof FREE_TOOLS)[number]) {
  // The event carries the title and path of the row, so one event name serves all tools.
  const trackToolCardClick = () =>
    trackClick('free_tools_tool_card', { source: 'free_tools', tool: title, destination: path });
  return (
    <li className="border-b border-line">
      <SiteLink to={path} onClick={trackToolCardClick} className="group flex gap-4 py-4">
        <span className="w-7 shrink-0 text-xl" aria-hidden>
          {emoji}
        </span>
        <div className="flex flex-1 gap-x-6 gap-y-1 max-sm:flex-col sm:items-center">
          <div className="flex-1">
            <h3 className="font-letter text-lg">{title}</h3>
            <p className="text-sm text-ink-soft">{description}</p>
          </div>
          <p className="text-sm font-semibold text-pine underline-offset-4 group-hover:underline">
            {action} →
          </p>
        </div>
      </SiteLink>
    </li>
  );
}
