import { useEffect, useState } from 'react';
import { type EventFields, prepareTracking, track } from '../analytics/track.ts';

/** The form's placement: a public page, or how the user reached the dashboard or draft page. */
type Entry =
  'inline_form' | 'link' | 'public_button' | 'typed_before_sign_in' | 'post_signup' | 'dashboard';

type Problem =
  | 'missing_fields'
  | 'invalid_date'
  | 'duplicate'
  | 'invalid_email'
  | 'date_refused'
  | 'save_failed';

type Place = { entry: Entry; surface?: string; signedIn?: boolean };

type Record = (name: string, fields: EventFields) => void;

/** Tracks one form from first view to completion or abandonment, reporting each step once. */
export function createFirstDateFunnel() {
  let place: Place = { entry: 'dashboard' };
  let record: Record = track;
  const has = { viewed: false, started: false, ended: false, name: false, date: false };
  let lastProblem: Problem | undefined;

  const event = (fields: EventFields = {}): EventFields => ({
    signedIn: false,
    ...place,
    ...fields,
  });
  const send = (step: string, fields?: EventFields) => record(`first_date_${step}`, event(fields));

  function whyLeft() {
    if (lastProblem) return lastProblem;
    if (has.name && has.date) return 'ready_not_saved';
    if (has.name) return 'name_only';
    if (has.date) return 'date_only';
    return has.started ? 'nothing_typed' : 'not_started';
  }

  function view() {
    if (has.viewed) return;
    has.viewed = true;
    send('viewed');
    prepareTracking();
  }

  return {
    view,
    /** Sets the form's current placement, and the function that records its steps. */
    settle(now: Place, by: Record = track) {
      place = now;
      record = by;
    },
    started(field: 'name' | 'date') {
      view();
      if (!has.started) send('started', { field });
      has.started = true;
    },
    filled(name: boolean, date: boolean) {
      has.name = name;
      has.date = date;
    },
    /** Most problems are only kept as the reason for leaving; a rejected save is its own event. */
    problem(reason: Problem, { report = false } = {}) {
      lastProblem = reason;
      if (report) send('problem', { reason });
    },
    submitted() {
      has.ended = true;
      send('submitted');
    },
    saved(auto: boolean) {
      has.ended = true;
      lastProblem = undefined;
      send('saved', { auto });
    },
    /** A closing page has lost its database connection, so it always goes through `track`. */
    leave({ isClosing = false } = {}) {
      const onlyRead = place.entry === 'inline_form' && !has.started;
      if (!has.viewed || has.ended || onlyRead) return;
      has.ended = true;
      const report = isClosing ? track : record;
      report('first_date_abandoned', event({ reason: whyLeft() }));
    },
  };
}

export type FirstDateFunnel = ReturnType<typeof createFirstDateFunnel>;

type Props = Place & {
  /** The form is visible. */
  active: boolean;
  record?: Record;
};

export function useFirstDateFunnel({ active, entry, surface, signedIn, record }: Props) {
  const [funnel] = useState(createFirstDateFunnel);

  useEffect(() => {
    funnel.settle({ entry, ...(surface && { surface }), signedIn: signedIn ?? false }, record);
    if (active) funnel.view();
  });

  useEffect(() => {
    const close = () => funnel.leave({ isClosing: true });
    window.addEventListener('pagehide', close);
    return () => {
      window.removeEventListener('pagehide', close);
      funnel.leave();
    };
  }, [funnel]);

  return funnel;
}
