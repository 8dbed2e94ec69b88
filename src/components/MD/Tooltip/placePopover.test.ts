/*
 * Checks the popover's place for a 20 by 20 anchor in four spots of one window.
 */
import { placePopover } from './placePopover';

const window = { width: 320, height: 640 };
const popover = { width: 200, height: 100 };

// At x 300 centring gives 300 + (20 - 200) / 2 = 210, which is clamped to 320 - 8 - 200 = 112.
test.each([
  ['below and centred', { x: 150, y: 100 }, { top: 128, left: 60 }],
  ['inside the right edge', { x: 300, y: 100 }, { top: 128, left: 112 }],
  ['inside the left edge', { x: 0, y: 100 }, { top: 128, left: 8 }],
  ['above at the foot', { x: 150, y: 600 }, { top: 492, left: 60 }],
])('%s', (_, corner, expected) => {
  expect(placePopover({ ...corner, width: 20, height: 20 }, popover, window)).toEqual(expected);
});
