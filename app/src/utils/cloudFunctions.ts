import type { DashboardReport, TrafficSummary } from './adminReports.ts';
import type { ContactFormValues } from './contactMessage.ts';
import type { DateInput } from './dateData.ts';
import type { PersonInput } from './personData.ts';

/**
 * The contract between web app and backend: what each cloud function takes and returns. Types only,
 * so it adds nothing to a bundle. Functions that take nothing have the input `object`.
 */
type CloudFunctions = {
  // Accounts
  captureFirstTouchAttribution: {
    input: { attribution: Record<string, string | null | undefined> };
    answer: { captured: boolean };
  };
  deleteSelfAccount: { input: object; answer: { deleted: true } };
  recordReferralSignup: {
    input: { referralCode: string };
    answer: {
      credited: boolean;
      reason?:
        | 'invalid_referrer'
        | 'referrer_not_verified'
        | 'email_not_verified'
        | 'account_too_old';
    };
  };
  sendAuthVerificationEmail: {
    input: { signupCheck?: { token: string | null } };
    answer: { throttled: boolean; retryAfterSeconds?: number; reason?: string | null };
  };
  sendPasswordResetEmail: {
    input: { email: string; attestationToken?: string };
    answer: { sent: true };
  };
  trackReferralShare: { input: { channel: 'copy_link' | 'web_share' }; answer: object };

  // People and dates
  createContact: { input: Once & PersonInput; answer: SavedIds & { contactId: string } };
  createEvent: {
    input: Once & DateInput & { serverCreatesReminder?: boolean };
    answer: SavedIds;
  };
  ensureContactOccasion: { input: { contactId: string }; answer: object };
  restoreContact: { input: { contactId: string }; answer: { alreadyActive: boolean } };
  restoreContacts: {
    input: { contactIds: string[]; exceptMerged?: boolean };
    answer: { restoredIds: string[]; duplicateIds: string[] };
  };

  // Messages
  generateGreeting: {
    input: {
      occasion: string;
      recipient: string;
      style: string;
      additionalContext: string;
      language?: string;
    };
    /** Without an AI service, the message is an English template; its own style may be none. */
    answer: Outcome & { message?: string; template?: { style: string } };
  };
  refreshGreetingDeliveryStatus: {
    input: { greetingId: string; providerMessageId?: string };
    answer: { status: string; greeting: Record<string, unknown> };
  };
  /** A hosted backend may wrap the outcome in `result`. */
  sendGreetingEmail: { input: GreetingToSend; answer: Sending & { result?: Sending } };

  // Notifications
  getReminderDeliveryStatus: { input: object; answer: { paused: boolean } };
  queueClientEmail: {
    input: {
      type: 'event-reminder' | 'test-email' | 'welcome';
      eventId?: string | null;
    };
    answer: { id: string };
  };
  removeSlackIntegration: { input: object; answer: object };
  sendSlackTestReminder: { input: object; answer: Outcome };
  slackOAuth: {
    input: { code: string; state: string };
    answer: { teamName: string; channelName: string };
  };
  startSlackInstall: { input: object; answer: { url: string } };

  // Support
  submitPublicContact: {
    input: Once & ContactFormValues & { recaptchaToken?: string | null };
    answer: { sent: true };
  };

  // Analytics
  getAdminDashboardData: { input: object; answer: DashboardReport | null };
  getDailyTrafficSummary: { input: object; answer: TrafficSummary | null };
  trackVisitorEvent: { input: VisitorEvent; answer: object };
};

export type FunctionName = keyof CloudFunctions;
export type CallInput<Name extends FunctionName> = CloudFunctions[Name]['input'];
export type CallAnswer<Name extends FunctionName> = CloudFunctions[Name]['answer'];

type Outcome = { success: boolean; error?: string };

/** The e-mail may still wait for the mail server. */
type Sending = Outcome & { isWaiting?: boolean };

type VisitorEvent = {
  eventName: string;
  visitorId: string;
  sessionId: string;
  metadata: Record<string, string | number | boolean | null | string[]>;
  attestationToken?: string;
};

type SavedIds = { eventId: string; reminderId: string };

/** Calls with the same key create one record. */
type Once = { idempotencyKey?: string };

type GreetingToSend = {
  recipientEmail: string;
  recipientName: string;
  greetingText: string;
  senderName: string;
  occasion: string;
  /** Either a saved greeting or a date. */
  greetingId?: string;
  eventId?: string;
  /** What the user typed for the date, if that is sent: its own write may still be on its way. */
  chosenMessage?: Record<string, unknown>;
  /** Calls with the same key send one e-mail. For a date, the key that reserves its occurrence. */
  idempotencyKey?: string;
  /** The user knows that the greeting was sent before, and wants it sent again. */
  isRepeat?: boolean;
};
