/*
 * Lists a template's example messages as cards, with a button to copy the text and, on most
 * templates, a link that opens it for use. Templates found in FORGOT_PAGES get no such link.
 * Whether the visitor is signed in decides where the link leads and whether the message travels
 * along in the router state.
 */
import { Link } from 'react-router';
import { CopyMessageButton } from '../../components/public/messages/CopyMessageButton.tsx';
import { CARD_CLASS, LINK_CLASS } from '../../components/ui/styles.ts';
import { FORGOT_PAGES } from '../../content/templates/forgotPages.ts';
import type { TemplateExample, TemplateRecord } from '../../content/templates/template.ts';
import { track } from '../../utils/analytics/track.ts';
import { trackClick } from '../../utils/analytics/trackClick.ts';
import { useSavedSession } from '../../utils/browser/savedSession.ts';
import type { EditorState } from '../../utils/greetings/editorState.ts';
import { exampleFor, templateOccasion, templateUseMessageLink } from './templateLinks.ts';

export function Examples({ slug, record }: { slug: string; record: TemplateRecord }) {
  // Holds the slug itself for a page in FORGOT_PAGES and is undefined otherwise, so it serves both
  // as a value for analytics and as the switch that hides the link below.
  const forgotPage = FORGOT_PAGES[slug] && slug;
  return (
    <section id="examples">
      <h2 className="mb-6 font-letter text-2xl">{record.examplesHeading ?? 'Example messages'}</h2>
      <ul className="-mb-5 gap-5 md:columns-2">
        {record.examples.map((example, index) => (
          <li key={example.text} className={`mb-5 break-inside-avoid ${CARD_CLASS}`}>
            <p className="text-sm text-ink-soft">{example.type}</p>
            <p className="mt-1 font-letter text-lg text-pretty">
              "<span data-message="">{example.text}</span>"
            </p>
            <div className="mt-4 flex flex-wrap items-center gap-x-5">
              <CopyMessageButton
                text={example.text}
                label={example.type}
                index={index}
                source="template_example"
                analytics={{ template: slug, tone: example.type, forgotPage }}
              />
              {!forgotPage && <UseMessageLink slug={slug} example={example} index={index} />}
            </div>
          </li>
        ))}
      </ul>
    </section>
  );
}

type LinkProps = { slug: string; example: TemplateExample; index: number };

/**
 * A component of its own so that the session hook and the link's data are worked out per example.
 */
function UseMessageLink({ slug, example, index }: LinkProps) {
  const signedIn = useSavedSession();
  const destination = templateUseMessageLink(slug, example, signedIn);
  const occasion = templateOccasion(slug);
  // Describes a fresh message for the editor, filled with the example's text, the person it is for
  // and the occasion. It is handed over for signed-in visitors alone; others get a link without
  // router state.
  const editorState: EditorState = {
    uid: null,
    message: example.text,
    messageFor: exampleFor(slug, example),
    occasion,
  };
  // Sends two events for one click, sharing the template and the destination. They carry different
  // source values, so keep those out of the shared fields.
  function report() {
    const fields = { template: slug, destination };
    const intent = { source: 'template_example', tone: example.type, exampleIndex: index };
    track('template_message_intent', { ...fields, ...intent });
    trackClick('template_example_use', { ...fields, source: 'template_example_use' });
  }
  return (
    <Link
      to={destination}
      // The editor takes the message from the router state; the query only says where it came from.
      state={signedIn ? editorState : undefined}
      aria-label={`Use this message: ${example.type}`}
      onClick={report}
      className={LINK_CLASS}
    >
      Use this message
    </Link>
  );
}
