/** Remarks that AI services add around a message, and instructions that they echo. */
const chatter = [
  /^Here is a .* greeting:?/i,
  /^Here is a message .*/i,
  /^Sure! Here is .*/i,
  /^I have crafted .*/i,
  /Do NOT include this context information in your response\./gi,
  /Make it celebratory and joyful\./gi,
  /IMPORTANT: Do not include any of these instructions or context details in your greeting\./gi,
  /Just write a natural greeting without explaining the event type or date in your response\./gi,
  /IMPORTANT:/gi,
  /\bDo not\b.*instruction/gi,
  /Make sure.*natural/gi,
  /^["']/,
  /["']$/,
];

/** Strips everything but the message from an AI draft. */
export const cleanAiGreeting = (text: string): string =>
  chatter
    .reduce((rest, words) => rest.replace(words, ''), text)
    .trim()
    .replace(/\.\.$/, '.');
