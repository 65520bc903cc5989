import { OCCASION_OPTIONS } from '#rules/occasionOptions.ts';
import { CUSTOM_OCCASION } from '../../utils/people/contactForm.ts';
import type { FieldTexts } from '../ui/Field.tsx';
import { SelectField } from '../ui/SelectField.tsx';

const options = OCCASION_OPTIONS.map(({ storedName, label }) => ({ value: storedName, label }));
const withCustom = [...options, { value: CUSTOM_OCCASION, label: 'Custom...' }];

type Props = Partial<FieldTexts> & {
  id: string;
  /** The occasion's name as documents have it. */
  value: string;
  onChange: (storedName: string) => void;
  /** Lets the user name an occasion of their own; its field is up to the caller. */
  offersCustom?: boolean;
  disabled?: boolean;
};

/** What a person's date is about. */
export function OccasionSelect({ offersCustom, ...props }: Props) {
  return (
    <SelectField<string>
      label="Occasion"
      options={offersCustom ? withCustom : options}
      {...props}
    />
  );
}
