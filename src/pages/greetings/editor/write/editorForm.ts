import { type DateKey, todayKey } from '#rules/civilDate.ts';
import { GREETING_LANGUAGES, GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import { GREETING_TEMPLATES, type GreetingTemplate } from '#rules/messages/greetingTemplates.ts';
import { readyOccasionKey } from '#rules/messages/readyOccasion.ts';
import { hasBelatedTemplate } from '#rules/messages/readyOccurrence.ts';
import { isDateId } from '#rules/messages/reminderPath.ts';
import { asInspiration, withoutInspiration } from '#rules/messages/templateGreeting.ts';
import { canonicalOccasionKey, withoutBelated } from '#rules/occasionOptions.ts';
import { isCalled } from '#rules/personName.ts';
import { recordOf, textOf } from '#rules/untrusted.ts';
import type { EditorState } from '../../../../utils/greetings/editorState.ts';
import { isAnotherRelative } from './whoseMessage.ts';

/** A select's value, with the text that counts when the value is "custom". */
export type Choice = { value: string; custom: string };

export type EditorForm = {
  recipient: string;
  occasion: Choice;
  style: Choice;
  language: string;
  template?: GreetingTemplate;
  /** The details for a recipient who has none of their own. */
  details: string;
  /** What `details` is reset to for the next recipient: an example with its blanks. */
  example: string;
  /** The relative whom the example is for, if known: "mom". */
  exampleFor?: string;
  /** The details that belong to somebody, the latest first. */
  own: { name: string; details: string }[];
};

type ReminderContext = NonNullable<EditorState['reminder']>;

export const listed = (value: string): Choice => ({ value, custom: '' });
const custom = (text: string): Choice => ({ value: 'custom', custom: text });
export const chosenText = (choice: Choice) =>
  choice.value === 'custom' ? choice.custom.trim() : choice.value;

export const emptyForm: EditorForm = {
  recipient: '',
  occasion: listed('birthday'),
  style: listed('friendly'),
  language: 'english',
  details: '',
  example: '',
  own: [],
};

/** Chooses an occasion by its key, name or label; any other text becomes a custom one. */
export function occasionChoice(text: string): Choice {
  const occasion = canonicalOccasionKey(text);
  return occasion ? listed(occasion) : custom(text);
}

/** "Belated birthday" for a birthday that has gone by, if late wishes are due. */
export function occasionOn(day: DateKey | undefined, occasion: string): string {
  const isLate =
    day && day < todayKey() && hasBelatedTemplate(readyOccasionKey({ eventType: occasion }));
  return isLate ? `Belated ${withoutBelated(occasion)}` : occasion;
}

const ownerOf = (form: EditorForm) => form.own.find(({ name }) => isCalled(form.recipient, name));

/** The details for the recipient. Dad gets none that quote an example for Mom. */
export function detailsOf(form: EditorForm): string {
  const { recipient, details, exampleFor } = form;
  const isForAnother = exampleFor && isAnotherRelative(recipient, exampleFor);
  return ownerOf(form)?.details ?? (isForAnother ? withoutInspiration(details) : details);
}

const withOwn = (form: EditorForm, name: string, details: string): EditorForm => ({
  ...form,
  own: [{ name, details }, ...form.own.filter((other) => other.name !== name)],
});

/** The form after a change. Another occasion takes away the example, which was for the old one. */
export function changedForm(
  form: EditorForm,
  { details, ...fields }: Partial<EditorForm>,
): EditorForm {
  const next = { ...form, ...fields };
  if (details !== undefined) {
    const owner = ownerOf(next);
    return owner ? withOwn(next, owner.name, details) : { ...next, details };
  }
  if (next.occasion.value === form.occasion.value) return next;
  const own = next.own.map((each) => ({ ...each, details: withoutInspiration(each.details) }));
  return { ...next, details: withoutInspiration(next.details), example: '', own };
}

/**
 * The form once a message is written: from then on its details are that recipient's, and another name
 * is somebody else's. Until then it may just be half typed, or corrected.
 */
export function writtenForm(form: EditorForm): EditorForm {
  if (ownerOf(form)) return form;
  const own = detailsOf(form);
  // An example for Mom stays for her after a message to Dad.
  const details = own === form.details ? form.example : form.details;
  return { ...withOwn(form, form.recipient, own), details };
}

/** The form after applying router state, which is untrusted: history can hold anything. */
export function applyEditorState(
  form: EditorForm,
  state: Record<string, unknown>,
  usesAi: boolean,
): EditorForm {
  const text = (name: keyof EditorState) => textOf(state[name]);
  const isIn = (options: readonly { value: string }[], name: keyof EditorState) =>
    options.some(({ value }) => value === text(name));
  const recipient = text('recipient');
  let next = changedForm(form, {
    template: GREETING_TEMPLATES.find(({ id }) => id === state.templateId),
    ...(recipient && { recipient }),
    ...(text('occasion') && { occasion: occasionChoice(text('occasion')) }),
    ...(text('style') && {
      style: (isIn(GREETING_STYLES, 'style') ? listed : custom)(text('style')),
    }),
    ...(isIn(GREETING_LANGUAGES, 'language') && { language: text('language') }),
  });
  const notes = next.template ? '' : text('additionalContext');
  if (notes) next = recipient ? withOwn(next, recipient, notes) : { ...next, details: notes };
  const example = next.template?.preview ?? text('message');
  if (!usesAi || !example || detailsOf(next)) return next;
  const details = asInspiration(example);
  // Without blanks, an example is for one person: "Happy birthday, Mom!"
  const isForAnybody = next.template || /\[.+\]/.test(example);
  const exampleFor = next.template ? undefined : text('messageFor');
  return { ...next, details, example: isForAnybody ? details : '', exampleFor };
}

export function readReminderContext(state: Record<string, unknown>): ReminderContext | undefined {
  const { eventId, dateKey, title, personName } = recordOf(state.reminder);
  if (!isDateId(eventId)) return;
  return {
    eventId,
    dateKey: textOf(dateKey),
    title: String(title ?? '').slice(0, 120),
    personName: textOf(personName),
  };
}
