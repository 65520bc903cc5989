import {
  type DateParts,
  datePartsOf,
  instantOf,
  isValidCivilDay,
  keyOfParts,
} from './civilDate.ts';
import { clockInZone } from './timeZones.ts';
import { recordOf } from './untrusted.ts';

const MESSAGES = {
  occasion_date_invalid: "That date doesn't exist. Check the day and month.",
  occasion_date_year: 'Check the year. Use four digits, like 2027.',
  occasion_date_passed: 'That date has passed. Pick today or a later date.',
};

type Reason = keyof typeof MESSAGES;
export type OccasionDateProblem = { reason: Reason; message: string };

export const MIN_OCCASION_YEAR = 1900;
export const MAX_OCCASION_YEAR = 2100;

/**
 * The year, month and day of an input, not yet validated. Stored dates (12:00 UTC) are read in UTC,
 * a date picker's in local time.
 */
export function parseOccasionDate(value: unknown): DateParts | null {
  const instant = instantOf(value);
  if (instant !== null) {
    const date = new Date(instant);
    const stored = date.getUTCHours() === 12 && date.getUTCMinutes() === 0;
    return stored ? datePartsOf(instant) : clockInZone(instant);
  }
  if (typeof value !== 'string') return null;
  const match = /^(\d{4,6})-(\d\d)-(\d\d)(?:T|$)/.exec(value.trim());
  return match && { year: Number(match[1]), month: Number(match[2]), day: Number(match[3]) };
}

export type DayToSave = {
  date: unknown;
  /** Only `false` means that the date has no year. */
  dateYearKnown?: boolean | null;
  /** Defaults to the device's; the backend passes the user's. */
  today?: DateParts;
};

/** Why a day can't be saved; null if it is valid or missing. Only a yearly one may have passed. */
export function validateDay(day: DayToSave, isOneTime: boolean): OccasionDateProblem | null {
  const reason = reasonAgainst(day, isOneTime);
  return reason && { reason, message: MESSAGES[reason] };
}

function reasonAgainst(day: DayToSave, isOneTime: boolean): Reason | null {
  const date = parseOccasionDate(day.date);
  if (!date) return null;
  const yearKnown = day.dateYearKnown !== false;
  if (!isValidCivilDay(date, yearKnown)) return 'occasion_date_invalid';
  if (yearKnown && (date.year < MIN_OCCASION_YEAR || date.year > MAX_OCCASION_YEAR)) {
    return 'occasion_date_year';
  }
  const passed = keyOfParts(date) < keyOfParts(day.today ?? clockInZone(Date.now()));
  return passed && isOneTime ? 'occasion_date_passed' : null;
}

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

/** Extracts the reason from an error thrown by this validation or by a cloud function. */
function reasonOf(error: unknown): Reason | undefined {
  const { details, customData } = recordOf(error);
  const reason = recordOf(details).reason || recordOf(customData).reason;
  return REASONS.find((known) => known === reason);
}

export function isOccasionDateError(error: unknown): boolean {
  const message = recordOf(error).message;
  return Boolean(reasonOf(error)) || REASONS.some((reason) => MESSAGES[reason] === message);
}

export function occasionDateErrorMessage(error: unknown): string {
  const reason = reasonOf(error);
  const message = reason ? MESSAGES[reason] : recordOf(error).message;
  return String(message || MESSAGES.occasion_date_year);
}
