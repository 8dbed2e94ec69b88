/*
 * Checks the functions that fill, edit and find again a single place of a squad, all against one
 * planning of 500 credits. The first half covers what goes into a slot: the strategy's figures,
 * then price, share and tier, each with the value that takes the member out again. The second half
 * covers an answer that arrives after the squad has changed, where the place has to be looked up
 * before it is edited.
 */
import { samplePlayers } from '@/modules/shared/asta/testing/sampleLeague';
import type { PlayerStrategy, RoleGroup, SimulationSlot } from '@/store/records/strategies';
import { dumbSimulation } from '../squad/simulation';
import { isLocked } from './shownSquad';
import {
  type Planning,
  shareOf,
  slotOf,
  tierShown,
  withAnswer,
  withoutMisplaced,
  withPrice,
  withShare,
  withTier,
} from './slots';

const entry = (player_id: string, fields: Partial<PlayerStrategy>) => ({
  [player_id]: { player_id, strategy_id: 's', ...fields },
});
/**
 * Only these two have entries. Okpara's has a tier but no share of the credits, which the tier
 * test uses to tell a strategy's tier from a slot's own.
 */
const planning: Planning = {
  players: samplePlayers,
  entries: {
    ...entry('melis', { perc_price: 2.3, fascia: 2, fascia_second: 4 }),
    ...entry('okpara', { fascia: 3 }),
  },
  credits: 500,
};

test('a player comes in as the strategy plans him', () => {
  const type = 'player';
  // 2.3 % of 500 credits is 11.5, which comes out as 12. The third tier that his entry lacks is
  // left out of the slot.
  expect(slotOf('melis', planning)).toEqual({ entry: 'melis', type, price: 12, fascia: 2, fascia_second: 4 });
  // Without an entry the price is 0, and it stays in the slot, because soundSlot drops null and
  // undefined but not 0.
  expect(slotOf('tessari', planning)).toEqual({ entry: 'tessari', type, price: 0 });
});

// 12.5 % of 500 is 62.5, so shares round up to 63, while a typed price of 12.7 is cut to 12. A
// price of 333 in 5000 shows as 6.7 %, and 6.7 % would give 335 if it were worked out again, so an
// unchanged share must leave the slot alone.
test.each<[string, SimulationSlot, (slot: SimulationSlot) => SimulationSlot, SimulationSlot]>([
  ['12.5 % of 500 credits', {}, (slot) => withShare(slot, 12.5, 500), { price: 63 }],
  ['a share confirmed as shown', { price: 333 }, (slot) => withShare(slot, 6.7, 5000), { price: 333 }],
  ['no share', { price: 3, fascia: 1 }, (slot) => withShare(slot, 0, 500), { fascia: 1 }],
  ['a price with decimals', {}, (slot) => withPrice(slot, 12.7), { price: 12 }],
  ['no price', { price: 3, fascia: 1 }, (slot) => withPrice(slot, 0), { fascia: 1 }],
])('%s', (_, before, edit, after) => expect(edit(before)).toEqual(after));

test('who has got another role leaves his place, with its tier and price, unless he was bought for it', () => {
  const role = samplePlayers.melis?.role;
  const place = { price: 12, fascia: 2 };
  const taken: SimulationSlot = { ...place, entry: 'melis', type: 'player' };
  // A group that is surely not his, whatever role the sample gives him.
  const other = role === 'A' ? 'C' : 'A';
  expect(withoutMisplaced(taken, other, samplePlayers)).toEqual(place);
  const staying: [SimulationSlot, RoleGroup][] = [
    [taken, role ?? 'P'],
    [{ ...taken, blocked: true }, other],
    [{ ...taken, entry: 'un nome' }, other],
  ];
  // The very same object has to come back, not an equal copy. A free name such as "un nome" is no
  // key among the players, so there is no role to compare.
  for (const [slot, group] of staying) expect(withoutMisplaced(slot, group, samplePlayers)).toBe(slot);
});

test('a share has one decimal', () => {
  expect([shareOf({ price: 63 }, 500), shareOf({}, 500), shareOf({ price: 9 }, 0)]).toEqual([12.6, 0, 0]);
});

test('in a mantra squad the tier is that of the role that a player is to play', () => {
  const defender: SimulationSlot = { entry: 'melis', fascia: 1 };
  const winger: SimulationSlot = { ...defender, role: 'E' };
  // The role E points to his second tier, which the slot lacks, so the strategy's 4 is shown;
  // without a role the slot's own 1 counts.
  expect([defender, winger].map((slot) => tierShown(slot, planning, 'mantra'))).toEqual([1, 4]);
  expect([defender, winger].map((slot) => tierShown(slot, planning, 'classic'))).toEqual([1, 1]);
  // Writing uses the same field as reading: the second tier here, the first in a classic squad,
  // where 0 removes it.
  expect(withTier(winger, 5, samplePlayers, 'mantra')).toEqual({ ...winger, fascia_second: 5 });
  expect(withTier(winger, 0, samplePlayers, 'classic')).toEqual({ entry: 'melis', role: 'E' });
  // Only a mantra squad falls back on the strategy's tier, hence 3 here and 0 for the same slot
  // below.
  expect([{ entry: 'okpara' }, {}].map((slot) => tierShown(slot, planning, 'mantra'))).toEqual([3, 0]);
  expect(tierShown({ entry: 'okpara' }, planning, 'classic')).toBe(0);
});

describe('the answer of a dialog that was opened for the second defender', () => {
  // Places count from 0, so this is the second one.
  const asked = { group: 'D', place: 1, entry: 'melis' } as const;
  const pay = (slot: SimulationSlot) => withPrice(slot, 9);
  const locked = { entry: 'accardi', blocked: true };
  const melis = { entry: 'melis' };

  // The place that was asked about is tried before the rest of the group. With two equal slots a
  // search alone would stop at the first and edit the wrong one.
  test.each<[string, SimulationSlot[], SimulationSlot[] | undefined]>([
    ['goes to him', [{}, melis], [{}, { ...melis, price: 9 }]],
    [
      'finds him elsewhere',
      [locked, { entry: 'zanotto' }, melis],
      [locked, { entry: 'zanotto' }, { ...melis, price: 9 }],
    ],
    ['of two such places takes the one that was meant', [melis, melis], [melis, { ...melis, price: 9 }]],
    ['is dropped if he is bought by now', [{ ...melis, blocked: true }, {}], undefined],
    ['is dropped if he has left the squad', [{}, { entry: 'accardi' }], undefined],
    ['is dropped if it changes nothing', [{}, { ...melis, price: 9 }], undefined],
  ])('%s', (_, before, after) => {
    const squad = withAnswer({ ...dumbSimulation(), D: before }, asked, pay, isLocked);
    expect(squad?.D).toEqual(after);
  });

  test('an empty place stays a place', () => {
    // Without an entry there is nobody to look for elsewhere, so a place that has been filled
    // meanwhile ends the matter.
    const empty = { ...asked, entry: undefined };
    const answer = (D: SimulationSlot[]) => withAnswer({ ...dumbSimulation(), D }, empty, pay, isLocked)?.D;
    expect([answer([{}, {}]), answer([{}, locked])]).toEqual([[{}, { price: 9 }], undefined]);
  });
});
