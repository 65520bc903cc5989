/*
 * Plays a visitor's steps on a funnel whose tracker is mocked, then leaves twice and compares the
 * whole list of events in order.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { track } from '../analytics/track.ts';
import { createFirstDateFunnel, type FirstDateFunnel } from './useFirstDateFunnel.ts';

vi.mock('../analytics/track.ts');

/**
 * Reduces each call to its step and one value. The nullish operators let the `false` of a manual
 * save through, where `||` would drop it.
 */
const recorded = () =>
  vi
    .mocked(track)
    .mock.calls.map(([name, { reason, field, auto } = {}]) => [
      name.replace('first_date_', ''),
      reason ?? field ?? auto,
    ]);

beforeEach(() => vi.clearAllMocks());

type Step = (funnel: FirstDateFunnel) => void;
const view: Step = (funnel) => funnel.view();
/**
 * Starting a field also reports the view, so rows without the view step still expect "viewed"
 * first. The second start adds no event.
 */
const type: Step = (funnel) => {
  funnel.started('name');
  funnel.filled(true, false);
  funnel.started('date');
};

// On an inline form, reading without typing is not an abandonment, so the first row ends after
// "viewed".
test.each<[string, Step[], ReturnType<typeof recorded>]>([
  ['only reads on', [view], [['viewed', undefined]]],
  [
    'leaves with a name typed',
    [view, type],
    [
      ['viewed', undefined],
      ['started', 'name'],
      ['abandoned', 'name_only'],
    ],
  ],
  [
    'leaves because of an error',
    [type, (funnel) => funnel.problem('invalid_date')],
    [
      ['viewed', undefined],
      ['started', 'name'],
      ['abandoned', 'invalid_date'],
    ],
  ],
  [
    'saves after an error',
    [
      type,
      (funnel) => funnel.problem('save_failed', { report: true }),
      (funnel) => funnel.saved(false),
    ],
    [
      ['viewed', undefined],
      ['started', 'name'],
      ['problem', 'save_failed'],
      ['saved', false],
    ],
  ],
])('a visitor of a public page %s', (_, steps, events) => {
  const funnel = createFirstDateFunnel();
  funnel.settle({ entry: 'inline_form', surface: 'home_hero' });
  for (const step of steps) step(funnel);
  funnel.leave({ isClosing: true }); // The page is hidden,
  funnel.leave(); // and then the form unmounts.
  expect(recorded()).toEqual(events);
});
