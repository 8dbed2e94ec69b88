/*
 * Checks that edits on auctions, seasons, deployability values, teams and lineups show in the
 * cached lists at once and are undone when the server refuses them. Each case of the table names
 * the lists to read, the edit to dispatch and the data expected in between. One shared body fills
 * the cache, starts the edit while its request is held open, compares, then answers 502 and waits
 * for the earlier data. A last test covers a hook that must send nothing while it is skipped.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { type Answer, serve } from '../testing/fakeServer';
import { eachTestSignedIn } from '../testing/signedInStore';
import { generalApi } from './generalApi';
import { useGetSeasonPlayerByTeam } from './hooks';

const signedIn = eachTestSignedIn();

const { endpoints } = generalApi;

/**
 * Serves both as a row of the league list and as the single league, so one edit has to reach two
 * cache entries.
 */
const open = { fantaleague_id: 'l1', fantaleague_name: 'Amici', fantateams: [], counter_time: 10 };
const other = { fantaleague_id: 'l2', fantaleague_name: 'Ufficio', fantateams: [] };
const value = { deployability_id: 'd1', player_id: 'p1', creator_id: 'c1', day: 24, advise: 'up' as const };
const team = { season_team_id: 't1', season_id: 's1', name: 'Prima', season_team_players: [] };
const lineup = { lineup_id: 'x', season_id: 's1', season_team_id: 't1', match_day: 24, players: [] };

/**
 * Keyed by path without `/main/`. Only the reads stand here: a path that is missing counts as an
 * edit and is held open. The empty `season/lineups` list is still answered, since an empty array
 * is truthy.
 */
const replies: Record<string, unknown> = {
  fantaleagues: [open, other],
  'fantaleague/fetch': open,
  seasons: [{ season_id: 's1', name: 'Vecchia' }],
  deployability: [value],
  'season/teams': [team],
  'season/lineups': [],
};

const leagues = () => signedIn.store.dispatch(endpoints.getFantaLeagues.initiate());
const openLeague = () => signedIn.store.dispatch(endpoints.getFantaleague.initiate({ fantaleague_id: 'l1' }));
const seasons = () => signedIn.store.dispatch(endpoints.getSeasons.initiate());
const values = () =>
  signedIn.store.dispatch(endpoints.getDeployability.initiate({ creator_id: 'c1', day: 24 }));
const teams = () => signedIn.store.dispatch(endpoints.getSeasonTeam.initiate({ season_id: 's1' }));
const lineups = () =>
  signedIn.store.dispatch(endpoints.getLineups.initiate({ season_id: 's1', match_day: 24 }));

/**
 * Carries just the key and the changed field, so the expected rows also prove that an edit is
 * merged: the name and teams of `open` stay while `counter_time` goes from 10 to 5.
 */
const faster = { fantaleague_id: 'l1', counter_time: 5 };
const second = { ...team, season_team_id: 't2' };

// `shown` has one entry for each of `lists`, in the same order. A deleted team therefore gives
// `[[]]`: one list, now empty.
test.each([
  {
    what: 'an auction’s new setting',
    lists: [leagues, openLeague],
    edit: () => signedIn.store.dispatch(endpoints.updateFantaleague.initiate(faster)),
    shown: [[{ ...open, counter_time: 5 }, other], { ...open, counter_time: 5 }],
  },
  {
    what: 'a league that is left',
    lists: [leagues],
    edit: () => signedIn.store.dispatch(endpoints.unjoinFantateam.initiate({ fantaleague_id: 'l1' })),
    shown: [[other]],
  },
  {
    what: 'a season’s new name',
    lists: [seasons],
    edit: () => signedIn.store.dispatch(endpoints.updateSeason.initiate({ season_id: 's1', name: 'Nuova' })),
    shown: [[{ season_id: 's1', name: 'Nuova' }]],
  },
  {
    what: 'a creator’s first value for a player',
    lists: [values],
    // The list holds `d1` alone, so the new id `d2` matches no row and the value is appended. Day
    // 24 and creator `c1` come from `value` and are those the list was read with.
    edit: () =>
      signedIn.store.dispatch(
        endpoints.updateDeployabilityValue.initiate({ ...value, deployability_id: 'd2', player_id: 'p2' }),
      ),
    shown: [[value, { ...value, deployability_id: 'd2', player_id: 'p2' }]],
  },
  {
    what: 'a new team',
    lists: [teams],
    edit: () => signedIn.store.dispatch(endpoints.createSeasonTeam.initiate(second)),
    shown: [[team, second]],
  },
  {
    what: 'a deleted team',
    lists: [teams],
    edit: () =>
      signedIn.store.dispatch(endpoints.deleteSeasonTeam.initiate({ season_id: 's1', season_team_id: 't1' })),
    shown: [[]],
  },
  {
    what: 'a first lineup',
    lists: [lineups],
    edit: () => signedIn.store.dispatch(endpoints.updateLineup.initiate({ ...lineup, module: '4-3-3' })),
    shown: [[{ ...lineup, module: '4-3-3' }]],
  },
])(
  '$what shows before the server has answered, and is gone when it refuses',
  async ({ lists, edit, shown }) => {
    let refuse: ((answer: Answer) => void) | undefined;
    serve(({ path }) => {
      const reply = replies[path.replace('/main/', '')];
      if (reply) return [200, reply];
      // Left pending on purpose: the edit stays in flight until the test settles it, which gives
      // time to look at the optimistic data.
      return new Promise<Answer>((settle) => {
        refuse = settle;
      });
    });
    // Dispatching the same query again gives what the cache holds, so this both fills the cache
    // the first time and reads it later.
    const cached = () => Promise.all(lists.map(async (list) => (await list()).data));
    const before = await cached();

    const editing = edit();
    // Compared before the edit has any answer, so the new data can only come from the local patch.
    expect(await cached()).toEqual(shown);
    // The request may reach the server a little after the dispatch; without this wait `refuse?.()`
    // could do nothing and `editing` would never settle.
    await waitFor(() => expect(refuse).toBeDefined());
    refuse?.(502);
    await editing;
    await waitFor(async () => expect(await cached()).toEqual(before));
  },
);

test('the players of one’s teams are not asked for while that is skipped', async () => {
  const calls = serve(() => [200, [{ season_team_id: 't1', players: ['p1'] }]]);
  const { wrapper } = signedIn;
  const { result, rerender } = renderHook(
    ({ skip }: { skip: boolean }) => useGetSeasonPlayerByTeam({ skip })[0],
    { wrapper, initialProps: { skip: true } },
  );
  // Counted before the rerender: the same hook with `skip: false` must then load the rows, which
  // shows that skipping alone held the request back.
  expect(calls).toHaveLength(0);
  rerender({ skip: false });
  await waitFor(() => expect(result.current).toEqual([{ season_team_id: 't1', players: ['p1'] }]));
});
