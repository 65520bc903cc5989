/*
 * Draws the controls for the personal fields, template, branding and format, and keeps no state of
 * its own. Changes to the settings leave as functions that derive the next settings from the
 * current ones, while the format leaves as a plain value. The parent applies both and passes the
 * new values back, which is what updates the controls.
 */
import { Checkbox } from '../../../components/ui/Checkbox.tsx';
import { ChipField } from '../../../components/ui/ChipField.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { SIGNATURE_TEMPLATES } from '../../../content/tools/signatureTemplates.ts';
import type { SignatureFormat } from './signature.ts';
import type { SignatureSettings } from './signatureSettings.ts';

/**
 * Each row holds the settings key, the label, the placeholder and the browser's autofill token.
 * The const assertion keeps the keys as literal types, so they can index userInfo, and the row
 * order is the order on screen.
 */
const fields = [
  ['name', 'Full name', 'Taylor Morgan', 'name'],
  ['title', 'Job title (optional)', 'Marketing Manager', 'organization-title'],
  ['company', 'Company (optional)', 'Acme Inc.', 'organization'],
] as const;

/**
 * Without the const assertion the values would widen to string and no longer fit SignatureFormat.
 */
const formats = [
  { value: 'html', label: 'HTML (rich)' },
  { value: 'text', label: 'Plain text' },
] as const;

type Props = {
  settings: SignatureSettings;
  /**
   * Takes an updater, not a finished object, so an edit builds on the latest settings even when
   * several changes are queued before a render.
   */
  onChange: (update: (current: SignatureSettings) => SignatureSettings) => void;
  format: SignatureFormat;
  /**
   * Kept apart from onChange because the format isn't a member of the settings.
   */
  onFormat: (format: SignatureFormat) => void;
};

/**
 * Each updater copies what it doesn't change: typing a title replaces only that key and leaves the
 * name, company, template and branding as they were. If the stored template id matches no
 * template, no radio button is checked until one is picked. The format handler ignores an empty
 * choice, so one of the two formats stays selected.
 */
export function SignatureForm({ settings, onChange, format, onFormat }: Props) {
  return (
    <div className="space-y-10">
      <section className="space-y-4">
        <h2 className="font-letter text-xl">Personal Information</h2>
        {fields.map(([field, label, placeholder, autoComplete]) => (
          <Field
            key={field}
            id={`email-signature-${field}`}
            label={label}
            placeholder={placeholder}
            autoComplete={autoComplete}
            value={settings.userInfo[field]}
            onChange={({ target: { value } }) =>
              onChange((now) => ({ ...now, userInfo: { ...now.userInfo, [field]: value } }))
            }
          />
        ))}
      </section>
      <fieldset>
        <legend className="mb-2">
          <h2 className="font-letter text-xl">Template Style</h2>
        </legend>
        {SIGNATURE_TEMPLATES.map(({ id, name, description }) => (
          <label key={id} className="flex cursor-pointer gap-3 py-2">
            <input
              type="radio"
              name="template"
              value={id}
              checked={settings.template === id}
              onChange={() => onChange((now) => ({ ...now, template: id }))}
              className="mt-0.5 size-5 shrink-0"
            />
            <span>
              <span className="block font-medium">{name}</span>{' '}
              <span className="block text-sm text-ink-soft">{description}</span>
            </span>
          </label>
        ))}
      </fieldset>
      <section className="space-y-3">
        <h2 className="font-letter text-xl">Options</h2>
        <Checkbox
          label="Include Tivalune branding"
          hint="Help spread the word about Tivalune with subtle branding in your signature."
          checked={settings.showTivalune}
          onChange={(showTivalune) => onChange((now) => ({ ...now, showTivalune }))}
        />
        <ChipField
          label="Format"
          options={formats}
          value={format}
          onChange={(chosen) => chosen && onFormat(chosen)}
          wrap
        />
      </section>
    </div>
  );
}
