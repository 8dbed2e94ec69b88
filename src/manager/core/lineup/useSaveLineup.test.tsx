/*
 * Runs the saving of a lineup against a fake server that answers by path. Each case sets what the
 * server says to the save, to reading the lineup again and to reading the matches, and checks the
 * outcome, the problem shown and that the hook is no longer busy. The real store is used, so
 * credentials and the current day are set before each test and the query caches are emptied after
 * it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { type Answer, serve } from '@/api/testing/fakeServer';
import { skipWaits } from '@/api/testing/skipWaits';
import { setCredentials } from '@/store/slices/auth';
import { setCurrentDay } from '@/store/slices/matches';
import { store } from '@/store/store';
import { savedLineup } from './lineupPlaces';
import { useSaveLineup } from './useSaveLineup';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

/**
 * The list has a gap and ends early; it still equals kept(day, 'b'), since missing places compare
 * as null.
 */
const lineup = { formation: '4-4-2', places: ['a', null, 'b'] };
const kept = (day: number, second: string) => ({
  day,
  formation: '4-4-2',
  players: [
    { player_id: 'a', position: 0 },
    { player_id: second, position: 2 },
  ],
});
const refusal = { errorCode: 'MARKET_CLOSED', errorText: 'Troppo tardi' };

beforeEach(() => {
  skipWaits();
  store.dispatch(setCredentials({ token: 'bearer' }));
  // After a lost reply a kept lineup counts as saved only if it is of this day.
  store.dispatch(setCurrentDay({ day: 7 } as Parameters<typeof setCurrentDay>[0]));
});

afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  jest.restoreAllMocks();
});

const drawn = (extracted: boolean): Answer => [200, [{ extracted }]];
const { none, again } = { none: /^$/, again: /try again/ };

// In the first three cases reading the lineup again would fail with 500, so the reply to the save
// must be enough by itself. The refused case is the opposite: the server keeps the very same
// lineup for day 7, and the refusal still stands. After a 502 the kept lineup decides: 'b' on day
// 7 is a success, 'c' or day 6 is not.
test.each<
  [string, save: Answer, last: Answer, matches: Answer, outcome: object | undefined, problem: RegExp]
>([
  ['leads on to the draw', [200, {}], 500, drawn(false), { isDrawn: false }, none],
  ['knows of a draw made meanwhile', [200, {}], 500, drawn(true), { isDrawn: true }, none],
  ['counts also when the matches cannot be read', [200, {}], 500, 400, { isDrawn: undefined }, none],
  ['says why it is refused', [200, refusal], [200, kept(7, 'b')], 400, undefined, /^Troppo tardi$/],
  ['counts when only the reply is lost', 502, [200, kept(7, 'b')], drawn(true), { isDrawn: true }, none],
  ['fails when another lineup is kept', 502, [200, kept(7, 'c')], 400, undefined, again],
  ['fails when the same one is kept for an earlier day', 502, [200, kept(6, 'b')], 400, undefined, again],
])('saving %s', async (_, save, last, matches, outcome, problem) => {
  let isSent = false;
  serve(({ path }) => {
    // Before the save the server keeps what the edit was based on, so the check for changes made
    // elsewhere lets it pass; afterwards it gives the answer of the case.
    if (path === '/game/get-last-lineup') return isSent ? last : [200, kept(6, 'd')];
    if (path !== '/game/save-brv-lineup') return path === '/game/get-brv-matches' ? matches : [200, {}];
    isSent = true;
    return save;
  });
  const { result } = renderHook(useSaveLineup, { wrapper });
  const base = savedLineup(kept(6, 'd'));
  await act(async () => expect(await result.current.save(lineup, base)).toEqual(outcome));
  expect(result.current.isSaving).toBe(false);
  expect(result.current.problem ?? '').toMatch(problem);
});

test('what another phone has saved meanwhile is not overwritten unseen', async () => {
  const calls = serve(({ path }) => [200, path === '/game/get-last-lineup' ? kept(7, 'd') : {}]);
  const { result } = renderHook(useSaveLineup, { wrapper });
  // Three lineups differ on place 2: the base has c, the server d and the new one b. Had the
  // server kept either of the other two, the save would go ahead.
  const base = savedLineup(kept(7, 'c'));
  await act(async () => expect(await result.current.save(lineup, base)).toBeUndefined());
  expect(result.current.problem).toMatch(/another device/);
  // The save itself is missing from the calls; the team is read again because the other lineup may
  // hold a new player.
  expect(calls.map(({ path }) => path)).toEqual(['/game/get-last-lineup', '/game/get-brv-team']);
});
