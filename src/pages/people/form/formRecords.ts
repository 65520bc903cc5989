/*
 * Turns saved, added and deleted people into log entries, using log.action for what was done and
 * log.reached for milestones.
 */
import type { Contact } from '../../../utils/people/records.ts';
import type { Log } from '../peopleAction.ts';

type Saved = { eventType: string; email: string };

export function recordEdited(log: Log, { eventType, email }: Saved) {
  // Only whether there is an email goes into the log, not the address: an empty string is logged
  // as false.
  log.action('contacts_updated_contact', { eventType, hasEmail: Boolean(email) });
  log.reached('edited_contact', { eventType });
  if (email) log.reached('added_contact_email', { source: 'contact_form_edit' });
}

type Added = Saved & {
  contactId: string;
  submitMode: string;
  wasFirstContact: boolean;
  query: URLSearchParams;
};

export function recordAdded(log: Log, added: Added) {
  const { contactId, eventType, submitMode, wasFirstContact, query } = added;
  // Either one is null when the address lacks that parameter, and is logged as null.
  const [source, focus] = [query.get('source'), query.get('focus')];
  const hasEmail = Boolean(added.email);
  const details = { eventType, submitMode, hasEmail, wasFirstContact };
  log.action('contacts_added_contact', { ...details, source, focus });
  // Someone who came from the empty list's prompt gets this entry on top of the general one, and
  // it alone carries the contact's id.
  if (source === 'zero_state_activation') {
    log.action('activation_prompt_zero_state_contact_created', { ...details, contactId });
  }
  log.reached('added_first_contact', { eventType });
  if (hasEmail) log.reached('added_contact_email', { source: 'contact_form_create' });
  else log.action('contacts_added_contact_missing_email', { eventType, submitMode });
}

export function recordDeleted(log: Log, { eventType, email }: Contact) {
  log.action('contacts_deleted_contact', { eventType, hadEmail: Boolean(email) });
  log.reached('deleted_contact', { source: 'contact_form_edit' });
}
