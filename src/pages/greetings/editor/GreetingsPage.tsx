/*
 * Draws the page on which a signed-in user writes messages and manages the saved ones. Editor
 * loads the greetings and the AI consent and hands both to the form and to the list, so the two
 * work on the same data. Either side can report a greeting as a template through onTemplate, and
 * the list then marks that one.
 */
import { type ReactNode, useState } from 'react';
import { Link } from 'react-router';
import { type AiConsent, useAiConsent } from '../../../components/greetings/useAiConsent.tsx';
import { SEO } from '../../../components/head/SEO.tsx';
import { LINK_CLASS, TAG_CLASS, WORKSPACE_PAGE_CLASS } from '../../../components/ui/styles.ts';
import { useGreetings } from '../../../hooks/useGreetings.ts';
import { useAuth } from '../../../utils/account/useAuth.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import type { Greeting } from '../../../utils/greetings/savedGreetings.ts';
import { YourMessages } from './list/YourMessages.tsx';
import { NewMessage } from './write/NewMessage.tsx';
import { useEditorForm } from './write/useEditorForm.ts';

/** The message editor. The app-store build has no AI drafts and writes from templates. */
export default function GreetingsPage() {
  const { currentUser } = useAuth();
  // The key remounts the editor when another account signs in, so no typed text or template mark
  // carries over from the previous one. Without a user nothing is drawn.
  return currentUser && <Editor key={currentUser.uid} uid={currentUser.uid} />;
}

/**
 * Owns the state that the form and the list share. YourMessages is created here and passed down as
 * children: when Writing redraws for a keystroke, it still holds the same element, and React can
 * skip the list.
 */
function Editor({ uid }: { uid: string }) {
  const { greetings, error } = useGreetings(uid);
  const consent = useAiConsent(uid);
  /** The latest draft, if it is a template. */
  const [templateId, setTemplateId] = useState('');
  return (
    <div className={WORKSPACE_PAGE_CLASS}>
      <SEO title="Write a message" path="/greetings" noIndex />
      <Writing uid={uid} consent={consent} greetings={greetings} onTemplate={setTemplateId}>
        <YourMessages
          uid={uid}
          consent={consent}
          greetings={greetings}
          loadError={error}
          templateId={templateId}
          onTemplate={setTemplateId}
        />
      </Writing>
      {consent.aiConsentDialog}
    </div>
  );
}

type Props = {
  uid: string;
  consent: AiConsent;
  /**
   * Undefined while loading, which isn't the same as empty: isFirst below is true only for a
   * loaded list of length 0.
   */
  greetings?: Greeting[];
  onTemplate: (greetingId: string) => void;
  /** Beside the form. It isn't drawn again while the user types. */
  children: ReactNode;
};

/** The page's head and the form. */
function Writing({ uid, consent, greetings, onTemplate, children }: Props) {
  const usesAi = !isMacAppStoreBuild();
  // Kept in Writing and not in Editor, because form state held one level up would redraw the whole
  // list at each keystroke.
  const editing = useEditorForm({ uid, usesAi, greetings });
  return (
    <>
      <div className="flex flex-wrap items-end justify-between gap-x-6 gap-y-1">
        <div>
          <div className="flex flex-wrap items-center gap-x-3">
            <h1 className="font-letter text-3xl">Write a message</h1>
            {usesAi && <span className={TAG_CLASS}>AI mode</span>}
          </div>
          <p className="mt-2 text-ink-soft">
            {usesAi
              ? 'Write an AI draft for any occasion, then send it, copy it or share it.'
              : 'Create a message from a template, then copy it, send it or save it for later.'}
          </p>
        </div>
        <nav aria-label="Messages" className="flex flex-wrap gap-x-6">
          <Link to="/delivery-tracking" className={LINK_CLASS}>
            Sent messages
          </Link>
          <Link to="/greeting-templates" state={editing.templateState} className={LINK_CLASS}>
            Browse templates
          </Link>
        </nav>
      </div>
      <div className="mt-5 grid grid-cols-1 items-start gap-x-12 gap-y-9 sm:mt-9 lg:grid-cols-[24rem_minmax(0,1fr)]">
        <NewMessage
          uid={uid}
          editing={editing}
          consent={consent}
          isFirst={greetings?.length === 0}
          onTemplate={onTemplate}
        />
        {children}
      </div>
    </>
  );
}
