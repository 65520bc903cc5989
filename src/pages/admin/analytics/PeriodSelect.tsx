import { useId } from 'react';
import { SelectField } from '../../../components/ui/SelectField.tsx';

const options = ['7', '30', '90'].map((value) => ({ value, label: `Last ${value} days` }));

type Props = {
  label: string;
  days: number;
  onChange: (days: number) => void;
  /** A load replaces the select, so the one that comes back has to take the focus. */
  autoFocus: boolean;
};

export function PeriodSelect({ days, onChange, ...select }: Props) {
  return (
    <SelectField
      {...select}
      id={useId()}
      options={options}
      value={String(days)}
      onChange={(value) => onChange(Number(value))}
    />
  );
}
