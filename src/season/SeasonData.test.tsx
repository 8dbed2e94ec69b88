/*
 * Runs SeasonData with the real store against a fake server and a mocked live database, and reads
 * the results chiefly from the store. A test sets its answers, renders with start() and waits,
 * since each answer takes a moment. The store outlives a single test, so the league, the creator
 * and the query caches are reset after each one; without that a test would begin with what the
 * last one had read.
 */
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { generalApi } from '@/api/main/generalApi';
import { type DataSnapshot, onValue } from '@/api/realtime';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { samplePlayers } from '@/players/list/samplePlayers';
import { settings } from '@/settings';
import { mapTeams } from '@/store/records/teams';
import { setCurrentDay } from '@/store/slices/matches';
import { setData, setSeason } from '@/store/slices/persisted';
import { updateAllPlayers } from '@/store/slices/player';
import { brivoloOpt, setSelectedIS } from '@/store/slices/season';
import { store } from '@/store/store';
import { readSeasonAgain } from './data/useFreshSeason';
import { SeasonData } from './SeasonData';
import { useScores } from './useScores';

// Puts idle work on a timer of 0 ms: it still runs after the current code and can be cancelled,
// but does not depend on the app being idle.
jest.mock('@/platform/idle', () => ({
  whenIdle: (work: () => void) => {
    const timer = setTimeout(work, 0);
    return () => clearTimeout(timer);
  },
}));

// Each subscription gets a function back, as from the real one. Tests take the path and the
// callback from the recorded calls and send the records themselves.
jest.mock('@/api/realtime', () => ({ onValue: jest.fn(() => jest.fn()) }));

// Replaces this one constant; requireActual keeps the module's other exports as they are.
jest.mock('./data/emptyLeague', () => ({ ...jest.requireActual('./data/emptyLeague'), SECOND_READING: 5 }));

/** What the store asks to be told when the app comes to the front or leaves it. */
const listeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener);

const season = appConfig.currentSeason;
const [first, second] = samplePlayers;
// Stops the file at once if the sample is too short, so the tests can use both players without
// checking.
if (!first || !second) throw new Error('The sample has no players.');

const league = (season_id: string) => ({ season_id, name: season_id, season_type: 'classic' as const });
/**
 * A team with one player. The first test expects the team with a user_id to become the selected
 * one.
 */
const team = (name: string, player_id: string, user_id?: string) => ({
  season_team_id: name,
  name,
  user_id,
  season_team_players: [{ season_team_id: name, player_id, price: 12 }],
});
const match = { calendar_match_id: 'm', home_team: 'Atalanta', away_team: 'Roma', match_date: '2030-01-01' };
const standing = { name: 'Atalanta', scores_for: 3, scores_against: 1, matches: 2 };

/** By the beginning of the body's first id, or by path alone. */
let answers: Record<string, Answer>;
let calls: ReturnType<typeof serve>;

beforeEach(() => {
  // Made anew for each test, so a test may overwrite entries freely. The server looks them up at
  // each request, which lets a test change an answer halfway through.
  answers = {
    '/calendario/next-matches': [200, { day: 14, nextMatches: [match] }],
    '/calendar/played-matches': [200, []],
    '/standings': [200, [standing]],
    '/exp-lineups': [200, { Atalanta: { starters: [], substitutes: [], injured: [], suspended: [] } }],
    '/experts': [200, [{ expert_id: 'pinna', name: 'Pinna', profile_image: null }]],
    '/deployability/creators': [200, [{ creator_id: 'pinna' }]],
    '/players/override': [200, []],
  };
  calls = serve(async ({ path, body }) => {
    // Long enough for the components to see that something is being read.
    await new Promise((resolve) => setTimeout(resolve, 10));
    const name = path.replace(/^\/main/, '');
    const id = body && (JSON.parse(body).season_id ?? JSON.parse(body).creator_id);
    // The more exact key wins: teams of 'amici' are looked up as "/season/teams amici", then as
    // "/season/teams", and without either the answer is an empty list.
    return answers[`${name} ${id}`] ?? answers[name] ?? [200, []];
  });
  store.dispatch(updateAllPlayers({ season, players: { [season]: [first, second] } }));
});

afterEach(async () => {
  // Components that are still mounted would render again on these changes, hence act.
  await act(async () => {
    store.dispatch(setSeason(null));
    store.dispatch(setData({ key: 'creatorIs', data: undefined }));
    store.dispatch(setSelectedIS(brivoloOpt));
    resetQueryCaches(store.dispatch);
  });
  jest.restoreAllMocks();
});

const start = () =>
  render(
    <Provider store={store}>
      <SeasonData />
    </Provider>,
  );
/**
 * Undefined both for a player without an owner and for one who is not in the list.
 */
const ownerOf = (player_id: string) =>
  store.getState().player.allPlayers[season]?.find((player) => player.player_id === player_id)?.owner;

test('players belong to the selected league alone, also while another one cannot be read', async () => {
  answers['/season/teams amici'] = [
    200,
    [team('Pernici', first.player_id), team('Tordi', second.player_id, 'me')],
  ];
  answers['/season/teams ufficio'] = 400;
  store.dispatch(setSeason(league('amici')));
  start();
  await waitFor(() => expect(ownerOf(first.player_id)).toBe('Pernici'));
  expect(store.getState().season.selectedSeasonTeam).toBe('Tordi');

  // No waitFor follows: the teams and owners of 'amici' have to be gone once the switch is made,
  // not after some later reading.
  await act(async () => void store.dispatch(setSeason(league('ufficio'))));
  const { seasonTeams, selectedSeasonTeam } = store.getState().season;
  expect({ seasonTeams, selectedSeasonTeam }).toEqual({ seasonTeams: null, selectedSeasonTeam: null });
  expect(ownerOf(first.player_id)).toBeUndefined();
});

test('a league that cannot be read makes way for another one only if it is gone', async () => {
  answers['/season/teams sparita'] = 404;
  answers['/season/teams amici'] = 500;
  answers['/seasons'] = [200, [league('ufficio'), league('amici')]];
  start();
  // After a 500 the league may still exist and stays selected; a 404 means it is gone, and
  // 'ufficio', the first in the list, takes its place.
  for (const [unreadable, followed] of [
    ['amici', 'amici'],
    ['sparita', 'ufficio'],
  ] as const) {
    // A further reading of the list shows that the failure has been dealt with. Without this wait
    // the case of 'amici' would pass at once, as that league has just been selected.
    const earlier = calls.filter(({ path }) => path.endsWith('/seasons')).length;
    await act(async () => void store.dispatch(setSeason(league(unreadable))));
    await waitFor(() =>
      expect(calls.filter(({ path }) => path.endsWith('/seasons')).length).toBeGreaterThan(earlier),
    );
    await waitFor(() => expect(store.getState().persisted.season?.season_id).toBe(followed));
  }
});

test('a league without teams that the service keeps is not asked to be deleted again and again', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // No answer is set for the teams of this league, so the fallback serves an empty list.
  answers['/seasons'] = [200, [league('vuota')]];
  answers['/season/delete'] = 502;
  store.dispatch(setSeason(league('vuota')));
  start();
  const deletions = () => calls.filter(({ path }) => path.endsWith('/season/delete')).length;
  await waitFor(() => expect(deletions()).toBe(1));
  // Waits for a second deletion and expects the wait to fail: none may come within 300 ms.
  const another = waitFor(() => expect(deletions()).toBeGreaterThan(1), { timeout: 300 });
  await expect(another).rejects.toThrow();
});

test('no creator’s table is shown under the name of another', async () => {
  const entry = { player_id: first.player_id, deployability_value: 8, creator_id: 'pinna', day: 14 };
  answers['/deployability pinna'] = [200, [entry]];
  answers['/deployability rovesi'] = 400;
  store.dispatch(setData({ key: 'creatorIs', data: 'pinna' }));
  start();
  const shown = () => store.getState().season.deployability;
  await waitFor(() => expect(shown()).toEqual({ [first.player_id]: entry }));
  expect(store.getState().season.selectedIS.name).toBe('Pinna');

  act(() => void store.dispatch(setSelectedIS({ id: 'rovesi', name: 'Rovesi' })));
  // Checked directly after the switch: null means not known yet. Pinna's entries must not stand
  // under the new name even until the next answer.
  expect(shown()).toBeNull();
  await waitFor(() => expect(shown()).toEqual({}));

  // Nor is one that could not be had taken for an empty one.
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  // The store holds {} for a failed table as for an empty one. What tells them apart is retry,
  // which is there after the failure and goes away once a reading succeeds.
  const { result } = renderHook(useScores, { wrapper });
  await waitFor(() => expect(result.current.retry).toBeDefined());
  answers['/deployability rovesi'] = [200, [entry]];
  await act(async () => void (await result.current.retry?.()));
  await waitFor(() => expect(result.current.retry).toBeUndefined());
  await waitFor(() => expect(shown()).toEqual({ [first.player_id]: entry }));
});

test('the house’s scores follow every new list of players', async () => {
  start();
  const scored = () => Object.keys(store.getState().season.deployability ?? {});
  // No table is served here, as "/deployability" falls back to an empty list, yet both players
  // have scores: they follow from the list of players.
  await waitFor(() => expect(scored()).toEqual([first.player_id, second.player_id]));
  act(() => void store.dispatch(updateAllPlayers({ season, players: { [season]: [second] } })));
  await waitFor(() => expect(scored()).toEqual([second.player_id]));
});

test('after a night the scores are those of the next match day, and after the last one there are none', async () => {
  const editors = { player_id: first.player_id, deployability_value: 9, creator_id: 'editor', day: 14 };
  answers[`/deployability ${settings.houseCreatorIds.editor}`] = [200, [editors]];
  start();
  const starts = () => store.getState().season.deployableValues?.[first.player_id]?.isTitolare;
  // The served lineup of day 14 has no starters, so this is false until the next day's lineup
  // names the player.
  await waitFor(() => expect(starts()).toBe(false));
  await waitFor(() => expect(store.getState().season.deployabilityVarno).not.toEqual({}));

  const sleepUntil = (day: number, nextMatches: object[], lineups: object) => {
    answers['/calendario/next-matches'] = [200, { day, nextMatches }];
    answers['/exp-lineups'] = [200, lineups];
    answers[`/deployability ${settings.houseCreatorIds.editor}`] = [200, []];
    // Leaving the app and coming back is played by calling the listeners with both states in turn.
    // The answers are changed before that, so the readings it sets off already find the new day.
    act(() => {
      for (const state of ['background', 'active'] as const) for (const tell of listeners) tell(state);
    });
  };
  const club = mapTeams[first.team_name_short] ?? '';
  sleepUntil(15, [{ ...match, calendar_match_id: 'n' }], {
    [club]: { starters: [{ player_id: first.player_id }] },
  });
  await waitFor(() => expect(starts()).toBe(true));
  // The entry for day 14 must not outlive its day: the table served for day 15 is empty.
  expect(store.getState().season.deployabilityVarno).toEqual({});

  // Day 0 without matches is the state after the last match day.
  sleepUntil(0, [], {});
  await waitFor(() => expect(store.getState().season.deployability).toEqual({}));
});

test('the lineups are read again with the next match day, and not before', async () => {
  const readings = () => calls.filter(({ path }) => path.endsWith('/exp-lineups')).length;
  const read = generalApi.endpoints.getNextMatches.select({ season: appConfig.season });
  start();
  // Day 14 is known from the start, so reading it once more leaves the lineups at one reading; day
  // 15 brings the second.
  for (const [day, times] of [
    [14, 1],
    [15, 2],
  ]) {
    answers['/calendario/next-matches'] = [200, { day, nextMatches: [match] }];
    await act(async () => void store.dispatch(generalApi.util.invalidateTags(['NextMatches'])));
    await waitFor(() => expect(read(store.getState()).data?.day).toBe(day));
    await waitFor(() => expect(readings()).toBe(times));
  }
});

/**
 * These stay real while the date is faked, so that the server's delay of 10 ms and waitFor still
 * run.
 */
const allButTheDate: FakeableAPI[] = [
  ...(['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] as const),
  ...(['setImmediate', 'clearImmediate', 'queueMicrotask', 'nextTick', 'performance'] as const),
];

test('who opens a page just before the deadline finds what is known now; the start’s readings are enough for a minute', async () => {
  store.dispatch(setSeason(league('amici')));
  store.dispatch(setData({ key: 'creatorIs', data: 'pinna' }));
  start();
  await waitFor(() => expect(store.getState().season.selectedIS.id).toBe('pinna'));
  // Gives each reading as the end of its path and the creator, if there is one. Sorted, because
  // readings that run side by side have no fixed order.
  const asked = () =>
    calls
      .filter(({ path }) => /next-matches|exp-lineups|players.override|deployability$/.test(path))
      .map(({ path, body }) => `${path.split('/').at(-1)} ${JSON.parse(body ?? '{}').creator_id ?? ''}`)
      .sort();
  const { editor } = settings.houseCreatorIds;
  const all = [
    `deployability ${editor}`,
    'deployability pinna',
    'exp-lineups ',
    'next-matches ',
    'override ',
  ];
  // sort() also changes `all` itself, and the comparison after the first repeat relies on that.
  await waitFor(() => expect(asked()).toEqual(all.sort()));
  await waitFor(() => expect(store.getState().season.deployability).toEqual({}));

  // The answers are less than a minute old, so nothing may be asked again.
  await act(async () => readSeasonAgain());
  expect(asked()).toEqual(all);
  // 61 seconds later they are older than a minute, and each of the five readings is made once
  // more.
  jest.useFakeTimers({ now: Date.now() + 61_000, doNotFake: allButTheDate });
  await act(async () => readSeasonAgain());
  jest.useRealTimers();
  await waitFor(() => expect(asked()).toEqual([...all, ...all].sort()));
});

test('a match that ends is read among the results, and its players are found in a later list', async () => {
  // Without players the live record's player cannot be found at first.
  store.dispatch(updateAllPlayers({ season, players: { [season]: [] } }));
  const listener = jest.mocked(onValue).mockClear();
  start();
  await waitFor(() => expect(listener).toHaveBeenCalled());
  const [path, hear] = listener.mock.lastCall ?? [];
  expect(path).toBe('day-matches/2024/14/Atalanta-Roma');

  const readings = () => calls.filter(({ path }) => path.endsWith('/calendar/played-matches')).length;
  const playersHome = [{ id: '7', name: 'X', index: 1, vote: 6.5 }];
  const record = { teamHome: 'Atalanta', teamAway: 'Roma', playersHome };
  const send = (status: number) => act(() => hear?.({ val: () => ({ ...record, status }) } as DataSnapshot));
  // Status 3 leaves the results at one reading; status 4 leads to the second.
  send(3);
  expect(readings()).toBe(1);
  send(4);
  await waitFor(() => expect(readings()).toBe(2));

  const lineup = () => store.getState().matches.dayLineups?.Atalanta_Roma;
  // The lineup exists but is empty, as nobody in the list has the id 7 yet.
  expect(lineup()).toEqual([]);
  // The number 7 has to match the live record's '7', which is a text. The new list alone must fill
  // the lineup, with no further record sent.
  const known = { ...first, revidazurid_id: 7 };
  await act(async () => void store.dispatch(updateAllPlayers({ season, players: { [season]: [known] } })));
  expect(lineup()).toEqual([first.player_id]);
});

test('a match day is followed until the manager game has gone on, but never for want of the game', async () => {
  const listener = jest.mocked(onValue).mockClear();
  // The day is the third part of a path such as day-matches/2024/14/Atalanta-Roma.
  const followedDay = () => listener.mock.lastCall?.[0]?.split('/')[2];
  // The manager game is behind at 9, yet day 14 is followed: it does not have to catch up first.
  act(() => void store.dispatch(setCurrentDay({ day: 9 })));
  start();
  await waitFor(() => expect(followedDay()).toBe('14'));

  act(() => void store.dispatch(setCurrentDay({ day: 14 })));
  answers['/calendario/next-matches'] = [
    200,
    { day: 15, nextMatches: [{ ...match, calendar_match_id: 'n' }] },
  ];
  await act(async () => void store.dispatch(generalApi.util.invalidateTags(['NextMatches'])));
  const read = generalApi.endpoints.getNextMatches.select({ season: appConfig.season });
  // Waits until day 15 has arrived; otherwise the next check could pass merely because nothing had
  // changed yet.
  await waitFor(() => expect(read(store.getState()).data?.day).toBe(15));
  expect(followedDay()).toBe('14');
  // Once the game itself is at 15, the live matches move on as well.
  act(() => void store.dispatch(setCurrentDay({ day: 15 })));
  await waitFor(() => expect(followedDay()).toBe('15'));
});
