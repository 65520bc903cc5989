/*
 * Offers a choice of time zone for reminder emails and shows the current time in the chosen one.
 * The parent holds the value and receives changes; the options are worked out again on each
 * render.
 */
import { isValidTimeZone } from '#rules/timeZones.ts';
import { SelectField } from '../../../components/ui/SelectField.tsx';
import { Section } from './Section.tsx';

const ACCOUNT_TIME_ZONES = [
  'America/Los_Angeles',
  'America/Denver',
  'America/Chicago',
  'America/New_York',
  'America/Anchorage',
  'Pacific/Honolulu',
  'Europe/London',
  'Europe/Paris',
  'Europe/Athens',
  'Asia/Dubai',
  'Asia/Kolkata',
  'Asia/Shanghai',
  'Asia/Tokyo',
  'Australia/Sydney',
  'Pacific/Auckland',
];

/** "Asia / Kolkata (GMT+5:30)" */
function zoneLabel(timeZone: string) {
  // The offset is today's, so it moves with daylight saving: `America/New_York` gives GMT-4 in
  // summer and GMT-5 in winter.
  const format = new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'shortOffset' });
  const offset = format.formatToParts().find(({ type }) => type === 'timeZoneName')?.value;
  // `America/New_York` becomes `America / New York`.
  const name = timeZone.replaceAll('_', ' ').replaceAll('/', ' / ');
  return offset ? `${name} (${offset})` : name;
}

/**
 * `Intl` throws a RangeError on an unknown zone, so an invalid value falls back to undefined,
 * which means the device's own zone.
 */
const localTime = (timeZone: string) =>
  new Date().toLocaleTimeString('en-US', {
    timeZone: isValidTimeZone(timeZone) ? timeZone : undefined,
    hour: '2-digit',
    minute: '2-digit',
    timeZoneName: 'short',
  });

type Props = { value: string; onChange: (timeZone: string) => void };

export function TimeZoneSection({ value, onChange }: Props) {
  // A set keeps its order and drops duplicates: a stored `Asia/Tokyo` stays in its place, while
  // `Europe/Berlin` is added at the end.
  const zones = new Set(ACCOUNT_TIME_ZONES);
  // Earlier versions stored the device's, whichever it was.
  if (isValidTimeZone(value)) zones.add(value);
  // `zoneLabel` would throw on an invalid zone, which is why a stored value is checked before it
  // is added.
  const options = [...zones].map((zone) => ({ value: zone, label: zoneLabel(zone) }));
  return (
    <Section title="Time zone">
      <SelectField
        id="account-reminder-timezone"
        label="Your time zone for reminders"
        hint="Reminder emails go out in the morning in this time zone."
        className="max-w-md"
        options={[{ value: '', label: 'Choose your time zone' }, ...options]}
        value={value}
        onChange={onChange}
      />
      <dl>
        <dt className="text-sm font-semibold">Current local time</dt>
        <dd className="font-letter text-lg">{localTime(value)}</dd>
      </dl>
    </Section>
  );
}
