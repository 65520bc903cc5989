/*
 * Supplies retirement wording for colleagues and relatives, with shared strings in a summary and
 * the longer text in the record built from it.
 */
import type { TemplateRecord, TemplateSummary } from '../../template.ts';

/**
 * Thanks come before good wishes in this sentence, the same order the intro recommends to the
 * writer.
 */
export const summary: TemplateSummary = {
  heading: 'Retirement Messages That Say Thank You',
  metaDescription:
    'Retirement messages that thank someone for their working years and wish them well in the free ones.',
  keywords: 'retirement messages, retirement wishes, retirement card wording',
};

/**
 * The intro warns against jokes about age, and even the Lighthearted example keeps to that by
 * joking about free weekday mornings. Any new humorous entry should avoid age too, or the advice
 * and the sample would conflict.
 */
export default {
  ...summary,
  title: 'Retirement Messages for Coworkers, Friends and Family | Tivalune',
  intro:
    'Thank them for the work first, then wish them well. Skip the jokes about age, since not everyone retires by choice.',
  description:
    'Once someone leaves work, the office no longer reminds you of their birthday. Save it in Tivalune before their last day.',
  examples: [
    {
      type: 'For a Coworker',
      text: 'Thank you for years of good work and good company. The place will take some getting used to without you.',
    },
    {
      type: 'For Family',
      text: "You've given so much of your time to other people. I love that the rest of it belongs to you.",
    },
    {
      type: 'Lighthearted',
      text: 'Happy retirement! You may now find out what the grocery store is like on a Tuesday morning.',
    },
  ],
} satisfies TemplateRecord;
