/*
 * Looks up a sign by birthday or by name in `ZODIAC_SIGNS`, and shortens a sign's traits for
 * display.
 */
import {
  type SignName,
  ZODIAC_SIGNS,
  type ZodiacSign,
} from '../../../content/tools/zodiacSigns.ts';

/**
 * Compares the start and end months separately, so a sign may span New Year: 25 December matches
 * Capricorn by its start, 5 January by its end.
 */
export const findZodiacSign = (month: number, day: number) =>
  ZODIAC_SIGNS.find(
    ({ start, end }) =>
      (month === start[0] && day >= start[1]) || (month === end[0] && day <= end[1]),
  );

/** "Bold, ambitious, passionate" */
export const mainTraits = ({ traits: [first, ...rest] }: ZodiacSign) =>
  `${first}, ${rest.slice(0, 2).join(', ').toLowerCase()}`;

export const signNamed = (name: SignName): ZodiacSign =>
  ZODIAC_SIGNS.find(({ sign }) => sign === name) ?? ZODIAC_SIGNS[0];
