/*
 * Lets the user browse the message templates and open one in the editor. With no filter and no
 * search the page shows `Overview`, which has popular templates and then a section for each
 * occasion; otherwise it shows one list of matches. Both get their matches from `findTemplates`
 * and draw their cards with `TemplateList`, which passes the picked template to the editor through
 * the router state. The occasions, chips and popular picks come from the fixed template list, so
 * they are worked out once, when the module loads.
 */
import { ArrowRight } from 'lucide-react';
import { useRef, useState } from 'react';
import { useLocation, useNavigate } from 'react-router';
import { GREETING_TEMPLATES, type GreetingTemplate } from '#rules/messages/greetingTemplates.ts';
import { asInspiration } from '#rules/messages/templateGreeting.ts';
import { occasionInSentence } from '#rules/occasionDisplay.ts';
import { OCCASION_LABELS } from '#rules/occasionOptions.ts';
import { SEO } from '../../../components/head/SEO.tsx';
import { ChipGroup } from '../../../components/ui/ChipGroup.tsx';
import { EmptyBox } from '../../../components/ui/EmptyBox.tsx';
import {
  CARD_CLASS,
  FIELD_CLASS,
  SECONDARY_BUTTON_CLASS,
  WORKSPACE_PAGE_CLASS,
} from '../../../components/ui/styles.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import { readableState } from '../../../utils/greetings/editorState.ts';

/**
 * An occasion without a label shows its raw value, which keeps its chip, heading and search match
 * working.
 */
const labelOf = (occasion: string) => OCCASION_LABELS[occasion] ?? occasion;
/**
 * Keeps the order in which occasions first appear in the templates; `Overview` lists its sections
 * in this order. The chips use `toSorted`, which copies, so sorting them by value leaves this
 * order alone.
 */
const occasions = [...new Set(GREETING_TEMPLATES.map(({ occasion }) => occasion))];
const chips = [
  { value: 'all', label: 'All' },
  ...occasions.toSorted().map((value) => ({ value, label: labelOf(value) })),
];
/**
 * At most six, in the order of the template list. Marking a seventh as popular further down
 * changes nothing here.
 */
const popular = GREETING_TEMPLATES.filter((template) => template.popular).slice(0, 6);

/**
 * A template must fit the filter and contain the search in at least one of its texts, whatever the
 * case. The occasion's label is searched too, so typing it finds templates that don't mention it
 * in their title or preview.
 */
function findTemplates(filter: string, search = '') {
  // A blank search becomes an empty string, which every text includes, so only the filter counts
  // then. `Overview` relies on this when it leaves out `search`.
  const wanted = search.trim() && search.toLowerCase();
  return GREETING_TEMPLATES.filter(
    ({ occasion, title, preview, tone }) =>
      (filter === 'all' || occasion === filter) &&
      [title, preview, tone, labelOf(occasion)].some((text) => text.toLowerCase().includes(wanted)),
  );
}

/** Browses the editor's templates. */
export default function GreetingTemplatesPage() {
  const [filter, setFilter] = useState('all');
  const [search, setSearch] = useState('');
  const results = useRef<HTMLDivElement>(null);
  const found = findTemplates(filter, search);

  // Called from a button inside `Overview`, which disappears once the filter is set. The focus
  // moves to the results container, which stays mounted, so keyboard users don't lose their place.
  // `preventScroll` keeps the focus from moving the page, and the next line takes it to the top,
  // where the chosen chip is.
  function viewAll(occasion: string) {
    setFilter(occasion);
    results.current?.focus({ preventScroll: true });
    window.scrollTo(0, 0);
  }

  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO title="Message templates" path="/greeting-templates" noIndex />
      <h1 className="font-letter text-3xl">Message templates</h1>
      <p className="mt-2 text-ink-soft">
        {isMacAppStoreBuild()
          ? 'Pick a template, add your own details, and send it.'
          : 'Pick a template and make it your own, or have AI draft a version for you.'}
      </p>
      <input
        type="search"
        aria-label="Search templates"
        placeholder="Search templates..."
        className={`${FIELD_CLASS} mt-6 max-w-md`}
        value={search}
        onChange={({ target }) => setSearch(target.value)}
      />
      <ChipGroup
        label="Occasion"
        options={chips}
        value={filter}
        onChange={(value = 'all') => setFilter(value)}
        className="mt-3"
      />
      <div ref={results} tabIndex={-1} className="mt-7 grid grid-cols-1 gap-12 outline-none">
        {filter === 'all' && search === '' ? (
          <Overview onViewAll={viewAll} />
        ) : found.length === 0 ? (
          <EmptyBox title="No templates found" text="Try a different search or filter." />
        ) : (
          <TemplateList templates={found} heading="h2" showsOccasion={filter === 'all'} />
        )}
      </div>
    </div>
  );
}

function Overview({ onViewAll }: { onViewAll: (occasion: string) => void }) {
  return (
    <>
      <section>
        <h2 className="mb-4 font-letter text-2xl">Good places to start</h2>
        <TemplateList templates={popular} showsOccasion />
      </section>
      {occasions.map((occasion) => {
        const templates = findTemplates(occasion);
        // On small screens, CSS hides the cards from the third on, and the button leads to the
        // full list. With 5 templates a phone shows 2 and the button, while a wider screen shows
        // all 5 without it. The 2 in the condition below and the `n+3` in the class must change
        // together.
        return (
          <section key={occasion} className="max-md:[&_li:nth-child(n+3)]:hidden">
            <h2 className="mb-4 font-letter text-2xl">
              {labelOf(occasion)}{' '}
              <span className="font-sans text-sm text-ink-soft">
                ({templates.length} templates)
              </span>
            </h2>
            <TemplateList templates={templates} />
            {templates.length > 2 && (
              <button
                type="button"
                className={`${SECONDARY_BUTTON_CLASS} mt-4 w-full md:hidden`}
                onClick={() => onViewAll(occasion)}
              >
                View all {occasionInSentence(labelOf(occasion))} templates
                <ArrowRight className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
              </button>
            )}
          </section>
        );
      })}
    </>
  );
}

type ListProps = { templates: GreetingTemplate[]; heading?: 'h2' | 'h3'; showsOccasion?: boolean };

/**
 * Cards are headed `h3` by default, because `Overview` puts them under its own `h2` headings. The
 * list of matches has no such heading, so the page passes `h2` there to avoid skipping a level.
 */
function TemplateList({ templates, heading: Heading = 'h3', showsOccasion }: ListProps) {
  const navigate = useNavigate();
  const { currentUser } = useAuth();
  const location = useLocation();
  function openEditor({ id, occasion, style, preview }: GreetingTemplate) {
    const additionalContext = asInspiration(preview);
    const picked = { occasion, style, templateId: id, additionalContext };
    // Whoever comes from the editor returns to their recipient and reminder.
    const opened = readableState(currentUser?.uid, location.state);
    // Later spreads win: `uid` is null unless `opened` brings one, and the picked template
    // replaces the occasion, style and context of an earlier visit. Putting `picked` first would
    // let the old values override the user's new choice.
    navigate('/greetings', { state: { uid: null, ...opened, ...picked } });
  }
  return (
    <ul className="grid grid-cols-1 gap-4 md:grid-cols-2">
      {templates.map((template) => (
        <li key={template.id} className={CARD_CLASS}>
          <Heading className="font-semibold wrap-anywhere">{template.title}</Heading>
          <p className="text-sm text-ink-soft">
            {showsOccasion && `${labelOf(template.occasion)} · `}Tone: {template.tone}
          </p>
          <p className="mt-3 line-clamp-2 font-letter">{template.preview}</p>
          <button
            type="button"
            aria-label={`Use this template: ${template.title}`}
            className={`${SECONDARY_BUTTON_CLASS} mt-4`}
            onClick={() => openEditor(template)}
          >
            Use this template
          </button>
        </li>
      ))}
    </ul>
  );
}
