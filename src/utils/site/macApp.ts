import { MAC_REMINDER_HOUR } from '#rules/mac/records.ts';

/** What the public pages say about the Mac app. The minimum is that of our Electron version. */
export const MAC_MINIMUM = 'macOS 13 or later';
export const MAC_REQUIREMENTS = `${MAC_MINIMUM}, on Apple silicon or Intel`;

/** Remove it with the first release. */
export const MAC_NOT_RELEASED = "There's no ready-made download yet.";

/** When the Mac app shows its notifications. */
export const MAC_REMINDER_TIME = `${MAC_REMINDER_HOUR % 12 || 12} ${MAC_REMINDER_HOUR < 12 ? 'AM' : 'PM'}`;
