/*
 * Shows whether the user allows AI drafts and lets them withdraw that consent. The stored answer
 * is read when the section mounts or the user changes, and it decides between the allowed, off and
 * failed views. Turning consent off saves first, then changes the view and moves the focus to the
 * privacy link.
 */
import { useEffect, useRef, useState } from 'react';
import { SiteLink } from '../../../components/site/SiteLink.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { LINK_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import { focusIfFree } from '../../../utils/browser/focusIfFree.ts';
import { aiPrivacyLink, readAiConsent, saveAiConsent } from '../../../utils/greetings/aiConsent.ts';
import { onDrafting, SERVICE_PROVIDERS } from '../../../utils/site/serviceProviders.ts';
import { Section } from './Section.tsx';

/**
 * The section looks up `allowed` and `off`, and the same names with `Detail` added, by its state
 * value. Renaming a state means renaming these keys as well.
 */
const AI_DRAFTS_TEXT = {
  title: 'AI drafts',
  allowed: 'AI drafts: allowed',
  allowedDetail: `${onDrafting('When you ask for an AI draft,')} Tivalune sends the person's name, the occasion, the style and language, and any notes you add to ${SERVICE_PROVIDERS.ai.name}, an outside AI service in ${SERVICE_PROVIDERS.ai.location}.`,
  off: 'AI drafts: off',
  offDetail: 'Tivalune asks before it sends anything to the AI writer.',
  turnOff: 'Turn off',
  turnedOff:
    'AI drafts are off. Tivalune will ask before it sends anything to the AI writer again. Drafts you already saved stay.',
  loadFailed: 'Tivalune could not load this setting. Refresh the page to try again.',
  link: 'How Tivalune handles this',
};

/** Consent can only be withdrawn here. It is asked for where a draft is requested. */
export function AiDraftsSection({ uid }: { uid: string }) {
  const [state, setState] = useState<'loading' | 'allowed' | 'off' | 'failed'>('loading');
  // The link is rendered in every visible state, so it can take the focus when the button goes
  // away.
  const link = useRef<HTMLAnchorElement>(null);
  useEffect(() => {
    // A failed read gets its own state: showing "off" would claim something about the consent that
    // is not known.
    readAiConsent(uid).then(
      (granted) => setState(granted ? 'allowed' : 'off'),
      () => setState('failed'),
    );
  }, [uid]);

  const turnOff = useAction(
    async () => {
      // Noted before the save, because the button is disabled while the action runs and may have
      // lost the focus by the time it ends.
      const from = [document.activeElement];
      // Saving comes first. If it fails, the state stays `allowed` and the button remains for
      // another try.
      await saveAiConsent(uid, false);
      setState('off');
      // The pressed button is about to disappear.
      focusIfFree(link.current, { from });
    },
    { failed: 'AI drafts are still allowed.', done: AI_DRAFTS_TEXT.turnedOff },
  );

  // Nothing shows while loading, which avoids a flash of the wrong state. In the Mac App Store
  // build the section appears only while consent is on, so there is something to withdraw.
  if (state === 'loading' || (isMacAppStoreBuild() && state !== 'allowed')) return null;
  return (
    <Section title={AI_DRAFTS_TEXT.title}>
      {state === 'failed' ? (
        <p>{AI_DRAFTS_TEXT.loadFailed}</p>
      ) : (
        <div>
          <p className="font-semibold">{AI_DRAFTS_TEXT[state]}</p>
          {!turnOff.notice && <p className="mt-1">{AI_DRAFTS_TEXT[`${state}Detail`]}</p>}
        </div>
      )}
      {state === 'allowed' && (
        <Button
          className={`${SECONDARY_BUTTON_CLASS} justify-self-start`}
          disabled={turnOff.busy}
          onClick={turnOff.run}
        >
          {turnOff.busy ? 'Turning off…' : AI_DRAFTS_TEXT.turnOff}
        </Button>
      )}
      <Message tone="success">{turnOff.notice}</Message>
      <Message tone="error">{turnOff.error}</Message>
      <SiteLink ref={link} to={aiPrivacyLink()} className={`${LINK_CLASS} justify-self-start`}>
        {AI_DRAFTS_TEXT.link}
      </SiteLink>
    </Section>
  );
}
