/*
 * Shows one contact in a modal: countdown, tags, facts, contact links and reminders, followed by
 * gift ideas, notes and message history, which handle their own data. The date facts are derived
 * anew on each render from the contact, through the helpers in personFacts. The footer actions
 * first close the dialog and then hand the contact on, either to the parent's callbacks or, for a
 * greeting, to the /greetings route as navigation state.
 */
import { Mail, Phone, Trash2 } from 'lucide-react';
import type { ReactNode } from 'react';
import { useNavigate } from 'react-router';
import { contactPhoneKey } from '#rules/contactKeys.ts';
import { formatDateKey } from '#rules/dateLabels.ts';
import { readyPersonName, sadNotes } from '#rules/messages/readyOccasion.ts';
import { capitalized, occasionToWrite, occasionTypeLabel } from '#rules/occasionDisplay.ts';
import { reminderDayWords } from '#rules/reminderDays.ts';
import { moonPhase } from '../../../components/dates/moonPhase.ts';
import { Modal } from '../../../components/ui/Modal.tsx';
import {
  DANGER_BUTTON_CLASS,
  LINK_CLASS,
  PRIMARY_BUTTON_CLASS,
  SECONDARY_BUTTON_CLASS,
  TAG_CLASS,
} from '../../../components/ui/styles.ts';
import { datePillClass } from '../../../utils/dates/datePill.ts';
import { daysAwayText } from '../../../utils/dates/occasionCountdown.ts';
import type { EditorState } from '../../../utils/greetings/editorState.ts';
import type { Contact } from '../../../utils/people/records.ts';
import { usePeoplePage } from '../PeoplePageProvider.tsx';
import { celebrated, nextTime, occasionYearsNumber, personInitials } from '../personFacts.ts';
import { Tags } from '../Tags.tsx';
import { ContactMessageHistory } from './ContactMessageHistory.tsx';
import { GiftIdeas } from './GiftIdeas.tsx';
import { NotesEditor } from './NotesEditor.tsx';

/**
 * The dialog has no open flag: it is open for as long as the parent renders it, so onClose has to
 * make the parent stop rendering it. onEdit and onSoftDelete are called after onClose and receive
 * the contact as it was passed in.
 */
type Props = {
  contact: Contact;
  onClose: () => void;
  onEdit: (contact: Contact) => void;
  onSoftDelete: (contact: Contact) => void;
};

/** A person's details, with notes and gift ideas to edit. */
export function ContactProfileDialog({ contact, onClose, onEdit, onSoftDelete }: Props) {
  const { userId } = usePeoplePage();
  const navigate = useNavigate();
  // The default applies just to a missing reminderDays, which then reads as one day before. An
  // empty list is kept as it is, because it means that reminders are turned off and leads to the
  // "No reminders" text below.
  const { name, email, phone, eventType, eventDate, tags = [], reminderDays = [1] } = contact;
  // Undefined or null when no occurrence can be worked out, hence the optional chaining below and
  // the "No date set" fallback. For a one-time date that is over, it still holds that day with
  // `past` set, which hides the "Next:" line.
  const next = nextTime(contact);
  // For a birthday on 1990-05-10 added in 2027 and viewed that February, the next occurrence is
  // 2027-05-10 and this is 37, shown as "Turning 37". It is undefined if the year is unknown,
  // looks like the year of entry, or gives a number outside 1 to 110. The tile is then left out
  // and "Type" takes the full width.
  const years = occasionYearsNumber(contact);

  return (
    <Modal
      open
      onClose={onClose}
      title={
        <span className="flex flex-wrap items-center gap-4">
          <span aria-hidden className={`${moonPhase(next?.daysAway)} size-14 text-xl`}>
            {personInitials(name)}
          </span>
          <span className="flex-1 basis-28">{name}</span>
        </span>
      }
      footer={
        <>
          <button
            type="button"
            className={DANGER_BUTTON_CLASS}
            onClick={() => {
              // Closes before handing over, so that whatever the parent shows next doesn't open on
              // top of this dialog.
              onClose();
              onSoftDelete(contact);
            }}
          >
            <Trash2 className="size-5" strokeWidth={1.75} aria-hidden />
            Move to trash
          </button>
          <button
            type="button"
            className={SECONDARY_BUTTON_CLASS}
            onClick={() => {
              onClose();
              onEdit(contact);
            }}
          >
            Edit
          </button>
          <button
            type="button"
            className={PRIMARY_BUTTON_CLASS}
            onClick={() => {
              onClose();
              // The message rules read the name from contactName, while a contact keeps it in
              // name. Without this copy they would miss hints in the name, such as "(deceased)".
              const date = { ...contact, contactName: name };
              // Travels as router state, not in the URL, so the editor gets the user, recipient,
              // contact id and occasion together. The EditorState annotation makes the compiler
              // check the fields, which navigate itself would not do.
              const state: EditorState = {
                uid: userId,
                recipient: readyPersonName(date),
                contactId: contact.id,
                occasion: occasionToWrite(date),
                // Beside these, the editor writes nothing cheerful.
                additionalContext: sadNotes(date),
              };
              navigate('/greetings', { state });
            }}
          >
            Write a greeting
          </button>
        </>
      }
    >
      <div className="grid gap-6">
        <div className="flex flex-wrap items-center gap-1.5">
          <span className={datePillClass(next?.daysAway)}>
            {capitalized(daysAwayText(next?.daysAway)) || 'No date set'}
          </span>
          <Tags tags={tags} />
        </div>
        <dl className="grid grid-cols-2 gap-3">
          <Tile name="Type" isWide={!years}>
            {occasionTypeLabel(eventType) || 'Birthday'}
          </Tile>
          {years && (
            <Tile name={celebrated(contact) === 'birthday' ? 'Turning' : 'Year'}>{years}</Tile>
          )}
          <Tile name="Date" isWide>
            {formatDateKey(eventDate, 'long') || 'No date'}
            {next && !next.past && (
              <span className="block text-sm text-ink-soft">
                Next: {formatDateKey(next.dateKey, 'long')}
              </span>
            )}
          </Tile>
        </dl>
        {(email || phone) && (
          <div className="grid justify-items-start">
            {email && (
              <a
                href={`mailto:${encodeURIComponent(email).replace('%40', '@')}`}
                className={LINK_CLASS}
              >
                <Mail className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
                <span className="min-w-0 wrap-anywhere">{email}</span>
              </a>
            )}
            {phone && (
              <a href={`tel:${contactPhoneKey(phone)}`} className={LINK_CLASS}>
                <Phone className="size-5 shrink-0" strokeWidth={1.75} aria-hidden />
                {phone}
              </a>
            )}
          </div>
        )}
        <section aria-labelledby="profile-reminders">
          <h3 id="profile-reminders" className="font-semibold">
            Reminders
          </h3>
          {reminderDays.length > 0 ? (
            <ul className="mt-2 flex flex-wrap gap-1.5">
              {reminderDays.map((days) => (
                <li key={days} className={`${TAG_CLASS} font-medium`}>
                  {days === 0 ? 'Day of' : reminderDayWords(days)}
                </li>
              ))}
            </ul>
          ) : (
            <p className="text-sm text-ink-soft">
              No reminders for this person. Edit the person to turn them back on.
            </p>
          )}
        </section>
        <GiftIdeas contact={contact} />
        <NotesEditor contact={contact} />
        <ContactMessageHistory contact={contact} userId={userId} />
      </div>
    </Modal>
  );
}

type TileProps = { name: string; isWide?: boolean; children: ReactNode };

/**
 * One label and value pair for the two-column dl. A wide tile spans both columns, which keeps the
 * grid free of gaps when "Type" has no years tile beside it.
 */
function Tile({ name, isWide, children }: TileProps) {
  return (
    <div className={`rounded-control bg-mist px-4 py-3 ${isWide ? 'col-span-2' : ''}`}>
      <dt className="text-sm text-ink-soft">{name}</dt>
      <dd className="font-letter text-lg">{children}</dd>
    </div>
  );
}
