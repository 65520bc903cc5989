import { REMINDER_DAY_OPTIONS } from '../../../app/src/utils/reminderDays.ts';
import { CHIP_CLASS, LABEL_CLASS, SELECTED_CHIP_CLASS } from '../styles.ts';

type Props = {
  legend: string;
  days: readonly number[];
  onChange: (days: number[]) => void;
  disabled?: boolean;
};

/** On which days before a date the mails come; any number of them. */
export function ReminderDayToggles({ legend, days, onChange, disabled }: Props) {
  const toggled = (day: number) =>
    days.includes(day)
      ? days.filter((other) => other !== day)
      : [...days, day].sort((a, b) => a - b);
  return (
    <fieldset>
      <legend className={LABEL_CLASS}>{legend}</legend>
      <div className="flex flex-wrap gap-2">
        {REMINDER_DAY_OPTIONS.map(({ value, label }) => (
          <button
            key={value}
            type="button"
            aria-pressed={days.includes(value)}
            aria-disabled={disabled}
            className={days.includes(value) ? SELECTED_CHIP_CLASS : CHIP_CLASS}
            onClick={() => {
              if (!disabled) onChange(toggled(value));
            }}
          >
            {label}
          </button>
        ))}
      </div>
    </fieldset>
  );
}
