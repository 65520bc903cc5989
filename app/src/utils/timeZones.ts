/** The local date and time in a time zone. */
export type ZoneClock = Readonly<
  Record<'year' | 'month' | 'day' | 'hour' | 'minute' | 'second', number>
>;

const TIME_ZONE_NAME_MAX = 64;

/** Cached: formatters are slow to create, and lists convert the same instant many times. */
const zones = new Map<string, { format: Intl.DateTimeFormat; at: number; clock?: ZoneClock }>();

function zoneNamed(timeZone: string) {
  let zone = zones.get(timeZone);
  if (!zone) {
    const format = new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    zone = { format, at: 0 };
    zones.set(timeZone, zone);
  }
  return zone;
}

export function isValidTimeZone(value: unknown): value is string {
  if (typeof value !== 'string' || !value || value.length > TIME_ZONE_NAME_MAX) return false;
  try {
    return Boolean(zoneNamed(value));
  } catch {
    return false;
  }
}

/** Defaults to the device's time zone. Throws a RangeError for an unknown one. */
export function clockInZone(now: number, timeZone?: string): ZoneClock {
  if (timeZone === undefined) {
    const local = new Date(now);
    return {
      year: local.getFullYear(),
      month: local.getMonth() + 1,
      day: local.getDate(),
      hour: local.getHours(),
      minute: local.getMinutes(),
      second: local.getSeconds(),
    };
  }
  const zone = zoneNamed(timeZone);
  const at = Math.floor(now / 1000);
  if (zone.clock && zone.at === at) return zone.clock;
  const numbers = zone.format.format(now).match(/\d+/g) ?? [];
  const [month = 0, day = 0, year = 0, hour = 0, minute = 0, second = 0] = numbers.map(Number);
  zone.at = at;
  zone.clock = { year, month, day, hour, minute, second };
  return zone.clock;
}

/** Converts a wall-clock time in a zone, given as if it were UTC, to the real instant. */
export function momentInZone(shown: number, timeZone: string): number {
  const ahead = (moment: number) => {
    const { year, month, day, hour, minute, second } = clockInZone(moment, timeZone);
    return Date.UTC(year, month - 1, day, hour, minute, second) - moment;
  };
  // The offset may change between the first guess and the real instant.
  return shown - ahead(shown - ahead(shown));
}
