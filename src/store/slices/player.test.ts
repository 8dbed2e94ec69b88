/*
 * Pins down how the player reducer lays separate figures (rosters, roles, prices, ratings, next
 * matches) over lists of players by season. Small states are built through real actions and
 * compared by value for the figures and by identity for what must not be rebuilt. The updates have
 * to hold whichever comes first, the figures or the players.
 */
import appConfig from '@/config';
import { playerOverridable } from '../records/playerOverridable';
import type { PlayerWithStats } from '../records/players';
import {
  type PlayerState,
  playerReducer,
  saveCopyOfPlayers,
  setAllPlayers,
  updateAllPlayers,
  updatePlayersFMV,
  updatePlayersNextMatches,
  updatePlayersOverride,
  updatePlayersPrices,
  updatePlayersRatings,
  updatePlayersUsed,
} from './player';

const season = appConfig.currentSeason;
/**
 * Two different entries are needed: one gets a chosen role, the other is left out to show the way
 * back. The throw also narrows both from possibly undefined.
 */
const [dual, otherDual] = Object.values(playerOverridable);
if (!dual || !otherDual) throw new Error('The table of players with two roles is empty.');

/**
 * The defaults matter below: role 'D' is what an ignored override must leave, and 'BRV' is the key
 * by which the next match is found.
 */
const player = (player_id: string, figures: Partial<PlayerWithStats> = {}): PlayerWithStats => ({
  player_id,
  name: player_id,
  role: 'D',
  mantra_roles: ['Dc'],
  team_name_short: 'BRV',
  ...figures,
});

const loaded = (...players: PlayerWithStats[]): PlayerState =>
  playerReducer(undefined, setAllPlayers({ [season]: players }));

const current = (state: PlayerState) => state.allPlayers[season] ?? [];

/**
 * One action per kind of figure, plus empty rosters, which count as a change too: they turn an
 * absent price into null.
 */
const updates = [
  updatePlayersUsed({ a: { price: 12, owner: 'Rossa' } }),
  updatePlayersUsed({}),
  updatePlayersOverride({ [dual.player_id]: { role: dual.change } }),
  updatePlayersFMV({ [season]: { a: { fmv_home: 6.5 } } }),
  updatePlayersRatings({ ratings: { a: { rating_classic: 7, xfmv: 6 } }, prices: { a: { price: 0 } } }),
  updatePlayersPrices({ a: { price: 30 } }),
  updatePlayersNextMatches({ BRV: { next_match: 'BRV – ATA' } }),
];

/**
 * The player with two roles starts in `dual.role`, so that the override to `dual.change` really
 * changes a record.
 */
const someUpdated = [player('a'), player('b'), player(dual.player_id, { role: dual.role })];

test.each(updates)('$type gives new records only where a figure changes', (update) => {
  const before = loaded(...someUpdated);
  const once = playerReducer(before, update);
  expect(once.allPlayers).not.toBe(before.allPlayers);
  // Applying the same figures again must return the very same object, so code that compares by
  // reference sees no change.
  expect(playerReducer(once, update).allPlayers).toBe(once.allPlayers);
});

test.each(updates)('$type holds for players who are loaded later, and for a newer list of them', (update) => {
  const expected = current(playerReducer(loaded(...someUpdated), update));
  // Here the figures arrive while only s_00_01 is loaded, so the reducer has to remember them for
  // the current season's players. The second reload checks that a newer list does not wipe them
  // out.
  const earlier = playerReducer(undefined, setAllPlayers({ s_00_01: [player('a')] }));
  const reload = updateAllPlayers({ season, players: { [season]: someUpdated } });
  const first = playerReducer(playerReducer(earlier, update), reload);
  expect(current(first)).toEqual(expected);
  expect(current(playerReducer(first, reload))).toEqual(expected);
  expect(first.allPlayers.s_00_01).toBe(earlier.allPlayers.s_00_01);
});

test('while the other set is shown, newly loaded players wait in the copy', () => {
  // Saving a copy and then setting another list puts 'foreign' on show and the person's own
  // players in `copyPlayers`; a reload must reach the copy and leave the shown list untouched.
  const foreign = { [season]: [player('foreign')] };
  const shown = [saveCopyOfPlayers({ [season]: [player('a')] }), setAllPlayers(foreign)].reduce(
    playerReducer,
    loaded(player('a')),
  );
  const reloaded = playerReducer(
    shown,
    updateAllPlayers({ season, players: { [season]: [player('a'), player('b')] } }),
  );
  expect(reloaded.allPlayers).toBe(shown.allPlayers);
  expect(reloaded.copyPlayers?.[season]?.map(({ player_id }) => player_id)).toEqual(['a', 'b']);
});

test('one new market price leaves every other record as it is', () => {
  const before = playerReducer(
    loaded(player('a'), player('b')),
    updatePlayersPrices({ a: { price: 5 }, b: { price: 6 } }),
  );
  // Only b's price moves, from 6 to 7, so a's record keeps its identity, and the earlier state
  // still reads 6.
  const after = playerReducer(before, updatePlayersPrices({ a: { price: 5 }, b: { price: 7 } }));
  expect(current(after)[0]).toBe(current(before)[0]);
  expect(current(after)[1]?.fvm).toBe(7);
  expect(current(before)[1]?.fvm).toBe(6);
});

test('rosters tell a player nobody owns from a league that is not selected', () => {
  // Player b is missing from rosters that do have entries, so he is marked 'Svincolato'; a's price
  // of 0 is kept as a real price.
  const used = playerReducer(
    loaded(player('a'), player('b')),
    updatePlayersUsed({ a: { price: 0, owner: 'Rossa' } }),
  );
  expect(current(used).map(({ price, owner }) => [price, owner])).toEqual([
    [0, 'Rossa'],
    [undefined, 'Svincolato'],
  ]);
  // Empty rosters mean no league is selected: owners become undefined rather than 'Svincolato',
  // and prices null.
  const cleared = playerReducer(used, updatePlayersUsed({}));
  expect(current(cleared).map(({ price, owner }) => [price, owner])).toEqual([
    [null, undefined],
    [null, undefined],
  ]);
});

test('chosen roles reach the players with two roles only, and the others go back to their own', () => {
  // The second player with two roles is loaded in his changed role and gets no override, so he
  // must return to `otherDual.role`; 'plain' is not in the table, so his 'A' is ignored.
  const before = loaded(
    player('plain'),
    player(dual.player_id, { role: dual.role }),
    player(otherDual.player_id, { role: otherDual.change }),
  );
  const after = playerReducer(
    before,
    updatePlayersOverride({ plain: { role: 'A' }, [dual.player_id]: { role: dual.change } }),
  );
  expect(current(after).map(({ role }) => role)).toEqual(['D', dual.change, otherDual.role]);
  const reset = playerReducer(after, updatePlayersOverride({}));
  expect(current(reset).map(({ role }) => role)).toEqual(['D', dual.role, otherDual.role]);
});

test('a missing rating is 0, a missing market price is absent', () => {
  // The player starts with 8 and 20, so the empty tables must clear old figures, not merely leave
  // gaps unfilled.
  const state = playerReducer(
    loaded(player('a', { rating_classic: 8, fvm: 20 })),
    updatePlayersRatings({ ratings: {}, prices: {} }),
  );
  expect(current(state)[0]).toMatchObject({ rating_classic: 0, rating_mantra: 0 });
  expect(current(state)[0]?.fvm).toBeUndefined();
});

test('a season is created, extended and replaced; its bounds follow and the other seasons keep theirs', () => {
  const regular = (id: string, mv: number) => player(id, { mv, presenze: 30, giornate: 38 });
  const add = (state: PlayerState, added: boolean, ...players: PlayerWithStats[]) =>
    playerReducer(state, updateAllPlayers({ season: 's_20_21', players: { s_20_21: players }, add: added }));
  const ids = (state: PlayerState) => state.allPlayers.s_20_21?.map(({ player_id }) => player_id);

  const start = loaded(regular('now', 5));
  // With `add` true, the first call creates the season and the second appends b, raising the
  // defenders' highest `mv` from 6 to 7. With `add` false, c replaces both.
  const created = add(start, true, regular('a', 6));
  const extended = add(created, true, regular('b', 7));
  expect(ids(extended)).toEqual(['a', 'b']);
  expect(extended.min_max?.s_20_21?.D.max.mv).toBe(7);
  expect(extended.min_max?.[season]).toBe(start.min_max?.[season]);
  expect(ids(add(extended, false, regular('c', 8)))).toEqual(['c']);
});
