import { GREETING_LANGUAGES, GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import { GREETING_TEMPLATES, type GreetingTemplate } from '#rules/messages/greetingTemplates.ts';
import { isDateId } from '#rules/messages/reminderPath.ts';
import { asInspiration, withoutInspiration } from '#rules/messages/templateGreeting.ts';
import { canonicalOccasionKey } from '#rules/occasionOptions.ts';
import { isRecord } from '#rules/untrusted.ts';
import type { EditorState } from '../../../../utils/greetings/editorState.ts';

/** A select's value, with the text that counts when the value is "custom". */
export type Choice = { value: string; custom: string };

export type EditorForm = {
  recipient: string;
  /** The recipient's record, if they are a saved person. */
  contactId?: string;
  occasion: Choice;
  style: Choice;
  language: string;
  details: string;
  template?: GreetingTemplate;
};

export type ReminderContext = NonNullable<EditorState['reminder']>;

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
};

/** Chooses an occasion by its key, name or label; any other text becomes a custom one. */
export function occasionChoice(text: string): Choice {
  const occasion = canonicalOccasionKey(text);
  return occasion ? listed(occasion) : custom(text);
}

/**
 * The form after a change. Another occasion takes away the example, which was for the old one, and
 * another name the person's record.
 */
export function changedForm(form: EditorForm, fields: Partial<EditorForm>): EditorForm {
  const isOther = fields.occasion && fields.occasion.value !== form.occasion.value;
  const details = isOther ? withoutInspiration(form.details) : form.details;
  const isSamePerson = (fields.recipient ?? form.recipient).trim() === form.recipient.trim();
  const contactId = isSamePerson ? form.contactId : undefined;
  return { ...form, details, contactId, ...fields };
}

/** The form after applying router state, which is untrusted: history can hold anything. */
export function applyEditorState(form: EditorForm, state: unknown, usesAi: boolean): EditorForm {
  if (!isRecord(state)) return form;
  const text = (name: keyof EditorState) => (typeof state[name] === 'string' ? state[name] : '');
  const isIn = (options: readonly { value: string }[], name: keyof EditorState) =>
    options.some(({ value }) => value === text(name));
  const next = changedForm(form, {
    template: GREETING_TEMPLATES.find(({ id }) => id === state.templateId),
    ...(text('recipient') && {
      recipient: text('recipient'),
      contactId: text('contactId') || undefined,
    }),
    ...(text('occasion') && { occasion: occasionChoice(text('occasion')) }),
  });
  if (text('style')) next.style = (isIn(GREETING_STYLES, 'style') ? listed : custom)(text('style'));
  if (isIn(GREETING_LANGUAGES, 'language')) next.language = text('language');
  if (!next.template) next.details = text('additionalContext') || next.details;
  const example = next.template?.preview ?? text('message');
  if (usesAi && example && !next.details) next.details = asInspiration(example);
  return next;
}

export function readReminderContext(state: unknown): ReminderContext | undefined {
  const { eventId, dateKey, title } =
    isRecord(state) && isRecord(state.reminder) ? state.reminder : {};
  if (!isDateId(eventId)) return;
  return {
    eventId,
    dateKey: typeof dateKey === 'string' ? dateKey : '',
    title: String(title ?? '').slice(0, 120),
  };
}
