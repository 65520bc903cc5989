/*
 * Lets the user change their display name and switch their public profile page on or off. The name
 * is a draft in the shared account object, sent when the form is submitted. The public switch has
 * its own action that starts as soon as it is toggled. The save button waits for both actions, so
 * a name update cannot start while the switch is still being stored.
 */
import type { User } from 'firebase/auth';
import type { FormEvent } from 'react';
import { Link } from 'react-router';
import { Button } from '../../../components/ui/Button.tsx';
import { Checkbox } from '../../../components/ui/Checkbox.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import {
  LABEL_CLASS,
  PRIMARY_BUTTON_CLASS,
  TEXT_LINK_CLASS,
} from '../../../components/ui/styles.ts';
import { useAction } from '../../../hooks/useAction.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import { updateProfile } from '../../../utils/account/accountChanges.ts';
import { isDesktopApp } from '../../../utils/browser/environment.ts';
import { SaveBar } from './SaveBar.tsx';
import { Section } from './Section.tsx';
import type { AccountSettings } from './useAccountSettings.ts';

/**
 * The submit button is in the save bar, outside the form, and reaches it through this id.
 */
const formId = 'profile-form';

type Props = { user: User; account: AccountSettings };

export function ProfileSection({ user, account }: Props) {
  // The draft belongs to the page's account object, so a typed name is still there after a visit
  // to another tab.
  const { values, change, settle, isEdited } = account.profile;
  const { name } = values;
  // `||` also covers an empty string, which `??` would let through.
  const email = user.email || 'No email available';

  const [saved, flashSaved] = useFlash<boolean>(3000);
  const save = useAction(
    async () => {
      // A name made of spaces is refused before any request. Otherwise the trimmed form is sent,
      // so "  Ann " is saved as "Ann".
      if (!name.trim()) throw new Error('Display name cannot be empty.');
      const result = await updateProfile(name.trim());
      // `updateProfile` reports failure in its result, and the throw keeps `settle` and the
      // success message from running.
      if (!result.success) throw new Error(`Failed to update profile: ${result.error}`);
      // Called after the update has succeeded, so a failed save leaves the draft as an edit and
      // the save bar in place.
      settle();
      flashSaved(true);
    },
    { failed: 'Failed to update profile.' },
  );

  function submit(event: FormEvent) {
    // Stops the browser's own form submission, which would reload the page. Pressing Enter in the
    // name field comes through here as well as the button.
    event.preventDefault();
    save.run();
  }

  return (
    <>
      <Section title="Profile information">
        <form id={formId} className="grid gap-5" onSubmit={submit}>
          <div>
            <p className={LABEL_CLASS}>Email</p>
            <p title={email} className="wrap-anywhere">
              {email}
            </p>
            <p className="text-sm text-ink-soft">Email cannot be changed.</p>
          </div>
          <Field
            id="displayName"
            label="Display name"
            autoComplete="name"
            className="max-w-md"
            value={name}
            onChange={({ target }) => change({ name: target.value })}
          />
          <PublicProfileSwitch user={user} account={account} />
        </form>
      </Section>
      <SaveBar isKept={isEdited || Boolean(saved)}>
        <Button
          type="submit"
          form={formId}
          className={`${PRIMARY_BUTTON_CLASS} justify-self-start`}
          disabled={save.busy || account.publish.busy}
        >
          {save.busy ? 'Updating...' : 'Update profile'}
        </Button>
        <Message tone="success">{saved && 'Profile saved.'}</Message>
        <Message tone="error">{save.error}</Message>
      </SaveBar>
    </>
  );
}

function PublicProfileSwitch({ user, account: { stored, publish } }: Props) {
  // The switch follows the stored value and has no draft, so it moves when `stored` changes.
  // Missing settings or a missing field count as private, and the switch is disabled until the
  // settings have loaded.
  const isPublic = stored?.publicProfile === true;
  // Shown as a link when the page is public and this is not the desktop app. Otherwise the same
  // path appears as plain text.
  const path = `/profile/${user.uid}`;
  return (
    <div className="grid gap-3">
      <Checkbox
        label="Public profile page"
        hint="Anyone with the link can see your name, when you joined, your badges and how many dates, greetings and referrals you have."
        checked={isPublic}
        disabled={!stored}
        onChange={publish.run}
      />
      <p className="pl-8 text-sm text-ink-soft wrap-anywhere">
        Profile link:{' '}
        {isPublic && !isDesktopApp() ? (
          <Link to={path} className={TEXT_LINK_CLASS}>
            {path}
          </Link>
        ) : (
          path
        )}
      </p>
      <Message tone="success">{publish.notice}</Message>
      <Message tone="error">{publish.error}</Message>
    </div>
  );
}
