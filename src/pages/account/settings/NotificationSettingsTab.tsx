/*
 * Shows the notification settings and lets the user edit and save them. Most controls change a
 * draft in the shared account object, and the save button sends it. The texts about reminders are
 * worked out from the draft together with the user's eligibility, so they follow a checkbox before
 * anything is saved. Both groups of saved settings stay disabled until the stored settings have
 * loaded. Which extra sections appear depends on the build and on whether the user is an
 * administrator.
 */
import type { User } from 'firebase/auth';
import { userReminderTimeZone } from '#rules/userTimeZone.ts';
import { useUserProfile } from '../../../components/account/UserProfileProvider.tsx';
import { useReminderEligibility } from '../../../components/account/useReminderEligibility.ts';
import { MacPanelSlot } from '../../../components/desktop/MacPanelSlot.tsx';
import { OpenAtLoginSetting } from '../../../components/desktop/OpenAtLoginSetting.tsx';
import { Button } from '../../../components/ui/Button.tsx';
import { Checkbox } from '../../../components/ui/Checkbox.tsx';
import { Message } from '../../../components/ui/Message.tsx';
import { PRIMARY_BUTTON_CLASS, SECONDARY_BUTTON_CLASS } from '../../../components/ui/styles.ts';
import { useFlash } from '../../../hooks/useFlash.ts';
import { isAdministrator } from '../../../utils/account/userChecks.ts';
import { isDesktopApp, isMacAppStoreBuild } from '../../../utils/browser/environment.ts';
import { showTestNotification } from '../../../utils/notifications/browserReminders.ts';
import { obstacleTo, reminderPromise } from '../../../utils/notifications/reminderPromise.ts';
import { BrowserPushTest } from './BrowserPushTest.tsx';
import { SaveBar } from './SaveBar.tsx';
import { Section } from './Section.tsx';
import { SlackReminderSection } from './SlackReminderSection.tsx';
import { SmsReminderSection } from './SmsReminderSection.tsx';
import { TimeZoneSection } from './TimeZoneSection.tsx';
import type { AccountSettings } from './useAccountSettings.ts';

/**
 * The stored fields record a refusal while the labels offer the e-mail, so the checkbox turns the
 * value round both ways. Unticking the monthly e-mail passes `wanted` as false and stores
 * `digestOptOut: true`. A field that is not set shows as ticked.
 */
const otherEmails = [
  ['digestOptOut', 'Monthly email with my upcoming dates'],
  ['reEngagementOptOut', 'Send me occasional Tivalune updates'],
  ['seasonalOptOut', "Get holiday message ideas (Christmas, Valentine's Day and more)"],
  ['yearReviewOptOut', 'A year-in-review email once a year'],
] as const;

/**
 * `account` is the same object that the profile tab receives, created by the page.
 */
type Props = { user: User; account: AccountSettings };

export function NotificationSettingsTab({ user, account }: Props) {
  // `stored` is what was loaded and `values` is what the controls show, including unsaved edits.
  // Each control passes `change` just the field it edits.
  const { stored, values, change, isEdited, save } = account;
  // The time zone named under "Reminder timing" comes from this profile, or from `stored` when
  // there is none. It does not read `values`, so a zone that is picked but not yet saved does not
  // show there.
  const { userData } = useUserProfile();
  // The draft value has to come after the spread so that it replaces the one from the hook.
  // Unticking "Email reminders" then changes the hint and the timing text at once.
  const eligibility = {
    ...useReminderEligibility(),
    emailNotificationsEnabled: values.emailNotifications,
  };
  // Holds the result of the last test for a short while. The test button passes false without
  // calling `showTestNotification` when the stored push preference is exactly false. A missing
  // preference counts as on. The success text needs a truthy result.
  const [tested, flashTested] = useFlash<boolean>(3000);
  // True when `obstacleTo` finds nothing in the way. It picks the wording under "Reminder timing"
  // and is handed to the SMS section.
  const getsEmails = !obstacleTo(eligibility);
  // Administrators also get the push and desktop tests, though not inside the desktop app, and the
  // test button beside the save button.
  const isAdmin = isAdministrator(user);
  // The link in a reminder can be opened where somebody else is logged in.
  const address = user.email ?? 'you';

  // A disabled fieldset disables every form control inside it, so the controls need no check of
  // their own for missing settings. The save and test buttons stand outside both fieldsets and
  // therefore test `stored` themselves. The save bar is kept while there are edits or a notice to
  // read, since the notice is shown inside it. The SMS and Slack sections are left out of the Mac
  // App Store build, and Slack sits below the save bar, outside the fieldsets.
  return (
    <>
      <fieldset disabled={!stored} className="min-w-0 disabled:opacity-60">
        <Section title="Reminders for your dates">
          <Checkbox
            label="Email reminders"
            hint={
              values.emailNotifications
                ? reminderPromise(`We email ${address} before each date you save.`, eligibility)
                : `Off: we will not email ${address} before your dates. Your dates stay saved.`
            }
            checked={values.emailNotifications}
            onChange={(emailNotifications) => change({ emailNotifications })}
          />
          {!isMacAppStoreBuild() && (
            <SmsReminderSection account={account} getsEmails={getsEmails} />
          )}
          {isAdmin && !isDesktopApp() && (
            <>
              <BrowserPushTest uid={user.uid} />
              <Checkbox
                id="desktop-notifications"
                label="Desktop notification tests"
                hint="Desktop alerts are only for local testing and are not a reminder delivery channel."
                checked={values.desktopNotifications}
                onChange={(desktopNotifications) => change({ desktopNotifications })}
              />
            </>
          )}
        </Section>
      </fieldset>
      {/* These apply at once and work offline, so they don't wait for the stored settings. */}
      {isDesktopApp() && (
        <Section title="Mac app">
          <MacPanelSlot />
          <OpenAtLoginSetting />
        </Section>
      )}
      <fieldset disabled={!stored} className="min-w-0 border-t border-line disabled:opacity-60">
        <Section title="Reminder timing">
          <p>
            {getsEmails
              ? 'You get an email before each date, on the reminder days you choose for that person'
              : 'Each person has their own reminder days'}{' '}
            (the day before, unless you change it). Change them when you add or edit a date.
          </p>
          <p>
            Reminders arrive in the morning, your time ({userReminderTimeZone(userData ?? stored)}
            ).
          </p>
        </Section>
        <TimeZoneSection
          value={values.timeZone ?? ''}
          onChange={(timeZone) => change({ timeZone })}
        />
        <Section title="Other emails">
          <p>
            These emails are paused for now; your choices are saved for when they return. Turning
            these off never changes your reminder emails.
          </p>
          <div>
            {otherEmails.map(([optOut, label]) => (
              <Checkbox
                key={optOut}
                label={label}
                checked={!values[optOut]}
                onChange={(wanted) => change({ [optOut]: !wanted })}
              />
            ))}
          </div>
        </Section>
      </fieldset>
      <SaveBar isKept={isEdited || Boolean(save.notice)}>
        <div className="flex flex-wrap gap-3">
          <Button
            className={PRIMARY_BUTTON_CLASS}
            disabled={!stored || save.busy}
            onClick={save.run}
          >
            {save.busy ? 'Saving...' : 'Save notification settings'}
          </Button>
          {isAdmin && (
            <Button
              className={SECONDARY_BUTTON_CLASS}
              disabled={!stored}
              onClick={() =>
                flashTested(
                  stored?.notificationPreferences?.pushNotifications !== false &&
                    showTestNotification(),
                )
              }
            >
              Test notification
            </Button>
          )}
        </div>
        <Message tone="success">{save.notice}</Message>
        <Message tone="error">{save.error}</Message>
        <Message tone="success">{tested && 'Test notification sent.'}</Message>
      </SaveBar>
      {!isMacAppStoreBuild() && <SlackReminderSection />}
    </>
  );
}
