import { OCCASION_OPTIONS } from '../../../app/src/utils/occasionOptions.ts';
import type { FieldTexts } from '../Field.tsx';
import { SelectField } from '../SelectField.tsx';

const options = OCCASION_OPTIONS.map(({ storedName, label }) => ({ value: storedName, label }));

type Props = Partial<FieldTexts> & {
  id: string;
  /** The occasion's name as documents have it. */
  value: string;
  onChange: (storedName: string) => void;
  disabled?: boolean;
};

/** What a person's date is about. */
export function OccasionSelect(props: Props) {
  return <SelectField<string> label="Occasion" options={options} {...props} />;
}
