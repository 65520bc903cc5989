/*
 * Renders the inputs for a message's recipient, occasion, style, language and details. It keeps no
 * state: values come from `form`, and each edit goes up through `change` as an object with just
 * the edited field. Occasion and style share a select that can also take free text, and its value
 * travels as one `Choice`.
 */
import { GREETING_LANGUAGES, GREETING_STYLES } from '#rules/messages/greetingOptions.ts';
import { ALL_OCCASION_OPTIONS } from '#rules/occasionOptions.ts';
import { Field, FieldFrame } from '../../../../components/ui/Field.tsx';
import { SelectField } from '../../../../components/ui/SelectField.tsx';
import { TAG_CLASS } from '../../../../components/ui/styles.ts';
import { type Choice, detailsOf, type EditorForm, listed } from './editorForm.ts';

/**
 * Without `usesAi`, the style and language fields are hidden but keep their values in the form.
 * The submit handler still needs a style that isn't empty, which the default "friendly" provides.
 */
type Props = { form: EditorForm; change: (fields: Partial<EditorForm>) => void; usesAi: boolean };

export function MessageFields({ form, change, usesAi }: Props) {
  // The details box shows `detailsOf(form)`, not `form.details`, so its text can change while a
  // name is typed: somebody with details of their own gets those. Edits go back as `details`, and
  // `changedForm` decides whether they belong to that person or to the shared text.
  return (
    <>
      <Field
        id="message-to"
        name="recipient"
        label="To"
        placeholder="Their name"
        value={form.recipient}
        onChange={({ target }) => change({ recipient: target.value })}
      />
      <ChoiceField
        noun="occasion"
        label="Occasion"
        options={ALL_OCCASION_OPTIONS}
        choice={form.occasion}
        onChange={(occasion) => change({ occasion })}
      />
      {usesAi && (
        <>
          <ChoiceField
            noun="style"
            label="Message style"
            options={GREETING_STYLES}
            choice={form.style}
            onChange={(style) => change({ style })}
          />
          <SelectField
            id="message-language"
            label={
              <>
                Language{' '}
                {form.language !== 'english' && (
                  <span className={`${TAG_CLASS} ml-1 font-normal`}>Multi-language</span>
                )}
              </>
            }
            options={GREETING_LANGUAGES}
            value={form.language}
            onChange={(language) => change({ language })}
          />
        </>
      )}
      <FieldFrame id="message-details" label="Details (optional)">
        {(control) => (
          <textarea
            {...control}
            rows={3}
            placeholder="Add any specific details you'd like to include"
            value={detailsOf(form)}
            onChange={({ target }) => change({ details: target.value })}
          />
        )}
      </FieldFrame>
    </>
  );
}

type ChoiceProps = {
  /**
   * Forms the element IDs as well as the labels: "occasion" gives `message-occasion`,
   * `message-custom-occasion` and "Custom occasion". Two fields on a page therefore need different
   * nouns.
   */
  noun: string;
  label: string;
  /**
   * No option may have the value "custom", which is added below and opens the text field.
   */
  options: readonly { value: string; label: string }[];
  choice: Choice;
  onChange: (choice: Choice) => void;
};

/** A select whose last option opens a text field. */
function ChoiceField({ noun, label, options, choice, onChange }: ChoiceProps) {
  // Picking any option goes through `listed`, which empties the custom text. "Custom..." gives `{
  // value: 'custom', custom: '' }`, typing "Promotion" then changes just `custom`, and going back
  // to a listed occasion drops the typed text.
  return (
    <div className="grid gap-3">
      <SelectField
        id={`message-${noun}`}
        label={label}
        options={[...options, { value: 'custom', label: 'Custom...' }]}
        value={choice.value}
        onChange={(value) => onChange(listed(value))}
      />
      {choice.value === 'custom' && (
        <Field
          id={`message-custom-${noun}`}
          label={`Custom ${noun}`}
          placeholder={`Enter custom ${noun}`}
          value={choice.custom}
          onChange={({ target }) => onChange({ ...choice, custom: target.value })}
        />
      )}
    </div>
  );
}
