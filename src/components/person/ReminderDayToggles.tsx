import { REMINDER_DAY_OPTIONS } from '#rules/reminderDays.ts';
import { ToggleChips } from '../ui/ToggleChips.tsx';

type Props = {
  legend?: string;
  days: readonly number[];
  onChange: (days: number[]) => void;
  disabled?: boolean;
};

/** Multi-select for how many days before a date the reminder e-mails are sent. */
export function ReminderDayToggles({ days, onChange, ...props }: Props) {
  return (
    <ToggleChips
      {...props}
      options={REMINDER_DAY_OPTIONS}
      chosen={days}
      onToggle={(day, wasChosen) =>
        onChange(
          wasChosen ? days.filter((other) => other !== day) : [...days, day].sort((a, b) => a - b),
        )
      }
    />
  );
}
