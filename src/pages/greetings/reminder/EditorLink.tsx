import type { ReactNode } from 'react';
import { Link } from 'react-router';
import { readyMessageTitle, readyPersonName } from '#rules/messages/readyOccasion.ts';
import { occasionToWrite } from '#rules/occasionDisplay.ts';
import type { EditorState } from '../../../utils/greetings/editorState.ts';
import type { LoadedReminder } from '../../../utils/greetings/loadReminder.ts';

type Props = { reminder: LoadedReminder; className: string; children: ReactNode };

/** Opens the message editor for this reminder. */
export function EditorLink({ reminder, className, children }: Props) {
  const { event, occurrence, ready } = reminder;
  const { dateKey } = occurrence;
  const state: EditorState = {
    recipient: ready?.personName ?? readyPersonName(event),
    occasion: occasionToWrite(event),
    style: event.greetingStyle ?? 'friendly',
    language: event.language,
    additionalContext: '',
    contactId: event.contactId,
    reminder: { eventId: event.id, dateKey, title: readyMessageTitle(event) },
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
