/*
 * Checks the pure rules of renewing: how edits merge with a saved list, what counts as a change,
 * what things cost and what is offered. The tests share one small club, with five players, a
 * stadium of level 2 and no other structure. Its prices and roles are chosen so that order,
 * blocked roles and levels not bought show in the results.
 */
import type { BRVConfirmation } from '@/api/game/challenges';
import type { StructureLevel } from '@/api/game/structures';
import type { BRVUserItem } from '@/store/records/game';
import type { PlayerWithStats } from '@/store/records/players';
import { addRenewal, editSlots, noEdits, removeRenewal, sameRenewals } from './renewalEdits';
import {
  type Club,
  calculateStructureRecurringPrice,
  renewablePlayers,
  renewableStructures,
  renewalKind,
  renewalRecord,
} from './renewalRecords';

/**
 * An empty users list is what marks a level as not bought.
 */
const level = (number: number, recurring_price: number, isBought = true): StructureLevel => ({
  type: 'stadium',
  level: number,
  name: '',
  price: 0,
  recurring_price,
  users: isBought ? [{ user_category: { purchased: true } }] : [],
  items: [],
});
const stadium: BRVUserItem = {
  item_id: 'a-b',
  category: { type: 'stadium', level: 2, name: 'Campo comunale' },
};
const person = (player_id: string, role: string) => [
  player_id,
  { player_id, role, name: player_id, fvm: 20 },
];
/**
 * Two players share the role D, so that renewing one can be seen to block the other.
 */
const roles = { keeper: 'P', back: 'D', libero: 'D', playmaker: 'C', striker: 'A' };
/**
 * Start prices rise with the place, from 10 for the keeper to 14 for the striker, so the dearest
 * first is the reverse of this order. The third stadium level is not bought and must not add its
 * 6.
 */
const club: Club = {
  players: Object.fromEntries(Object.entries(roles).map(([id, role]) => person(id, role))) as Record<
    string,
    PlayerWithStats
  >,
  roster: Object.keys(roles).map((player_id, place) => ({ player_id, start_price: 10 + place })),
  items: [stadium],
  levels: { stadium: [level(1, 2), level(2, 4), level(3, 6, false)], youth: [], hq: [] },
};
const player = (object_id: string): BRVConfirmation => ({ type: 'player', object_id });
const ids = (slots: readonly (BRVConfirmation | null)[]) => slots.map((slot) => slot?.object_id ?? null);
/**
 * Reduces the result to ids and the fits flag, with null for an empty slot.
 */
const edit = (saved: readonly (BRVConfirmation | null)[], edits: typeof noEdits) => {
  const { slots, fits } = editSlots(saved, edits, renewalKind(club));
  return [ids(slots), fits];
};

test('changes are laid over what a second phone has saved meanwhile', () => {
  // The same wish for place 0 meets three saved lists. It is free in the first; in the second the
  // back holds it and the striker moves to place 1; in the third he is saved already, so he is
  // skipped and still fits.
  const added = addRenewal(noEdits, 0, player('striker'));
  expect(edit([], added)).toEqual([['striker', null, null], true]);
  expect(edit([player('back')], added)).toEqual([['back', 'striker', null], true]);
  expect(edit([player('back'), player('striker')], added)).toEqual([['back', 'striker', null], true]);

  // The removal has to free both the place and the role: back and libero are both D, and without
  // it the libero would be refused.
  const replaced = addRenewal(removeRenewal(noEdits, 'back'), 0, player('libero'));
  expect(edit([player('back'), player('striker')], replaced)).toEqual([['libero', 'striker', null], true]);
  // Taking back an addition that was never saved drops it from the added ones. Its id stays among
  // the removed, which changes nothing for an empty saved list.
  const withdrawn = removeRenewal(added, 'striker');
  expect(edit([], withdrawn)).toEqual([[null, null, null], true]);
});

test.each([
  ['the slots are full', [player('back'), player('playmaker'), { type: 'hq', object_id: 'hq' } as const]],
  ['there is somebody of that role', [null, { ...player('striker'), object_id: 'striker' }]],
])('does not fit when %s', (_, saved) => {
  // In the first case no slot holds an A, but none is null either. In the second place 0 is free,
  // but the striker already is an A.
  const added = addRenewal(noEdits, 0, { type: 'player', object_id: 'other' });
  // The club does not know this id, so renewalKind would give the id itself and the clash of roles
  // would not arise.
  const kindOf = (slot: BRVConfirmation) => (slot.object_id === 'other' ? 'A' : renewalKind(club)(slot));
  expect(editSlots(saved, added, kindOf).fits).toBe(false);
});

test('the order of renewals is no change', () => {
  expect(sameRenewals([player('back'), null, player('striker')], [player('striker'), player('back')])).toBe(
    true,
  );
  expect(sameRenewals([player('back')], [])).toBe(false);
});

test('a structure costs what its bought levels cost a year', () => {
  // Up to level 1 it is 2, up to level 2 it is 2 + 4, and level 3 adds nothing.
  expect([1, 2, 3].map((upTo) => calculateStructureRecurringPrice(club.levels.stadium, upTo))).toEqual([
    2, 6, 6,
  ]);
  expect(renewalRecord({ type: 'stadium', object_id: 'stadium' }, club)).toMatchObject({
    level: 2,
    renew: 6,
    actual_fvm: 6,
    image: expect.stringMatching(/stadium\/webp\/ab\.webp$/),
  });
});

test('whoever has left keeps what was saved of him', () => {
  // This id is in neither the players nor the roster, so the price can only come from the saved
  // slot.
  expect(renewalRecord({ ...player('gone'), renew: 33 }, club)).toMatchObject({
    type: 'player',
    object_id: 'gone',
    renew: 33,
    actual_fvm: 33,
  });
});

test('offers one player for each role, no goalkeepers, and one structure', () => {
  // By start price: 14, 13, 12, 11. The keeper is left out for his role P.
  expect(ids(renewablePlayers([], club))).toEqual(['striker', 'playmaker', 'libero', 'back']);
  // The back fills the role D, which takes the libero off the list with him.
  expect(ids(renewablePlayers([player('back')], club))).toEqual(['striker', 'playmaker']);
  // Youth and hq are not among the items, so their level is 0 and they are not offered.
  expect(ids(renewableStructures([player('back')], club))).toEqual(['stadium']);
  expect(renewableStructures([{ type: 'hq', object_id: 'hq' }], club)).toEqual([]);
});
