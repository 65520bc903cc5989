import {
  type DateToSave,
  MESSAGES,
  type Reason,
  validateOccasionDate,
} from './occasionDateRule.ts';

const REASONS: Reason[] = ['occasion_date_invalid', 'occasion_date_year', 'occasion_date_passed'];

/** Has the same code and details as the error of a cloud function that rejects the date. */
export class OccasionDateError extends Error {
  override name = 'OccasionDateError';
  code = 'invalid-argument';
  details: { reason: Reason };

  constructor(reason: Reason) {
    super(MESSAGES[reason]);
    this.details = { reason };
  }
}

export function assertOccasionDate(occasion: DateToSave): void {
  const problem = validateOccasionDate(occasion);
  if (problem) throw new OccasionDateError(problem.reason);
}

const fieldOf = (value: unknown, name: string): unknown =>
  value instanceof Object ? Reflect.get(value, name) : undefined;

/** Extracts the reason from an error thrown by this validation or by a cloud function. */
function reasonOf(error: unknown): Reason | undefined {
  const reason =
    fieldOf(fieldOf(error, 'details'), 'reason') || fieldOf(fieldOf(error, 'customData'), 'reason');
  return REASONS.find((known) => known === reason);
}

export function isOccasionDateError(error: unknown): boolean {
  const message = fieldOf(error, 'message');
  return Boolean(reasonOf(error)) || REASONS.some((reason) => MESSAGES[reason] === message);
}

export function occasionDateErrorMessage(error: unknown): string {
  const reason = reasonOf(error);
  const message = reason ? MESSAGES[reason] : fieldOf(error, 'message');
  return String(message || MESSAGES.occasion_date_year);
}
