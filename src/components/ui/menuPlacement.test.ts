/*
 * Checks the menu's position for buttons at several places in small windows. Each case lists only
 * the properties it is about, since `toMatchObject` ignores the others.
 */
import { expect, test } from 'vitest';
import { menuPlacement } from './menuPlacement.ts';

const phone = { width: 375, height: 800 };
const button = (left: number, top: number) => ({ left, top, right: left + 44, bottom: top + 44 });

// In the first case the button ends at 364 and 144: 364 - 208 = 156 for `left`, 144 + 4 = 148 for
// `top`. In the second, only 18 pixels are free below, so the menu starts at 726 - 4 - 200 = 522.
test.each([
  ['below, right edges aligned', button(320, 100), 200, phone, { top: 148, left: 156, up: false }],
  [
    'above where there is more room',
    button(320, 726),
    200,
    phone,
    { top: 522, left: 156, up: true },
  ],
  ['left edges aligned near the left', button(16, 100), 200, phone, { top: 148, left: 16 }],
  ['within a very narrow window', button(100, 100), 200, { width: 200, height: 800 }, { left: 8 }],
  [
    'scrolling where neither side has room',
    button(320, 50),
    200,
    { width: 375, height: 150 },
    { top: 98, maxHeight: 88, up: false },
  ],
])('a menu opens %s', (_, at, height, view, expected) => {
  expect(menuPlacement(at, height, view)).toMatchObject(expected);
});
