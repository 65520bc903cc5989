/*
 * Explains that text messages are no longer sent and, for accounts with a stored number or
 * consent, shows both so they can be cleared. Edits go through `change` into the account state
 * shared with the other settings, and nothing is saved from here.
 */
import { Checkbox } from '../../../components/ui/Checkbox.tsx';
import { Field } from '../../../components/ui/Field.tsx';
import { LINK_CLASS } from '../../../components/ui/styles.ts';
import { settings } from '../../../config/settings.ts';
import { isDesktopApp } from '../../../utils/browser/environment.ts';
import type { AccountSettings } from './useAccountSettings.ts';

/**
 * `getsEmails` only adds the sentence about email.
 */
type Props = { account: AccountSettings; getsEmails: boolean };

/** Text messages are discontinued; users who had them can still clear their number and consent. */
export function SmsReminderSection({ account, getsEmails }: Props) {
  // `stored` decides whether the fields are there, `values` what they show.
  const { stored, values, change } = account;
  // Tested on the stored values so that the field stays while it is edited: with a number stored,
  // emptying the input leaves `hadSms` true.
  const hadSms = stored?.phoneNumber || stored?.smsOptIn;
  // The checkbox is disabled once unticked, so consent can be withdrawn but not given. The desktop
  // app needs the site's origin before the terms path; in a browser the relative path is enough.
  return (
    <div className="grid gap-4">
      <div>
        <h3 className="font-semibold">SMS reminders</h3>
        <p className="mt-1 text-sm text-ink-soft">
          {hadSms
            ? 'Tivalune no longer sends text messages, so you will not get SMS reminders, even if the box below is ticked.'
            : 'SMS reminders are not offered.'}
          {getsEmails && ' Your reminders come by email.'}
        </p>
      </div>
      {hadSms && (
        <>
          <Field
            id="phoneNumber"
            type="tel"
            label="Mobile phone number"
            placeholder="+1 (555) 123-4567"
            hint={`We keep this number until you clear it and press Save notification settings, or ask us to delete it at ${settings.supportEmail}.`}
            className="max-w-md"
            value={values.phoneNumber}
            onChange={({ target }) => change({ phoneNumber: target.value })}
          />
          <Checkbox
            label="I agree to receive SMS reminders from Tivalune for my events. Consent is not a condition of purchase. Reply STOP to unsubscribe and HELP for help."
            hint={
              <a
                href={`${isDesktopApp() ? settings.siteOrigin : ''}/sms-terms`}
                target="_blank"
                rel="noopener noreferrer"
                className={LINK_CLASS}
              >
                View SMS terms
              </a>
            }
            checked={values.smsOptIn}
            disabled={!values.smsOptIn}
            onChange={(smsOptIn) => change({ smsOptIn })}
          />
        </>
      )}
    </div>
  );
}
