/*
 * Checks how replies with status 200 are judged by their shape. Each row of a table gives the data
 * that a query should end up with, the bodies that must lead to it and the bodies that must be
 * refused. One test sends them all through the store, the accepted ones first, so that a refused
 * one can be seen to leave the earlier data in place. Two further tests cover mutations: whether
 * an odd reply makes them fail, and how a refused one takes back what it had shown.
 */
import { gameApi } from './game/gameApi';
import { generalApi } from './main/generalApi';
import { lambdaApi } from './serverless/lambdaApi';
import { serve } from './testing/fakeServer';
import { eachTestSignedIn } from './testing/signedInStore';
import { skipWaits } from './testing/skipWaits';

const signedIn = eachTestSignedIn();
beforeEach(skipWaits);

const main = generalApi.endpoints;
const game = gameApi.endpoints;
/**
 * Without it a repeated query would be answered from the cache, and the next body would never be
 * fetched.
 */
const again = { forceRefetch: true };

/**
 * The arguments are fixed, so repeated calls of one function share a cache entry, and that entry
 * keeps the last good data when a later reply is refused. The store is looked up when a function
 * runs, not when this object is built.
 */
const ask = {
  user: () => signedIn.store.dispatch(main.getUserInfo.initiate(undefined, again)),
  simulation: () => signedIn.store.dispatch(main.getSimulation.initiate({ strategy_id: 's1' }, again)),
  ownPlayers: () => signedIn.store.dispatch(main.getSeasonPlayerByTeam.initiate(undefined, again)),
  strategies: () => signedIn.store.dispatch(main.getStrategies.initiate(undefined, again)),
  nextMatches: () => signedIn.store.dispatch(main.getNextMatches.initiate({ season: 's_24_25' }, again)),
  rosters: () => signedIn.store.dispatch(main.getSeasonTeam.initiate({ season_id: 's1' }, again)),
  lineups: () => signedIn.store.dispatch(main.getProbabili.initiate({}, again)),
  heatmap: () => signedIn.store.dispatch(main.getHeatmap.initiate({ season: 's', player_id: 'p' }, again)),
  archive: () => signedIn.store.dispatch(lambdaApi.endpoints.getAllArchivedNews.initiate(undefined, again)),
  gameTeam: () => signedIn.store.dispatch(game.getBrvTeam.initiate(undefined, again)),
  lineup: () => signedIn.store.dispatch(game.getLastLineup.initiate(undefined, again)),
  matches: () => signedIn.store.dispatch(game.getBrvMatches.initiate(undefined, again)),
  friends: () => signedIn.store.dispatch(game.getFriendships.initiate(undefined, again)),
  stage: () => signedIn.store.dispatch(game.get_brv_division_calendar.initiate(undefined, again)),
  ranking: () => signedIn.store.dispatch(game.getBrvRanking.initiate(undefined, again)),
  manager: () => signedIn.store.dispatch(game.getBrvInfo.initiate(undefined, again)),
  auctions: () => signedIn.store.dispatch(main.getFantaLeagues.initiate(undefined, again)),
  board: () => signedIn.store.dispatch(main.getMyLeagues.initiate(undefined, again)),
  questions: () => signedIn.store.dispatch(main.getAdviceRequests.initiate({ day: 3, user_id: 'u1' }, again)),
  transfers: () => signedIn.store.dispatch(game.getCurrentTransfers.initiate(undefined, again)),
  event: () => signedIn.store.dispatch(game.getEvent.initiate(undefined, again)),
  packs: () => signedIn.store.dispatch(game.getBrvPacks.initiate(undefined, again)),
  rooms: () => signedIn.store.dispatch(game.getPrizeRooms.initiate(undefined, again)),
};

const noBody = '';
const emptyText = '""';
/**
 * This and the refusal below are sent with status 200 as well, so nothing but their shape tells
 * them from data.
 */
const message = { message: 'Internal server error' };
const refusal = { errorCode: 'NO_TEAM', errorText: 'Prima crea la squadra' };

const strategy = { strategy_id: 's1', strategy_name: '500', credits: 500 };
const match = { calendar_match_id: 'm1', home_team: 'Roma', away_team: 'Lazio' };
const place = { player_id: 'p1', price: 3 };
/**
 * Here the null belongs to the data: the expected lineup keeps it, so p1 stays at index 1. In a
 * roster, a null beside a place is dropped.
 */
const club = { starters: [null, { player_id: 'p1' }] };
/** Somebody may have a team and no name yet. */
const pia = { created_at: '2024-08-20T21:00:00', items: [] };
/**
 * May come in a list or in an object keyed by team; both must give the same list, without the
 * keys.
 */
const owned = { players: ['p1'] };
const side = { userItems: [{ level: 2, item: { category: { type: 'stadium', bonus_value: 1.5 } } }] };
const team = { fantateam_id: 't1' };
const auction = { fantaleague_id: 'l1', fantateams: [team] };
/**
 * The null is written out because a reply that lacks fantaleague must give it, too. An entry
 * without find_fanta_league_id is dropped, even when it holds a whole auction.
 */
const announced = { find_fanta_league_id: 'f1', fantaleague: null };
/**
 * Expected even when app_user comes as null: the object is there and its two members are null. An
 * entry that has nothing but its advice_id is dropped.
 */
const question = { advice_id: 'a1', advice_data: {}, app_user: { username: null, profile_image: null } };
const event = { event_id: 'e1', expert: { name: 'Radio' }, brvInfo: { userItem: { item_id: 'i1' } } };
/**
 * What an event becomes when expert or brvInfo is absent or lacks its contents: the objects are
 * there and their texts are empty.
 */
const bareEvent = { event_id: 'e1', expert: { name: '' }, brvInfo: { userItem: { item_id: '' } } };
/**
 * The same instant may come as a number: Date.UTC(2026, 0, 2) counts months from 0 and must give
 * this January text. An article whose created_at is null is left out.
 */
const article = { id: 'a1', created_at: '2026-01-02T00:00:00.000Z', players: [{ player_id: 'p1' }] };
const pack = { id: 'p1', brv_consumable_contents: [{ content_id: 'c1' }] };
/**
 * Nulls stay in place here, so index 0 still pairs a with null and index 1 pairs null with b.
 */
const pairs = { old_players: ['a', null], new_players: [null, 'b'] };

// A query has several rows when its replies can lead to different data. Numbers may come as text:
// a day of '3' becomes 3, and a ranking row turns '12' into 12 but keeps '1899' as text. A day of
// null or 39 becomes 0. Lists lose members that are null or lack something needed, such as a match
// without its home team, whereas an error message in place of the whole list is refused.
test.each<{ name: keyof typeof ask; data: unknown; from: unknown[]; refused: unknown[] }>([
  {
    name: 'strategies',
    data: [strategy],
    from: [[strategy], [null, strategy, null], [{ ...strategy, credits: '500', custom_fasce: null }]],
    refused: [null, {}, noBody, message, strategy, '"text"'],
  },
  { name: 'user', data: { role: 'user' }, from: [{ role: 'user' }], refused: [null, {}, message] },
  { name: 'simulation', data: null, from: [{}, null, noBody], refused: [message, refusal] },
  { name: 'simulation', data: { strategy_id: 's1' }, from: [{ strategy_id: 's1' }], refused: [message] },
  {
    name: 'simulation',
    data: { simulation: { P: [{ price: 12 }] } },
    from: [{ simulation: { P: [{ price: '12' }] } }],
    refused: [message],
  },
  {
    name: 'ownPlayers',
    data: [owned, owned],
    from: [[owned, owned], { t1: owned, t2: owned }],
    refused: [null, message],
  },
  {
    name: 'nextMatches',
    data: { day: 3, nextMatches: [match] },
    from: [{ day: '3', nextMatches: [null, match, { ...match, home_team: null }] }],
    refused: [null, {}, [null], message, { day: 3, nextMatches: message }, { nextMatches: [match] }],
  },
  {
    name: 'nextMatches',
    data: { day: 0, nextMatches: [] },
    from: [{ day: null, nextMatches: [] }, { day: 39, nextMatches: [] }, { nextMatches: null }],
    refused: [message],
  },
  {
    name: 'rosters',
    data: [{ season_team_players: [] }, { season_team_players: [place] }],
    from: [[{ season_team_players: null }, null, { season_team_players: [null, place] }]],
    refused: [null, message],
  },
  { name: 'lineups', data: { Roma: club }, from: [{ Roma: club, Lazio: null }], refused: [[null], message] },
  { name: 'lineups', data: {}, from: [{}, null, noBody], refused: [refusal] },
  {
    name: 'questions',
    data: [question],
    from: [[{ ...question, app_user: null }, null, { advice_id: 'a2' }]],
    refused: [null, message],
  },
  { name: 'heatmap', data: null, from: [{}, null, noBody], refused: [[null]] },
  { name: 'heatmap', data: { points: [] }, from: [{ season: 's' }, { points: null }], refused: ['"text"'] },
  { name: 'archive', data: [], from: [[], [null], null, {}, noBody, emptyText], refused: [message] },
  {
    name: 'archive',
    data: [{ ...article, players: [] }, article],
    from: [
      [
        { ...article, players: null },
        { id: 'a2', created_at: null },
        { ...article, created_at: Date.UTC(2026, 0, 2), players: [null, { player_id: 'p1' }] },
      ],
    ],
    refused: [],
  },
  { name: 'gameTeam', data: [], from: [[], null, {}], refused: [refusal] },
  {
    name: 'manager',
    data: pia,
    from: [pia, { username: null, created_at: '2024-08-20 21:00:00', items: null }],
    refused: [refusal, [null]],
  },
  { name: 'manager', data: { items: [] }, from: [{ username: 'Pia' }], refused: [refusal, message] },
  { name: 'lineup', data: { day: 3, players: [] }, from: [{ day: '3', players: null }], refused: [refusal] },
  {
    name: 'matches',
    data: [{ match_id: 'm1', team_home_info: side, home_trained_players: undefined }],
    from: [
      [
        {
          match_id: 'm1',
          home_trained_players: null,
          team_home_info: {
            userItems: [{ level: '2', item: { category: { type: 'stadium', bonus_value: '1.5' } } }],
          },
        },
      ],
    ],
    refused: [refusal],
  },
  { name: 'friends', data: [], from: [[], {}, null], refused: [refusal] },
  {
    name: 'stage',
    data: { leaderboard: null, matches: [] },
    from: [{}, null, { matches: {} }],
    refused: [refusal],
  },
  {
    name: 'ranking',
    data: [['u1', 12, -1, '1899', 'b1', 2, null]],
    from: [[['u1', '12', '-1', '1899', 'b1', '2', null]]],
    refused: [null, refusal],
  },
  { name: 'manager', data: null, from: [{}, null, noBody, emptyText], refused: [refusal] },
  {
    name: 'auctions',
    data: [auction],
    from: [[null, auction, {}, message], [{ ...auction, fantateams: [null, team] }]],
    refused: [null, message],
  },
  {
    name: 'auctions',
    data: [{ ...auction, fantateams: [] }],
    from: [[{ fantaleague_id: 'l1' }]],
    refused: [],
  },
  {
    name: 'board',
    data: [announced],
    from: [[{ find_fanta_league_id: 'f1' }, {}, { fantaleague: auction }]],
    refused: [null],
  },
  {
    name: 'event',
    data: event,
    from: [event],
    refused: [refusal],
  },
  {
    name: 'event',
    data: bareEvent,
    from: [{ event_id: 'e1' }, { event_id: 'e1', expert: { level: 4 }, brvInfo: { userItem: null } }],
    refused: [message],
  },
  {
    name: 'packs',
    data: [pack],
    from: [[{ ...pack, brv_consumable_contents: null }, pack]],
    refused: [refusal],
  },
  { name: 'rooms', data: [{ id: 'r1', prizes: [] }], from: [[{ id: 'r1' }, null]], refused: [null, refusal] },
  { name: 'transfers', data: pairs, from: [pairs], refused: [message, refusal] },
  { name: 'transfers', data: { old_players: [], new_players: [] }, from: [null, {}], refused: [refusal] },
])('$name: $data stands for $from, and stays when $refused comes', async ({ name, data, from, refused }) => {
  // Has to run before the refused bodies: the data accepted here is what the loop below expects to
  // survive.
  for (const body of from) {
    serve(() => [200, body]);
    // toMatchObject passes over further members of objects, but arrays must have the same length,
    // so a null left in a list would fail.
    expect(await ask[name]()).toMatchObject({ status: 'fulfilled', data });
  }
  for (const body of refused) {
    serve(() => [200, body]);
    expect(await ask[name]()).toMatchObject({ status: 'rejected', data, error: { status: 'PARSING_ERROR' } });
  }
});

test('an odd reply fails only those mutations whose caller needs it, and none is sent twice', async () => {
  const calls = serve(() => [200, [null]]);
  const { addStrategy, updateStrategy } = main;
  const plan = { strategy_id: 's1', strategy_name: 'Nuova', credits: 500 };
  expect(await signedIn.store.dispatch(addStrategy.initiate(plan))).toHaveProperty('error');
  expect(await signedIn.store.dispatch(updateStrategy.initiate(plan))).toEqual({ data: [null] });
  // One request for each mutation: the failed check did not lead to a second try, which could have
  // added the strategy twice.
  expect(calls).toHaveLength(2);
});

test('a training shows as started where there was none, and is none again when it is refused', async () => {
  // Reads the entry that the initiate call below fills, also without an argument, and sends
  // nothing itself.
  const training = () => game.get_brv_training.select()(signedIn.store.getState()).data;
  const start = { id: 1, start_date: 5, day: 24 };
  // The refusal has status 200 too, so its shape alone must cause the undoing.
  serve(({ path }) => [200, path.endsWith('start-training') ? refusal : {}]);
  await signedIn.store.dispatch(game.get_brv_training.initiate());
  const starting = signedIn.store.dispatch(game.startTraining.initiate(start));
  // Checked before the await, when no reply can have been handled yet: the training must be in the
  // cache as soon as dispatch returns.
  expect(training()).toEqual(start);
  await starting;
  expect(training()).toBeNull();
});
