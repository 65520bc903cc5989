import { OCCASION_OPTIONS } from '#rules/occasionOptions.ts';
import { CUSTOM_OCCASION } from '../../utils/people/contactForm.ts';
import type { FieldTexts } from '../ui/Field.tsx';
import { SelectField } from '../ui/SelectField.tsx';

const options = OCCASION_OPTIONS.map(({ storedName, label }) => ({ value: storedName, label }));
const withCustom = [...options, { value: CUSTOM_OCCASION, label: 'Custom...' }];

type Props = Partial<FieldTexts> & {
  id: string;
  /** The occasion's name as stored. */
  value: string;
  onChange: (storedName: string) => void;
  /** Offers a custom occasion; the caller renders its name field. */
  offersCustom?: boolean;
  disabled?: boolean;
};

/** Selects the occasion of a person's date. */
export function OccasionSelect({ offersCustom, ...props }: Props) {
  return (
    <SelectField<string>
      label="Occasion"
      options={offersCustom ? withCustom : options}
      {...props}
    />
  );
}
