/*
 * Keeps the typed name in the state of the component that calls it, so two dialogs do not share a
 * change.
 */
import { useState } from 'react';
import { Field } from '../../../../components/ui/Field.tsx';
import { useAuth } from '../../../../utils/account/useAuth.ts';

/** The name that e-mails are signed with, and the field that changes it. */
export function useSenderName() {
  const accountName = useAuth().currentUser?.displayName?.trim() ?? '';
  // The account name is only the starting value. If the field is cleared or holds just spaces, the
  // sender falls back to it.
  const [typed, setTyped] = useState(accountName);
  return {
    sender: typed.trim() || accountName || 'A friend',
    senderField: (
      <Field
        id="sender-name"
        label="Your name (shown as sender)"
        placeholder="Your name"
        autoComplete="name"
        maxLength={100}
        value={typed}
        onChange={({ target }) => setTyped(target.value)}
      />
    ),
  };
}
