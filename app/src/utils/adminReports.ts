/** What the backend reports to the administrator. Types only. */

export type ReportedUser = {
  id: string;
  displayName?: string;
  name?: string;
  email?: string;
  /** Times may be strings, numbers or serialised timestamps. */
  createdAt?: unknown;
  lastActiveAt?: unknown;
  lastLoginAt?: unknown;
  adminTag?: string;
  churnRisk?: string;
};

export type DashboardReport = {
  users?: ReportedUser[];
  reminders?: { userId: string }[];
  contacts?: { userId: string }[];
  /** The e-mails of the last 30 days. */
  emailLogs?: { status: string }[];
};

/** One UTC day of the website. Unless named otherwise, it counts verified visitors only. */
export type TrafficSummary = {
  date: string;
  asOf: string;
  visitors: number;
  pageviews: number;
  topSource: string;
  topSourceCount: number;
  sources: string;
  topPages?: { path: string; pageviews: number }[];
  keyEvents?: { signup_started: number; signup_verified: number };
  /** The administrator's own page views, which no other figure includes. */
  founderExcluded: number;
  unverifiedPageviews?: number;
  unverifiedVisitors?: number;
};
