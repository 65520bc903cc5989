/*
 * Filters a list of party ideas by chips and shows them as cards that unfold one at a time. The
 * page holds the filter choices and the title of the unfolded card; the matching ideas are worked
 * out from the choices on each render, so the moon, the status line and the grid can't disagree.
 * An unfolded card also offers a sign-up link, which is built once when the module loads.
 */
import { useRef, useState } from 'react';
import { nounFor } from '#rules/textForms.ts';
import { CardGrid } from '../../components/public/CardGrid.tsx';
import { CountMoon } from '../../components/public/moons/CountMoon.tsx';
import { CitedPageSaveDate } from '../../components/signup/CitedPageSaveDate.tsx';
import { citedPageLink, findCitedPage } from '../../components/signup/cited.ts';
import { SessionLink } from '../../components/signup/SessionLink.tsx';
import { ExpandableCard } from '../../components/tools/ExpandableCard.tsx';
import { ToolFrame } from '../../components/tools/ToolFrame.tsx';
import { ChipField } from '../../components/ui/ChipField.tsx';
import { EmptyBox } from '../../components/ui/EmptyBox.tsx';
import { LINK_CLASS, PRIMARY_BUTTON_CLASS, TAG_CLASS } from '../../components/ui/styles.ts';
import {
  PARTY_AGE_GROUPS,
  PARTY_BUDGETS,
  PARTY_FILTERS,
  PARTY_TIPS,
  tool,
} from '../../content/ideas/birthday-party-ideas.ts';
import type { PartyIdea } from '../../content/ideas/partyIdeas.ts';
import { focusFirstButton } from '../../utils/browser/focusFirstButton.ts';
import { filterPartyIdeas, type PartyChoices } from './filterPartyIdeas.ts';
import { chipsOf, labelOf } from './options.ts';

/**
 * Looked up by this tool's path, and may find nothing. In that case the link below is undefined
 * too, and the cards pass that on as their target.
 */
const citedPage = findCitedPage(tool.path);
const signupUrl = citedPage && citedPageLink(citedPage, { signedIn: false, placement: 'inline' });

export default function BirthdayPartyIdeasPage() {
  const [choices, setChoices] = useState<PartyChoices>({});
  // Holds a title, so titles must be unique among the ideas; they serve as the list keys as well.
  // Changing the filters doesn't reset it: a card that is filtered out while unfolded is unfolded
  // again when it comes back.
  const [expanded, setExpanded] = useState<string>();
  const filters = useRef<HTMLDivElement>(null);
  const ideas = filterPartyIdeas(choices);
  // Chosen by the number of matches and shared by the moon and the status line, so both use the
  // same form.
  const noun = nounFor(ideas.length, 'idea');

  // The button that calls this is shown only while some filter is set, so it disappears with this
  // update. The focus goes to the first chip, which stays in the page, so that it isn't lost.
  function clearFilters() {
    setChoices({});
    focusFirstButton(filters.current);
  }

  return (
    <ToolFrame
      tool={tool}
      moon={<CountMoon emoji="🎈" count={ideas.length} label={`party ${noun}`} />}
      fields={
        <div ref={filters} className="space-y-2">
          {PARTY_FILTERS.map(({ key, label, options }) => (
            <ChipField
              key={key}
              label={label}
              options={chipsOf(options)}
              value={choices[key]}
              onChange={(id) => setChoices({ ...choices, [key]: id })}
              clearable
            />
          ))}
          {Object.values(choices).some(Boolean) && (
            <button type="button" onClick={clearFilters} className={LINK_CLASS}>
              Clear all filters
            </button>
          )}
        </div>
      }
    >
      <section>
        <h2 className="sr-only">Party ideas</h2>
        <p role="status" className="mb-4 text-sm text-ink-soft">
          Showing {ideas.length} {noun}
        </p>
        {ideas.length > 0 ? (
          <ul className="grid items-start gap-4 sm:grid-cols-2 lg:grid-cols-3">
            {ideas.map((idea) => (
              <PartyIdeaCard
                key={idea.title}
                idea={idea}
                open={expanded === idea.title}
                onToggle={() => setExpanded(expanded === idea.title ? undefined : idea.title)}
              />
            ))}
          </ul>
        ) : (
          <EmptyBox
            heading="h3"
            title="No ideas match those filters"
            text="Try removing a filter to see more options"
          >
            <p aria-hidden className="mt-3 text-2xl">
              🤔
            </p>
          </EmptyBox>
        )}
      </section>
      <CardGrid cards={PARTY_TIPS} />
      <CitedPageSaveDate path={tool.path} />
    </ToolFrame>
  );
}

type CardProps = { idea: PartyIdea; open: boolean; onToggle: () => void };

/**
 * The page decides whether the card is open, since opening one has to close another. A folded card
 * cuts the description to two lines but keeps the whole text in the DOM. The age and budget are
 * stored as ids, and their labels are looked up in the same lists that the content file provides.
 */
function PartyIdeaCard({ idea, open, onToggle }: CardProps) {
  return (
    <ExpandableCard emoji={idea.emoji} title={idea.title} open={open} onToggle={onToggle}>
      <p className="mt-1.5 mb-3 flex gap-2">
        <span className={TAG_CLASS}>{labelOf(PARTY_AGE_GROUPS, idea.age)}</span>{' '}
        <span className={TAG_CLASS}>{labelOf(PARTY_BUDGETS, idea.budget)}</span>
      </p>
      <p className={open ? '' : 'line-clamp-2 text-ink-soft'}>{idea.desc}</p>
      {open && (
        <SessionLink
          to={signupUrl}
          signedInLabel="Open dashboard →"
          className={`mt-4 w-full ${PRIMARY_BUTTON_CLASS}`}
        >
          Save this birthday for free →
        </SessionLink>
      )}
    </ExpandableCard>
  );
}
