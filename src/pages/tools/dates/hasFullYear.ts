/** A date field reports every digit of a year as it is typed: 0001, 0019, 0199, 1990. */
export const hasFullYear = (date: string) => !date.startsWith('0');
