/*
 * Links from a reminder to the message editor. The event's id and day go into the query, while the
 * values to fill in travel as router state, outside the visible address.
 */
import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { sadNotes } from '#rules/messages/readyOccasion.ts';
import { editorStateFor } from '../../../utils/greetings/editorState.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';

type Props = { reminder: LoadedReminder; className: string; children: ReactNode };

/** Opens the message editor for this reminder. */
export function EditorLink({ reminder, className, children }: Props) {
  const { event, occurrence, ready } = reminder;
  const { dateKey } = occurrence;
  // The context is set after the spread, so it replaces a value of the same name from
  // editorStateFor.
  const state = {
    ...editorStateFor(event, dateKey, ready.personName),
    // Beside these, the editor writes nothing cheerful.
    additionalContext: sadNotes(event),
  };
  return (
    <Link
      to={`/greetings?${new URLSearchParams({ for: event.id, on: dateKey })}`}
      state={state}
      className={className}
    >
      {children}
    </Link>
  );
}
