import { occasionInSentence } from '../occasionDisplay.ts';
import { occasionOption, withoutBelated } from '../occasionOptions.ts';
import { readyFirstName } from '../personName.ts';
import { fillName, literal } from '../textForms.ts';
import { isSad, readyOccasionKey, sadNotes } from './readyOccasion.ts';
import {
  BELATED_TEMPLATES,
  QUIET_TEMPLATES,
  READY_TEMPLATES,
  type ReadyOccasion,
} from './readyTemplates.ts';

/** What a message is written from, by a template or by the AI service. */
export type GreetingDetails = {
  recipient: string;
  occasion: string;
  style: string;
  additionalContext: string;
};

const inspirationLead = 'Use this as inspiration: ';

/** The details that ask for a draft like the given text. */
export const asInspiration = (text: string): string => `${inspirationLead}"${text}"`;

/** Finds that text. It can hold quotation marks of its own: a pair opens at the start of a word. */
const inspiration = new RegExp(
  `^${inspirationLead}"((?:[^"]|(?<=[\\s(]|^${inspirationLead}")"[^"]+")+)"\\s*`,
);

/** The text that `asInspiration` quoted; empty for other details. */
export const inspirationIn = (details: string): string => inspiration.exec(details)?.[1] ?? '';

/** The details without that text, in which blanks may have been filled since. */
export const withoutInspiration = (details: string): string => details.replace(inspiration, '');

/** The placeholders in a quoted text that only the user can fill: "[dish]", not "[name]". */
export const blanksIn = (details: string): string[] => [
  ...new Set(inspirationIn(details).match(/\[(?!name\])[^[\]]+\]/gi)),
];

const letterTo = (recipient: string, body: string) => {
  const name = readyFirstName(recipient.trim());
  return name ? `Dear ${name},\n\n${body}` : body;
};

/** A template's text as a finished message; empty if nothing is left of the text. */
export function greetingFromTemplate(recipient: string, templateText: string): string {
  const text = templateText
    .trim()
    .replace(/(\.{3}|…)$/, '')
    .replace(/(?<![,;:\s])[,;:\s]+$/, '');
  if (!text) return '';
  const body = /[.!?]$/.test(text) ? text : `${text}.`;
  return letterTo(recipient, body);
}

/** Turns "Congratulate Ana on X and thank her for Y" into its sentences; else empty. */
function professionalCongratulations(name: string, details: string): string {
  const firstName = literal(name.split(/\s+/)[0] ?? '');
  const [achievement, thanks] = details
    .replace(new RegExp(`^congratulate\\s+${firstName}\\s+(?:for|on)\\s+`, 'i'), '')
    .replace(/^congratulate\s+(?:them|him|her)\s+(?:for|on)\s+/i, '')
    .split(/\sand\s+thank\s+(?:them|him|her)\s+for\s+/i)
    .map((part) => part.trim().replace(/(?<![.!?])[.!?]+$/, ''))
    .map((part) => part.charAt(0).toLowerCase() + part.slice(1));
  if (!achievement || !thanks) return '';
  return `Congratulations on ${achievement}. Thank you for ${thanks}. Your steady leadership made a real difference.`;
}

type Asked = Pick<GreetingDetails, 'occasion' | 'additionalContext'>;

/** Whether the details tell of a loss; a person's notes are among them. */
const hasSadDetails = ({ additionalContext }: Asked, occasion: ReadyOccasion) =>
  sadNotes({ notes: withoutInspiration(additionalContext) }, occasion);

/** The built-in messages for an occasion, also in the user's own words, such as "Belated birthday". */
export function templatesFor(asked: Asked) {
  const eventType = withoutBelated(asked.occasion);
  const occasion = readyOccasionKey({ eventType });
  const isQuiet = occasion === 'other' && isSad({ eventType });
  if (isQuiet || hasSadDetails(asked, occasion)) return QUIET_TEMPLATES;
  const belated = eventType !== asked.occasion && BELATED_TEMPLATES[occasion];
  if (belated) return belated;
  return READY_TEMPLATES[occasion] ?? READY_TEMPLATES.other;
}

/** Occasions that nobody wishes "a wonderful" one of. */
const withoutWishes = new Set<ReadyOccasion>(['sympathy', 'getWell', 'thankYou']);

/** The simple message for an occasion, used when no template was picked. */
export function defaultGreetingText(details: GreetingDetails): string {
  const name = details.recipient.trim();
  const typed = details.occasion.trim().toLowerCase();
  const occasion = readyOccasionKey({ eventType: typed });
  const option = occasionOption(typed);
  const isOwnWords = typed !== '' && !option;
  if (isOwnWords || withoutWishes.has(occasion) || hasSadDetails(details, occasion)) {
    return fillName(templatesFor(details).default, readyFirstName(name));
  }

  const word = occasionInSentence(option?.label ?? '');
  const letter = (body: string) => letterTo(name, `${body}\n\nWarm regards,`);
  if (word === 'congratulations' && details.style.trim().toLowerCase() === 'professional') {
    const body = professionalCongratulations(name, details.additionalContext.trim());
    if (body) return letter(body);
  }
  if (word === 'meeting') {
    return letter("Thank you for making time to meet. I'm looking forward to it.");
  }
  return letter(`Wishing you a wonderful ${word || 'occasion'}. May your day be filled with joy.`);
}
