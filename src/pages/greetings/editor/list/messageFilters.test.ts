import { expect, test } from 'vitest';
import { messageFilters } from './messageFilters.ts';

const kinds: Record<string, object> = {
  d: { sent: false },
  m: { sent: true },
  f: { deliveryMethod: 'email', deliveryStatus: 'bounced' },
};

// d: a draft, m: marked as sent, f: failed.
test.each([
  ['dddmm', '', 'all'],
  ['dddddd', '', 'all'],
  ['dddddm', 'all notSent sent', 'failed'],
  ['mmmmmf', 'all notSent sent failed', 'failed'],
])('the list %s offers "%s"; with "failed" chosen, %s applies', (letters, offered, applied) => {
  const greetings = [...letters].map((letter) => kinds[letter] ?? {});
  const { options, active } = messageFilters(greetings, 'failed');
  expect([options.map(({ value }) => value).join(' '), active.value]).toEqual([offered, applied]);
});
