/*
 * Checks the market's rules as plain functions, without rendering anything. One table covers
 * prices and gains; the other tests cover credits, confirmation, places, offers and opening hours.
 * They share a small set of players whose ids double as names, so expectations can be read
 * directly. Choices are given as lists in which the index is the place.
 */
import type { BRVTransfers, PlayerPrice } from '@/api/game/team';
import type { BRVRosterEntry } from '@/store/records/game';
import type { PlayerWithStats } from '@/store/records/players';
import { creditsLeft } from '../../shared/creditsLeft';
import { type MarketPlayers, marketPlayers } from './marketPlayers';
import { marketWindow } from './marketWindow';
import { offeredPlayers } from './offeredPlayers';
import { canConfirm, creditsChange, newTransfers, slotsOf } from './slots';

/**
 * The fields come last and win over the defaults. The cast allows a player with just the
 * properties needed here.
 */
const player = (player_id: string, role: string, fields: object = {}) =>
  ({ player_id, name: player_id, role, team: 'BOL', player_age: 25, ...fields }) as PlayerWithStats;

/**
 * What a price case sets. With an entry the player belongs to the manager, without one he could be
 * bought.
 */
interface Known {
  price?: number;
  prev?: number;
  age?: number;
  team?: string;
  entry?: Omit<BRVRosterEntry, 'player_id'>;
}

/**
 * Sends a single player through marketPlayers and returns his value and his gain. An age left out
 * replaces the default 25 with undefined.
 */
function priced({ price, prev, age, team = 'BOL', entry }: Known, youthAge = 18) {
  const { X } = marketPlayers({
    players: { X: player('X', 'D', { team, player_age: age }) },
    roster: entry ? [{ player_id: 'X', ...entry }] : [],
    prices: { X: price === undefined ? undefined : ({ player_id: 'X', price, prev } as PlayerPrice) },
    released: [],
    youthAge,
  });
  return [X?.actual_fvm, X?.dif_fvm];
}

// For somebody not owned the gain compares list prices: 10 against 9 gives 1, though the youth
// price is 8. For an owned player it starts from what he brings: 12 - 3 = 9, minus the start price
// 9, gives 0. With a price of 3 the discount would leave 0, so he is held at 1, and 1 - 9 = -8.
// Without a team the discount falls away: 12 - 9 = 3.
test.each<[string, Known, number | undefined, (number | undefined)[]]>([
  ['somebody under age is cheaper', { price: 10, prev: 9, age: 17 }, 18, [8, 1]],
  ['nobody costs less than 1', { price: 2, age: 17 }, 18, [1, undefined]],
  ['a youth centre raises the age', { price: 10, age: 19 }, 20, [8, undefined]],
  ['at the age itself there is no discount', { price: 10, age: 18 }, 18, [10, undefined]],
  [
    'a discount stays with the player',
    { price: 12, entry: { start_price: 9, price_discount: 3 } },
    18,
    [9, 0],
  ],
  ['but leaves him a price', { price: 3, entry: { start_price: 9, price_discount: 3 } }, 18, [1, -8]],
  [
    'who has left the league goes at full price',
    { price: 12, team: '', age: 17, entry: { start_price: 9, price_discount: 3 } },
    18,
    [12, 3],
  ],
  ['without a price', { age: 25 }, 18, [undefined, undefined]],
  ['with a price of 0', { price: 0, prev: 4, entry: { start_price: 5 } }, 18, [undefined, undefined]],
])('prices: %s', (_, known, youthAge, expected) => {
  expect(priced(known, youthAge)).toEqual(expected);
});

/**
 * Makes an id and row for Object.fromEntries. The value is set directly, so the tests below don't
 * depend on how prices are worked out.
 */
const worth = (id: string, role: string, actual_fvm?: number, team = 'BOL') => [
  id,
  { ...player(id, role, { team }), actual_fvm },
];
/**
 * The exceptions matter: one owned player has neither team nor price, one in the league has no
 * price, and one has a price but no team.
 */
const players: MarketPlayers = Object.fromEntries([
  worth('own D', 'D', 20),
  worth('own C', 'C', 5),
  worth('own D gone', 'D', undefined, ''),
  worth('D', 'D', 25),
  worth('C', 'C', 9),
  worth('D unpriced', 'D'),
  worth('D abroad', 'D', 4, ''),
]);
const none: BRVTransfers = { old_players: [], new_players: [] };
/**
 * Stands for a transfer that is saved already and therefore locked.
 */
const one: BRVTransfers = { old_players: ['own C'], new_players: ['C'] };

test('credits follow the open transfers alone', () => {
  const change = (saved: BRVTransfers, ...chosen: object[]) => creditsChange(slotsOf(saved, chosen), players);
  expect(change(none, { old_players: 'own D' })).toBe(20);
  // 20 for the release minus 25 for the purchase.
  expect(change(none, { old_players: 'own D', new_players: 'D' })).toBe(-5);
  // The saved pair would add 5 - 9 = -4, but it is left out. The empty object stands at its place.
  expect(change(one, {}, { old_players: 'own D' })).toBe(20);
  // A release without a price brings 0, so the whole 25 is to be paid.
  expect(change(none, { old_players: 'own D gone', new_players: 'D' })).toBe(-25);
  // -15 results from 500 - 515, so a max_credits of 0 is replaced by 500. The next line uses 520
  // as given.
  expect(creditsLeft({ max_credits: 0 }, { used_credits: 515 })).toBe(-15);
  expect(creditsLeft({ max_credits: 520 }, { used_credits: 515 })).toBe(5);
});

test('only new and whole transfers that can be paid are confirmed, and sent', () => {
  const whole = { old_players: 'own D', new_players: 'D' };
  const half = { old_players: 'own D' };
  // The credits are those left after the transfers, not those before.
  const can = (saved: BRVTransfers, chosen: object[], credits = 10) =>
    canConfirm(slotsOf(saved, chosen), credits);
  // Refused are no choice, nothing but a saved transfer, a half one beside a whole one, and a debt
  // of 1.
  expect([can(none, []), can(one, []), can(none, [whole, half]), can(none, [whole], -1)]).toEqual(
    Array(4).fill(false),
  );
  // Spending down to exactly 0 is allowed, and empty places before a pair don't hinder it.
  expect([can(none, [whole], 0), can(one, [{}, {}, whole])]).toEqual([true, true]);
  const saved = { ...one, market_id: 7 };
  // The saved pair isn't sent again, the empty place leaves no gap, and market_id is carried over.
  expect(newTransfers(saved, slotsOf(saved, [{}, {}, whole]))).toEqual({
    market_id: 7,
    old_players: ['own D'],
    new_players: ['D'],
  });
});

test('what is chosen moves to a free place when another phone has taken its own', () => {
  const pair = { old_players: 'own D', new_players: 'D' };
  const shown = (saved: BRVTransfers, ...chosen: object[]) =>
    slotsOf(saved, chosen).map(({ old_players, new_players }) => [old_players, new_players]);
  // The saved pair takes place 0 and pushes the choice made there to place 1.
  expect(shown(one, pair)).toEqual([
    ['own C', 'C'],
    ['own D', 'D'],
    [undefined, undefined],
  ]);
  // A choice whose place is still free keeps it, so the displaced pair goes on to place 2.
  expect(shown(one, pair, { old_players: 'own A' })).toEqual([
    ['own C', 'C'],
    ['own A', undefined],
    ['own D', 'D'],
  ]);
  // C has been bought in the saved transfer, so he drops out of the choice while the release
  // stays.
  const same = { old_players: 'own D', new_players: 'C' };
  expect(shown(one, {}, same)[1]).toEqual(['own D', undefined]);
  // A choice that has meanwhile been saved itself isn't shown twice: two places with two sides
  // give four times undefined.
  expect(
    shown({ old_players: ['own D'], new_players: ['D'] }, pair)
      .slice(1)
      .flat(),
  ).toEqual(Array(4).fill(undefined));
});

test('each side offers who fits the other one', () => {
  const roster = ['own D', 'own C', 'own D gone'].map((player_id) => ({ player_id }));
  // Asks for place 0 each time; further choices fill the places after it.
  const offer = (side: 'old_players' | 'new_players', ...chosen: object[]) =>
    offeredPlayers({ players, roster, slots: slotsOf(none, chosen) }, 0, side);
  const names = (...given: Parameters<typeof offer>) => offer(...given).offered.map(({ name }) => name);
  expect(names('old_players')).toEqual(['own D', 'own C', 'own D gone']);
  // D on the other side limits the offer to his role, and the defender chosen in the second place
  // is left out.
  expect(names('old_players', { new_players: 'D' }, { old_players: 'own D' })).toEqual(['own D gone']);
  // Owned players are listed among those to buy as well; taken tells them apart.
  expect(names('new_players', { old_players: 'own C' })).toEqual(['own C', 'C']);

  // Place 0 is empty, so no role limits the offer, and the player chosen in the second place
  // counts as taken.
  const { offered, taken } = offer('new_players', {}, { new_players: 'D' });
  // Somebody in the league without a price stays listed but is marked as used.
  expect(offered.filter(({ used }) => used).map(({ name }) => name)).toEqual(['D unpriced']);
  expect(offered.map(({ name }) => name)).not.toContain('D abroad');
  expect(taken).toEqual(expect.arrayContaining(['own D', 'D']));
});

test('the market goes by its hours, and ends with the season', () => {
  const hours = {
    start_current_transfer_market: '2025-03-01T12:00:00Z',
    end_current_transfer_market: '2025-03-05T18:00:00Z',
    start_next_transfer_market: '2025-03-08T12:00:00Z',
  };
  const { start_current_transfer_market: start, end_current_transfer_market: end } = hours;
  const next = Date.parse(hours.start_next_transfer_market);
  // The times end in Z, so the results don't depend on the time zone of the machine.
  const at = (time: string, day = 24) => marketWindow({ day, ...hours }, Date.parse(time));
  expect(at('2025-02-28T12:00:00Z')).toEqual({ state: 'closed', nextChange: Date.parse(start) });
  // The start belongs to the window and the end doesn't: at the very end it is closed.
  expect(at(start)).toEqual({ state: 'open', nextChange: Date.parse(end) });
  expect(at(end)).toEqual({ state: 'closed', nextChange: next });
  // With both starts in the past there is no next change to name.
  expect(at('2025-03-09T12:00:00Z')).toEqual({ state: 'closed', nextChange: undefined });
  // Day 39 is over even within the hours.
  expect(at('2025-03-02T12:00:00Z', 39)).toEqual({ state: 'over' });
  // On day 38 the end leads to over, where day 24 gives closed.
  expect([start, end].map((time) => at(time, 38).state)).toEqual(['open', 'over']);
  // Missing hours become NaN, which fails each comparison, so the market counts as closed.
  expect(marketWindow({ day: 24 }, next)).toMatchObject({ state: 'closed' });
});
