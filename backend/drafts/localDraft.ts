import { GREETING_TEMPLATES } from '#rules/messages/greetingTemplates.ts';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { readyOccasionKey } from '#rules/messages/readyOccasion.ts';
import { READY_TEMPLATES } from '#rules/messages/readyTemplates.ts';
import {
  defaultGreetingText,
  type GreetingDetails,
  greetingFromTemplate,
  inspirationIn,
} from '#rules/messages/templateGreeting.ts';
import { fillName } from '#rules/textForms.ts';

/** Styles that suit any recipient, for when the requested one has nothing new. */
const safeStyles = ['heartfelt', 'inspiring', 'minimalist'];

/**
 * Writes an English message from the built-in templates, for a server without an AI service.
 * It avoids the texts that the user already has, so that a rewrite brings something new.
 */
export function localDraft(details: GreetingDetails, existing: readonly unknown[]): string {
  const { recipient, style, additionalContext } = details;
  const occasion = readyOccasionKey({ eventType: details.occasion });
  if (occasion === 'meeting') return defaultGreetingText({ ...details, occasion });

  const inStyle = (wanted: string) =>
    GREETING_TEMPLATES.filter((each) => each.occasion === occasion && each.style === wanted).map(
      ({ preview }) => greetingFromTemplate(recipient, preview),
    );
  const variants = READY_TEMPLATES[occasion] ?? READY_TEMPLATES.other;
  const ready = fillName(
    (style === 'professional' && variants.work) || variants.default,
    recipient,
  );
  const picked = inspirationIn(additionalContext).replace(/\[name\]/gi, () => recipient);
  // The length comes first: many [name]s make a text so long that a pattern takes seconds on it.
  const isSendable = picked.length <= READY_MESSAGE_MAX_LENGTH && !/\[.+\]/.test(picked);

  const candidates = [
    isSendable ? greetingFromTemplate(recipient, picked) : '',
    ...inStyle(style),
    ready,
    ...safeStyles.flatMap(inStyle),
  ].filter(Boolean);
  return candidates.find((text) => !existing.includes(text)) ?? candidates[0] ?? ready;
}
