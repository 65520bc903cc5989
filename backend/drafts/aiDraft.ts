import { z } from 'zod';
import type { CallAnswer, CallInput } from '#rules/cloudFunctions.ts';
import { READY_MESSAGE_MAX_LENGTH } from '#rules/messages/readyMessage.ts';
import { occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { nameForOthers } from '#rules/personName.ts';
import { CallError } from '../callable.ts';

type AiService = { apiKey: string; baseUrl: string; model: string };

const instructions =
  'You write a short personal message that the user will send under their own name. Use two to four sentences of plain text. Invent no facts about either person. Reply with the message alone: no introduction, quotation marks, placeholders or signature.';

/** A text that was cut off or filtered, or that is too long to send, is no draft. */
const completion = z.object({
  choices: z.array(
    z.object({
      message: z.object({ content: z.string().trim().min(1).max(READY_MESSAGE_MAX_LENGTH) }),
      finish_reason: z.literal('stop').nullish(),
    }),
  ),
});

/** Everything that the service learns; the consent dialog lists exactly these. */
const prompt = (details: CallInput<'generateGreeting'>) =>
  [
    `To: ${nameForOthers(details.recipient)}`,
    `Occasion: ${occasionTypeLabel(details.occasion) || details.occasion}`,
    `Style: ${details.style}`,
    `Language: ${details.language || 'english'}`,
    ...(details.additionalContext ? [`Notes: ${details.additionalContext}`] : []),
  ].join('\n');

/**
 * Asks the AI service's chat-completions API for a draft. The default timeout ends before the web
 * app's. Errors never quote the request or the response, since either may contain the key.
 */
export async function aiDraft(
  { apiKey, baseUrl, model }: AiService,
  details: CallInput<'generateGreeting'>,
  timeout = 45_000,
): Promise<CallAnswer<'generateGreeting'>> {
  const messages = [
    { role: 'system', content: instructions },
    { role: 'user', content: prompt(details) },
  ];
  const signal = AbortSignal.timeout(timeout);
  try {
    const response = await fetch(`${baseUrl.replace(/\/+$/, '')}/chat/completions`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${apiKey}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ model, messages, max_tokens: 600 }),
      signal,
    });
    const body = await response.json().catch(() => signal.throwIfAborted());
    const message = completion.safeParse(body).data?.choices[0]?.message.content;
    if (response.ok && message) return { success: true, message };
    const error = `The AI service returned no usable draft (HTTP ${response.status}).`;
    console.error(error);
    return { success: false, error };
  } catch {
    if (signal.aborted) throw new CallError('deadline-exceeded', 'deadline-exceeded');
    console.error('The AI service could not be reached.');
    throw new CallError('internal', 'INTERNAL');
  }
}
