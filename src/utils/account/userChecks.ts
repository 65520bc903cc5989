/*
 * Answers questions about a Firebase user from the user object alone, without reading the
 * database.
 */
import type { User } from 'firebase/auth';
import { settings } from '../../config/settings.ts';

const usesGoogle = (user: User) =>
  user.providerData.some(({ providerId }) => providerId === 'google.com');

/** Reminder e-mails need a verified address; Google accounts are already verified. */
export const needsEmailVerification = (user: User | null): user is User =>
  user !== null && !user.emailVerified && !usesGoogle(user);

export const isAdministrator = (user: User | null): boolean =>
  settings.adminEmail !== '' &&
  user?.emailVerified === true &&
  user.email?.trim().toLowerCase() === settings.adminEmail;

/**
 * Without a creation time the account counts as created now, so callers that compare ages treat it
 * as new.
 */
export const accountCreatedAt = ({ metadata }: User) =>
  new Date(metadata.creationTime ?? Date.now());
