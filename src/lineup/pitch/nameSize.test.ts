/*
 * Checks the single font size that names standing together share in places 95 px wide, where the
 * start is min(14, floor(95 / 7)) = 13 and the longest name can pull it down to 9 at the lowest.
 */
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { nameSize } from './nameSize';

const named = (name: string) => ({ name, team: 'PIS' }) as unknown as PlayerTableRow;

test.each<[string, 'faces' | undefined, string[], number]>([
  ['short ones are as large as a place allows', 'faces', ['SAMBO', 'RIVA'], 13],
  ['the longest counts for all', 'faces', ['SAMBO', 'VLINDERVELDT'], 10.5],
  ['two words may take two lines', 'faces', ['SAMBO', 'ORLANDINI BAYE'], 13],
  ['cards have less room, and smaller letters', undefined, ['SAMBO', 'SPAGNOLETTELLI'], 11.5],
  ['one that fits nowhere leaves the others legible', 'faces', ['SAMBO', 'SPAGNOLETTELLINISSIMI'], 9],
  ['nobody', 'faces', [], 13],
])('names that stand together: %s', (_, mode, names, size) => {
  // The leading null is a free place: it is dropped before measuring, so with no names the size
  // stays at 13.
  expect(nameSize([null, ...names.map(named)], mode, 95)).toBe(size);
});
