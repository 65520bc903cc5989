/*
 * Draws the fields of a date for two owners, the add form and the edit dialog, and holds no form
 * values itself. Values come in through props, and each edit goes out as a partial change that the
 * owner merges. Edits pass through one local function that drops them during a save. The mode
 * picks wording, options and the kind of date input, while the app-store build leaves out style
 * and language.
 */
import { type RefObject, useId } from 'react';
import type { SavedEvent } from '#rules/dateData.ts';
import { Field, FieldFrame } from '../../../components/ui/Field.tsx';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { FIELD_CLASS, LABEL_CLASS } from '../../../components/ui/styles.ts';
import { isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import {
  type DateFormValues,
  languageChoices,
  occasionChoices,
  recurrenceChoices,
  startingRecurrence,
  styleChoices,
} from './dateForm.ts';
import { NaturalDateInput } from './NaturalDateInput.tsx';

type Props = {
  mode: 'add' | 'edit';
  /** The date being edited. */
  stored?: SavedEvent;
  values: DateFormValues;
  /**
   * Receives only the fields that change. Values that belong together, such as an occasion and its
   * custom text, arrive in one call.
   */
  onChange: (change: Partial<DateFormValues>) => void;
  dateError?: string;
  /**
   * Attached to whichever date input is shown, the natural-language one when adding or the
   * browser's own when editing.
   */
  dateRef: RefObject<HTMLInputElement | null>;
  saving: boolean;
};

/** What differs between the add form and the edit form. */
const wordsFor = {
  add: {
    name: 'Their name (optional)',
    namePlaceholder: 'Mom, John, Aunt May',
    occasions: [{ value: '', label: 'Choose an occasion', disabled: true }, ...occasionChoices],
    styles: styleChoices,
    stylePlaceholder: 'Describe your own style',
  },
  edit: {
    name: 'Their name',
    namePlaceholder: 'Who is this for?',
    occasions: occasionChoices,
    stylePlaceholder: 'Style name...',
    styles: styleChoices.filter(({ value }) =>
      ['friendly', 'formal', 'funny', 'heartfelt', 'custom'].includes(value),
    ),
  },
};

/**
 * A missing hint must be spelled out as undefined in `edit`, so that all three entries have the
 * same shape for the code that reads them.
 */
const notesFor = {
  add: {
    label: 'Additional context (optional)',
    placeholder:
      'e.g., "It\'s for my wife\'s birthday; she loves hiking, wine, and bad puns." Or: "It\'s his 10-year work anniversary, and he\'s a Star Wars nerd and team lead."',
    hint: 'Add specific details about the person or occasion to make the message more personal.',
  },
  /** Set in the app-store build, which doesn't generate messages from these fields. */
  plain: {
    label: 'Notes (optional)',
    placeholder: 'Gift ideas, a nickname, anything to remember',
    hint: 'Anything you want to remember, like gift ideas or a nickname.',
  },
  edit: { label: 'Notes', placeholder: 'Details to include in your message…', hint: undefined },
};

/** A date's fields, shared by the add form and the edit dialog. */
export function DateFormFields(props: Props) {
  const { mode, stored, values, dateError, dateRef, saving } = props;
  // Prefix for the field ids, so that labels still point to their own inputs if two sets of fields
  // are on the page. The add form's date input has a fixed id instead.
  const id = useId();
  const words = wordsFor[mode];
  // Also affects the layout: in edit mode the date spans both columns when styles are shown, so
  // occasion and style share the next row. Without styles, date and occasion share one.
  const hasStyles = !isMacAppStoreBuild();
  // Only the add form has separate wording for the app-store build; the edit dialog uses `edit` in
  // both builds.
  const notes = notesFor[mode === 'add' && !hasStyles ? 'plain' : mode];
  // Read-only text inputs already refuse typing, but the selects and radio buttons here get no
  // such attribute. This check is what keeps their values fixed while a save is running.
  const change = (values: Partial<DateFormValues>) => {
    if (!saving) props.onChange(values);
  };
  // The argument serves as id suffix, as key into `values` and as key of the reported change, so
  // it has to be a field name of DateFormValues.
  const textOf = (name: 'name' | 'contactName' | 'customOccasion' | 'customStyle') => ({
    id: `${id}-${name}`,
    value: values[name],
    readOnly: saving,
    autoComplete: 'off',
    onChange: ({ target }: { target: HTMLInputElement }) => change({ [name]: target.value }),
  });

  // Picking an occasion also empties the custom text, so returning to "Custom..." starts with a
  // blank field. The custom style text is kept when another style is picked.
  return (
    <div className="grid grid-cols-1 gap-5 sm:grid-cols-2">
      <Field
        {...textOf('name')}
        label="Name of the date"
        placeholder="e.g. Mom's birthday"
        required
      />
      <Field
        {...textOf('contactName')}
        label={words.name}
        placeholder={words.namePlaceholder}
        hint="Your ready message uses this name."
      />
      {mode === 'add' ? (
        <NaturalDateInput
          id="event-date"
          label="Date"
          inputRef={dateRef}
          value={values.date}
          error={dateError}
          readOnly={saving}
          text={values.dateText}
          onChange={change}
        />
      ) : (
        <Field
          id={`${id}-date`}
          ref={dateRef}
          type="date"
          label="Date"
          className={hasStyles ? 'sm:col-span-2' : undefined}
          required
          value={values.date}
          error={dateError}
          readOnly={saving}
          onChange={({ target }) => change({ date: target.value })}
        />
      )}
      <div className="grid content-start gap-5">
        <SelectField<string>
          id={`${id}-occasion`}
          label="Occasion"
          options={words.occasions}
          value={values.eventType}
          onChange={(eventType) => change({ eventType, customOccasion: '' })}
        />
        {values.eventType === 'custom' && (
          <Field
            {...textOf('customOccasion')}
            label="Custom occasion"
            placeholder="e.g. Housewarming"
          />
        )}
      </div>
      {hasStyles && (
        <div className="grid content-start gap-5">
          <SelectField<string>
            id={`${id}-style`}
            label="Message style"
            options={offered(words.styles, values.greetingStyle)}
            value={values.greetingStyle}
            onChange={(greetingStyle) => change({ greetingStyle })}
          />
          {values.greetingStyle === 'custom' && (
            <Field
              {...textOf('customStyle')}
              label="Your own style"
              placeholder={words.stylePlaceholder}
            />
          )}
        </div>
      )}
      {hasStyles && mode === 'add' && (
        <SelectField<string>
          id={`${id}-language`}
          label="Language"
          options={languageChoices}
          value={values.language}
          onChange={(language) => change({ language })}
        />
      )}
      <Repeats {...{ mode, stored, values, saving }} onChange={change} />
      <FieldFrame {...notes} id={`${id}-notes`} className="sm:col-span-2">
        {(control) => (
          <textarea
            {...control}
            rows={mode === 'add' ? 4 : 3}
            placeholder={notes.placeholder}
            value={values.notes}
            readOnly={saving}
            onChange={({ target }) => change({ notes: target.value })}
          />
        )}
      </FieldFrame>
    </div>
  );
}

/** The standard options, plus the date's current value if it isn't among them. */
function offered(choices: typeof styleChoices, chosen: string) {
  // Searches the full list, since the edit dialog offers a shorter one that may lack the stored
  // style. A style that is in neither was already turned into "custom" by `dateToForm`.
  const own = styleChoices.find(({ value }) => value === chosen);
  // `includes` compares objects by identity. It works because the shorter list is filtered from
  // `styleChoices` and holds the same objects; copies would make the chosen style appear twice.
  return own && !choices.includes(own) ? [own, ...choices] : choices;
}

/**
 * The `onChange` passed in is the guarded `change` above, so the radio buttons and the number
 * input need no check of their own.
 */
type RepeatsProps = Pick<Props, 'mode' | 'stored' | 'values' | 'onChange' | 'saving'>;

function Repeats({ mode, stored, values, onChange, saving }: RepeatsProps) {
  // Also the radio group's name, which keeps two of these groups on one page from clearing each
  // other's selection.
  const id = useId();
  const { recurrenceCustomDays } = values;
  // Until the user chooses, the selected option is worked out from the occasion and the day and is
  // not written to the form. A new date named "Kate's wedding" shows One-time, and changes along
  // with the name or occasion.
  const recurrence = values.recurrence || startingRecurrence(values, stored);
  // Shared by the two places for the number of days: inside the radio label when editing, in a
  // field below the options when adding.
  const days = {
    type: 'number',
    min: 1,
    max: 365,
    value: recurrenceCustomDays,
    readOnly: saving,
    // Kept as typed text, so the input can be empty for a moment; `formToDate` converts it and
    // takes 14 for an empty one.
    onChange: ({ target }: { target: HTMLInputElement }) =>
      onChange({ recurrenceCustomDays: target.value }),
  };
  // The number input exists only while this option is selected; otherwise the label reads as plain
  // text.
  const everyDays = (
    <>
      Custom (every{' '}
      {recurrence === 'custom' ? (
        <input
          {...days}
          aria-label="Repeat every how many days"
          placeholder="14"
          className={`${FIELD_CLASS} max-w-20`}
        />
      ) : (
        14
      )}{' '}
      days)
    </>
  );
  // Selecting the custom option fills in the days in the same change: an empty value becomes 14,
  // while an earlier 30 stays 30.
  return (
    <fieldset className="sm:col-span-2">
      <legend className={LABEL_CLASS}>Repeats</legend>
      <div className="flex flex-wrap gap-x-6">
        {recurrenceChoices.map(({ value, label }) => (
          <label key={value} className="inline-flex min-h-11 items-center gap-2.5">
            <input
              type="radio"
              name={id}
              className="size-5 shrink-0"
              checked={value === recurrence}
              onChange={() =>
                onChange({
                  recurrence: value,
                  ...(value === 'custom' && { recurrenceCustomDays: recurrenceCustomDays || '14' }),
                })
              }
            />
            {mode === 'edit' && value === 'custom' ? everyDays : label}
          </label>
        ))}
      </div>
      {mode === 'add' && recurrence === 'custom' && (
        <Field
          {...days}
          id={`${id}-days`}
          label="Repeat every how many days"
          placeholder="e.g. 14"
          className="mt-2 max-w-60"
        />
      )}
    </fieldset>
  );
}
