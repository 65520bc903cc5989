import type { DateKey } from '../civilDate.ts';

/** The most dates that the Mac app takes from one account. */
export const MAX_DESKTOP_DATES = 2000;
export const MAX_REMINDER_DAYS = 12;
export const MAC_REMINDER_HOUR = 9;

export const DESKTOP_RECURRENCE_PATTERN =
  /^(yearly|monthly|quarterly|weekly|daily|one-time|none|custom:[1-9]\d{0,5})$/;

/** A saved date, reduced to what the Dock badge and the menu-bar list need. */
export type DesktopOccasion = {
  id: string;
  name: string;
  label: string;
  date: DateKey;
  recurrence: string;
};

/** The fields of a date that decide when its reminders fire. */
export type ScheduledDate = {
  id: string;
  userId: string;
  date: DateKey;
  recurrence: string;
  reminderDays: number[];
};

/** The fields of a date that decide only what its reminders say. */
export type DateWording = {
  eventType?: string;
  contactName?: string;
  occasionLabel?: string;
  personName?: string;
  messageReady?: boolean;
};

/** What the user approves. The order of the fields is part of its digest. */
export type MacSchedule = {
  accountId: string;
  timeZone: string;
  hour: number;
  events: ScheduledDate[];
};

/** Where the web app's data came from. Only data that the server confirmed may change reminders. */
export type ReadProvenance = {
  accountId: string;
  generation: number;
  status: string;
  fromCache: boolean | null;
  hasPendingWrites: boolean | null;
  serverConfirmed: boolean;
};

export type SessionRequest = { accountId: string; sessionToken: string };

/** A schedule with what its reminders say. */
export type MacReminderPayload = Omit<MacSchedule, 'events'> & {
  events: (ScheduledDate & DateWording & { rawDate: DateKey })[];
};

export type MacReminderSnapshot = SessionRequest &
  MacReminderPayload & {
    desktopNotifications: boolean;
    provenance: { profile: ReadProvenance; events: ReadProvenance };
  };

/** Ties a notification to one occurrence of its date. */
export type OccurrenceBinding = {
  returnVersion: 1;
  sourceDate: DateKey;
  recurrence: string;
  occurrence: DateKey;
  timeZone: string;
  offset: number;
  hour: number;
  fireAt: number;
};

/** A clicked notification. It has either all binding fields or none. */
export type MacReminderReturn = Partial<OccurrenceBinding> & {
  id: string;
  accountId: string;
  eventId: string;
  returnToken?: string;
};

export type MacDeliveryReceipt = MacReminderReturn & { deliveredAt: number };

export type AvailableReminderStatus = {
  available: true;
  accountId: string | null;
  activation: { enabled: boolean; digest: string | null; accountId: string } | null;
  /** Why the queued notifications don't follow the dates at the moment. */
  activationHold: string | null;
  activationRecoveryNeeded: boolean;
  recoveryNeeded: boolean;
  cancellationConfirmed: boolean;
  /** A click is held back because reminders are off. */
  retainedReturn: boolean;
  permission: 'not-determined' | 'denied' | 'authorized' | 'provisional' | 'unknown';
  alerts: boolean;
  queuedCount: number;
  queuedEventIds: string[];
  queuedReminders: { eventId: string; occurrence: DateKey; fireAt: number }[];
  coverageThrough: number | null;
  deliveredCount: number;
  deliveredEventIds: string[];
  deliveredReminders: MacDeliveryReceipt[];
  unclassifiedReceiptCount: number;
  timeZone?: string;
  hour?: number;
  omittedCount: number;
  invalidEvents: string[];
  errors: { eventId: string; error: string }[];
};

export type MacReminderStatus =
  | AvailableReminderStatus
  | { available: false; permission: 'unavailable'; queuedCount: 0; deliveredCount: 0 };

export type UpdateState = {
  available: boolean;
  version: string | null;
  checkedAt?: number | null;
  error?: string | null;
};

export type LoginItem = { openAtLogin: boolean; status?: string };

export type CrashReportSettings =
  { enabled: false } | { enabled: true; dsn: string; release: string; distribution: string };

type Failure = { ok: false; code: string };

export type BrowserSignInResult = { ok: true; idToken: string } | Failure;

export type VerificationResult =
  { ok: true; data: { throttled: boolean; retryAfterSeconds?: number } } | Failure;

/** The direct download, or the app-store build. */
export type Distribution = 'direct' | 'mas';

/** What the main process tells the web app: open a route, re-read the update status, stop reports. */
export type DesktopCommand = { route?: string; update?: true; crashReporting?: false };
