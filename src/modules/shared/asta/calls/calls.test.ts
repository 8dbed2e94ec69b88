/*
 * Checks who may be called in an auction room, which name a letter leads to and whether a team
 * owns a player. The table of cases passes through roomOf, which lays a sample league, purchases
 * and a viewer over the store's present state; getCallablePlayers then reads that state as it
 * would in the app. Ids are compared as one joined string, so a wrong order fails as well as a
 * wrong choice.
 */
import appConfig from '@/config';
import type { Fantaleague, Purchase } from '@/store/records/auctions';
import { store } from '@/store/store';
import { readAuction } from '../records/readAuction';
import { getTeamPurchasesInfo } from '../rosters/getTeamPurchasesInfo';
import type { AuctionRootState } from '../selectors';
import { sampleLeague, samplePlayers, samplePurchase } from '../testing/sampleLeague';
import { findNameStartingWith } from './findNameStartingWith';
import { getCallablePlayers } from './getCallablePlayers';
import { hasUserBoughtPlayer } from './hasUserBoughtPlayer';

/**
 * In the order in which the sorted result has to come. Cases cut out a name together with the
 * space after it, so that the joined strings still match.
 */
const everybody = 'accardi bordin melis okpara rostagno tessari vidulich zanotto';

/** The room as `uid` sees it while "lampare" is on turn. */
function roomOf(uid: string, fields: Partial<Fantaleague>, purchases: Purchase[]): AuctionRootState {
  const league = sampleLeague(fields);
  // Counted from the same league and purchases that go into the state, because the selector reads
  // both the summaries and the raw purchases and they have to agree.
  const summaries = getTeamPurchasesInfo({ purchases, players: samplePlayers, league, otherPlayers: {} });
  const { asta, auth, auction, player, strategy, ...others } = store.getState();
  const row = { player_id: 'tessari', strategy_id: 's', price: 12, perc_price: 10, target: true };
  return {
    ...others,
    asta: { ...asta, asta: league, teamPurchasesInfo: summaries },
    auth: { ...auth, user: { uid } as typeof auth.user },
    auction: { ...auction, auction: readAuction({ next_turn: 'lampare' }) },
    player: { ...player, allPlayers: { [appConfig.currentSeason]: Object.values(samplePlayers) } },
    purchases: { purchases },
    strategy: { ...strategy, playerStrategy: { tessari: row } },
  };
}

/**
 * With bordin and melis bought two roles are full, so the other players of these roles, zanotto
 * and accardi, drop out along with them.
 */
const onePerRole = {
  number_of_players_selection: 'static',
  players_settings_data: { P: 1, D: 1, C: 1, A: 1 },
} as const;
const goalieAndOthers = {
  number_of_players_selection: 'min-max-goalie-others',
  players_settings_data: { P: { min: 1, max: 2 }, otherRoles: { min: 1, max: 2 } },
} as const;
/**
 * The maximum counts all roles together: three purchases reach 3, and 3 < 3 fails for each further
 * player.
 */
const threeInAll = {
  number_of_players_selection: 'no-limit-per-role',
  players_settings_data: { min: 1, max: 3 },
} as const;

const bordin = samplePurchase('bordin', 'lampare', 12);
const melis = samplePurchase('melis', 'lampare', 1);
/**
 * At price 0 he is missing from the summary's count, so the case with threeInAll passes only if
 * the selector counts the purchases themselves.
 */
const okpara = samplePurchase('okpara', 'lampare', 0);

// Each row holds the test's name, the viewer's uid, the league's special fields, the purchases and
// the ids expected.
test.each<[string, string, Partial<Fantaleague>, Purchase[], string]>([
  [
    'a team calls for the roles it still needs',
    'duilio',
    onePerRole,
    [bordin, melis],
    'okpara rostagno tessari vidulich',
  ],
  [
    'the administrator calls for everybody',
    'irma',
    onePerRole,
    [samplePurchase('bordin', 'gabbiani', 12)],
    everybody.replace('bordin ', ''),
  ],
  [
    'in a draft he calls for the team on turn',
    'irma',
    { ...onePerRole, asta_mode: 'draft' },
    [bordin, melis],
    'okpara rostagno tessari vidulich',
  ],
  [
    'whom nobody took stays out',
    'duilio',
    {},
    [samplePurchase('bordin', null, 0)],
    everybody.replace('bordin ', ''),
  ],
  ['others may buy a player again', 'nives', { max_purchases_per_player: 2 }, [bordin], everybody],
  [
    'his own team may not',
    'duilio',
    { max_purchases_per_player: 2 },
    [bordin],
    everybody.replace('bordin ', ''),
  ],
  [
    'with enough outfield players only goalkeepers are left',
    'duilio',
    goalieAndOthers,
    [melis, okpara],
    'bordin zanotto',
  ],
  ['a free player takes a place, too', 'duilio', threeInAll, [bordin, melis, okpara], ''],
  ['who only watches calls nobody', 'ugo', {}, [], ''],
])('%s', (_, uid, fields, purchases, callable) => {
  const players = getCallablePlayers(roomOf(uid, fields, purchases));
  expect(players.map(({ player_id }) => player_id).join(' ')).toBe(callable);
});

test('players to call carry the viewer’s plan in the league’s credits, and no list price in its place', () => {
  const players = getCallablePlayers(roomOf('irma', {}, []));
  const [planned, other] = ['tessari', 'okpara'].map((id) =>
    players.find(({ player_id }) => player_id === id),
  );
  // The row in roomOf has a price of 12 and a perc_price of 10. Expecting 50 shows that its price
  // is not handed on as it stands.
  expect(planned).toMatchObject({ price: 50, target: true });
  expect(other?.price).toBeUndefined();
});

// Null differs from an empty list here: with an empty list the administrator could call everybody.
test('nobody can be called before the purchases have come', () => {
  const room = roomOf('irma', {}, []);
  expect(getCallablePlayers({ ...room, purchases: { purchases: null } })).toEqual([]);
});

// Melis comes before Marchetti because the list's own order decides within a letter. No name has
// an N, so O follows; Z finds none and wraps round to A; 7 is not in the alphabet and starts at A.
test.each([
  ['m', 'Melis'],
  ['N', 'Okpara'],
  ['z', 'accardi'],
  ['7', 'accardi'],
])('from the letter %s on, %s is next', (letter, next) => {
  const players = ['Österberg', 'Okpara', 'Melis', 'Marchetti', 'accardi'].map((name) => ({ name }));
  expect(findNameStartingWith(players, letter)?.name).toBe(next);
  // Österberg alone matches no letter from A to Z, so the search goes once round and ends with
  // undefined.
  expect(findNameStartingWith(players.slice(0, 1), letter)).toBeUndefined();
});

// Both team ids are null in the first check, and two nulls must not count as the same team.
test('an unsold player belongs to nobody, also not to somebody without a team', () => {
  const unsold = samplePurchase('bordin', null, 0);
  expect(hasUserBoughtPlayer([unsold, melis], null, 'bordin')).toBe(false);
  expect(hasUserBoughtPlayer([unsold, melis], 'lampare', 'bordin')).toBe(false);
  expect(hasUserBoughtPlayer([unsold, melis], 'lampare', 'melis')).toBe(true);
});
