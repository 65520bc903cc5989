/** Holidays of other calendars, by the years for which their dates are known. */

/** Days of colours by the calendar for New Delhi, with the bonfire evening before. */
export const HOLI = [
  {
    date: '2026-03-04',
    holikaDahan: '2026-03-03',
    northAmerica: '2026-03-03',
    northAmericaHolikaDahan: '2026-03-02',
  },
  { date: '2027-03-22', holikaDahan: '2027-03-21' },
  { date: '2028-03-11', holikaDahan: '2028-03-10' },
  {
    date: '2029-03-01',
    holikaDahan: '2029-02-28',
    northAmerica: '2029-02-28',
    northAmericaHolikaDahan: '2029-02-27',
  },
];

export const LUNAR_NEW_YEAR = [
  { date: '2026-02-17' },
  { date: '2027-02-06' },
  { date: '2028-01-26' },
];

/** `date` is Eid al-Fitr. */
export const RAMADAN = [
  { start: '2026-02-18', lastFast: '2026-03-19', date: '2026-03-20' },
  { start: '2027-02-08', lastFast: '2027-03-08', date: '2027-03-09' },
  { start: '2028-01-28', lastFast: '2028-02-25', date: '2028-02-26' },
  { start: '2029-01-16', lastFast: '2029-02-13', date: '2029-02-14' },
  { start: '2030-01-05', lastFast: '2030-02-03', date: '2030-02-04' },
];

/** From the first evening to the last day. */
export const HANUKKAH = [
  { date: '2026-12-04', end: '2026-12-12' },
  { date: '2027-12-24', end: '2028-01-01' },
  { date: '2028-12-12', end: '2028-12-20' },
];

/** `date` is Lakshmi Puja by the calendar for New Delhi. */
export const DIWALI = [
  { date: '2026-11-08', dhanteras: '2026-11-06', bhaiDooj: '2026-11-11' },
  {
    date: '2027-10-29',
    dhanteras: '2027-10-27',
    bhaiDooj: '2027-10-31',
    northAmerica: '2027-10-28',
  },
  { date: '2028-10-17', dhanteras: '2028-10-15', bhaiDooj: '2028-10-19' },
];

/** From the evening of the first seder to the last day. */
export const PASSOVER = [
  { date: '2026-04-01', end: '2026-04-09' },
  { date: '2027-04-21', end: '2027-04-29' },
  { date: '2028-04-10', end: '2028-04-18' },
  { date: '2029-03-30', end: '2029-04-07' },
];

/** `date` is the equinox's day in UTC, `farvardin1` the first day of the year in Iran. */
export const NOWRUZ = [
  { date: '2026-03-20', equinox: '2026-03-20T14:46:00Z', farvardin1: '2026-03-21' },
  { date: '2027-03-20', equinox: '2027-03-20T20:25:00Z', farvardin1: '2027-03-21' },
  { date: '2028-03-20', equinox: '2028-03-20T02:17:00Z', farvardin1: '2028-03-20' },
  { date: '2029-03-20', equinox: '2029-03-20T08:02:00Z', farvardin1: '2029-03-20' },
];
