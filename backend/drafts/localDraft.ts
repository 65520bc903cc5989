import { GREETING_TEMPLATES } from '#rules/messages/greetingTemplates.ts';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { readyOccasionKey } from '#rules/messages/readyOccasion.ts';
import { READY_TEMPLATES } from '#rules/messages/readyTemplates.ts';
import {
  defaultGreetingText,
  type GreetingDetails,
  greetingFromTemplate,
  inspirationIn,
  templatesFor,
} from '#rules/messages/templateGreeting.ts';
import { nameForOthers, readyFirstName } from '#rules/personName.ts';
import { fillName } from '#rules/textForms.ts';

/** Styles that suit any recipient, for when the requested one has nothing new. */
const safeStyles = ['heartfelt', 'inspiring', 'minimalist'];

type Draft = {
  message: string;
  /** Empty for a message that suits any style. */
  style: string;
};

/**
 * Picks an English message from the built-in templates, for a server without an AI service. It
 * avoids the texts that the user already has, so that a rewrite brings something new.
 */
export function localDraft(details: GreetingDetails, existing: readonly unknown[]): Draft {
  const { recipient, style, additionalContext } = details;
  const occasion = readyOccasionKey({ eventType: details.occasion });
  if (occasion === 'meeting') {
    return { message: defaultGreetingText({ ...details, occasion }), style: '' };
  }

  const firstName = readyFirstName(recipient);
  const variants = templatesFor(details);
  const forWork = style === 'professional' && variants.work;
  const ready = {
    message: fillName(forWork || variants.default, firstName),
    style: forWork ? style : '',
  };
  // Late wishes and words for a loss come in no other styles.
  const styled = GREETING_TEMPLATES.filter((each) => READY_TEMPLATES[each.occasion] === variants)
    .filter((each) => each.style === style || safeStyles.includes(each.style))
    .map((each) => ({ message: greetingFromTemplate(recipient, each.preview), style: each.style }));
  const fitting = [ready, ...styled];

  const picked = inspirationIn(additionalContext).replace(
    /\[name\]/gi,
    () => firstName || nameForOthers(recipient),
  );
  // The length comes first: many [name]s make a text so long that a pattern takes seconds on it.
  const isSendable = picked.length <= READY_MESSAGE_MAX_LENGTH && !/\[.+\]/.test(picked);
  const wanted = [
    { message: isSendable ? greetingFromTemplate(recipient, picked) : '', style: '' },
    ...styled.filter((draft) => draft.style === style),
  ];

  const isTaken = ({ message }: Draft) => existing.includes(message);
  // A rewrite deletes the text before it: going on from there doesn't return to that one.
  const next = fitting.slice(fitting.findLastIndex(isTaken) + 1);
  const candidates = [...wanted, ...next, ...fitting].filter(({ message }) => message);
  return candidates.find((draft) => !isTaken(draft)) ?? candidates[0] ?? ready;
}
