/*
 * Decides whether a user may have a draft and which source writes it. Consent is checked first,
 * then the day's limit; only a call that passes both is counted and gets a draft. The AI service's
 * answer is returned as a promise, and the template's as a plain object with its style.
 */
import { z } from 'zod';
import { AI_CONSENT_REQUIRED, hasAiConsent } from '#rules/messages/aiConsent.ts';
import { settings } from '../../src/config/settings.ts';
import { CallError, cloudFunction, signedIn } from '../callable.ts';
import { checkDailyLimit } from '../dailyLimit.ts';
import { aiDraft } from '../drafts/aiDraft.ts';
import { localDraft } from '../drafts/localDraft.ts';

const draftsPerDay = 50;

const text = (what: string, longest: number) =>
  z.string().trim().max(longest, `Keep the ${what} under ${longest} characters.`);

const input = z.object({
  recipient: text('name', 200),
  occasion: text('occasion', 200),
  style: text('style', 200),
  additionalContext: text('details', 6000),
  language: text('language', 40).optional(),
});

/** Writes a draft: with the AI service if a key is set, else from the built-in templates. */
export default cloudFunction('generateGreeting', input, ({ caller, data, ...services }) => {
  const { documents, accounts } = services;
  const { uid } = signedIn(caller);
  if (!hasAiConsent(documents.get(`users/${uid}`))) {
    const details = { reason: AI_CONSENT_REQUIRED };
    throw new CallError('failed-precondition', 'Allow AI drafts first, then try again.', details);
  }
  const draftsOfUser = `draft ${uid}`;
  const problem = 'You have asked for many drafts today.';
  checkDailyLimit(services, uid, { what: draftsOfUser, most: draftsPerDay, problem });
  // Counting comes before the draft is written, so a try that the AI service fails still uses up
  // one of the 50.
  accounts.tries.add(draftsOfUser, uid);

  if (settings.ai.apiKey) return aiDraft(settings.ai, data);
  // Only texts saved for this recipient matter: a template used for someone else may be offered
  // again.
  const saved = documents.list(`users/${uid}/greetings`, { recipient: data.recipient });
  const existing = saved.map((greeting) => greeting.data.text);
  const { message, style } = localDraft(data, existing);
  return { success: true, message, template: { style } };
});
