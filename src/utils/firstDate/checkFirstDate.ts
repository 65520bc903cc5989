import { validateDay } from '#rules/occasionDateRule.ts';
import { isYearlyOption } from '#rules/occasionOptions.ts';

type Typed = { name: string; date: string; eventType: string };

/** Validates a first date: returns an error message per field, or undefined if it is valid. */
export function checkFirstDate({ name, date, eventType }: Typed) {
  const errors = {
    name: name.trim() ? undefined : 'Add their name',
    date: date ? validateDay({ date }, !isYearlyOption(eventType))?.message : 'Pick their date',
  };
  if (!errors.name && !errors.date) return;
  const reason = errors.name || !date ? 'missing_fields' : 'invalid_date';
  return { reason, errors } as const;
}
