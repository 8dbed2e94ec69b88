/*
 * Runs the hook with the real store and a fake server, and watches what it shows and what it
 * sends. The server keeps its squad in `stored`, and a test that assigns to it directly plays
 * another phone. Each update lands in `sent` as a line of goalkeepers, refused or not, so the
 * tests can count tries as well as compare squads. As the store is shared by all tests, caches,
 * purchases and the old squad are cleared after each.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { skipWaits } from '@/api/testing/skipWaits';
import { samplePlayers, samplePurchase } from '@/modules/shared/asta/testing/sampleLeague';
import type { RosterSlot, TeamSummary } from '@/store/records/auctions';
import type { Simulation } from '@/store/records/strategies';
import { setCredentials } from '@/store/slices/auth';
import { setPurchases } from '@/store/slices/purchases';
import { setSimulazione } from '@/store/slices/simulazione';
import { store } from '@/store/store';
import { dumbSimulation } from '../squad/simulation';
import { readLatestSquad, saveSquad } from './saveSquad';
import { useSquad } from './useSquad';

// The hook rereads the squad only on a focused screen, and saves by itself only after such a
// reading.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const strategy_id = 's';
const planning = { players: samplePlayers, entries: {}, credits: 500 };
const squadWith = (...P: Simulation['P']): Simulation => ({ ...dumbSimulation(), P });
/**
 * withPurchases writes `blocked: false` into each planned slot that it keeps. Without it here, the
 * squad in an auction would differ from the stored one and be sent before any purchase.
 */
const planned = squadWith({ entry: 'zanotto', blocked: false }, {}, {});

let stored: Simulation | undefined;
let isRefusing: boolean;
/** The goalkeepers of each squad that was sent. */
let sent: string[];

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const legacy = () => store.getState().simulazione.simulations?.[strategy_id];

/**
 * Reading, the state that follows it, the save and its repeats each need further turns, so a fixed
 * dozen of frames is let pass.
 */
async function settle() {
  for (let frame = 0; frame < 12; frame++) await act(() => new Promise<number>(requestAnimationFrame));
}

/**
 * The purchases say who belongs to the team, the positions where he stands; withPurchases needs
 * both. The team is a new object at each call, which makes the hook read the squad again.
 */
function teamWith(...bought: string[]) {
  store.dispatch(setPurchases(bought.map((player_id) => samplePurchase(player_id, 'gabbiani', 1))));
  const P = bought.map((player_id) => ({ player_id })) as RosterSlot[];
  return { fantateam_id: 'gabbiani', positions: { P } } as TeamSummary;
}

async function open(team?: TeamSummary) {
  const hook = renderHook((team?: TeamSummary) => useSquad(strategy_id, planning, team), {
    wrapper,
    initialProps: team,
  });
  await settle();
  return {
    // Written like the lines in `sent`, with a dash for an empty place.
    goalkeepers: () => hook.result.current.squad?.P.map(({ entry }) => entry ?? '-').join(' '),
    async rerender(team: TeamSummary) {
      hook.rerender(team);
      await settle();
    },
  };
}

beforeEach(() => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  skipWaits();
  stored = undefined;
  isRefusing = false;
  sent = [];
  serve(({ path, body }) => {
    if (!path.endsWith('simulation/update')) return [200, { strategy_id, simulation: stored }];
    const { simulation } = JSON.parse(body);
    // Noted before the refusal, so that refused tries count too.
    sent.push(simulation.P.map(({ entry = '-' }) => entry).join(' '));
    if (isRefusing) return 400;
    stored = simulation;
    return 200;
  });
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
});
afterEach(async () => {
  await act(async () => resetQueryCaches(store.dispatch));
  store.dispatch(setSimulazione({ strategy_id, simulazione: null }));
  store.dispatch(setPurchases(null));
  jest.restoreAllMocks();
});

test('a squad that purchases have changed is saved once; a refused one waits for the next purchase', async () => {
  stored = planned;
  const squad = await open(teamWith());
  expect(sent).toEqual([]);
  await squad.rerender(teamWith('bordin'));
  // Zanotto is displaced from the first place and drops out, since a displaced player moves only
  // into a place that one of the team's own has left.
  expect(sent).toEqual(['bordin - -']);

  isRefusing = true;
  await squad.rerender(teamWith('bordin', 'accardi'));
  // With the request's own further tries.
  expect(sent.slice(1)).toEqual(Array(3).fill('bordin accardi -'));
  // The refused squad is still shown, and was not sent anew after its three tries.
  expect(squad.goalkeepers()).toBe('bordin accardi -');
  isRefusing = false;
  await squad.rerender(teamWith('bordin', 'accardi', 'melis'));
  expect(sent.slice(4)).toEqual(['bordin accardi melis']);
});

test('what another phone has planned meanwhile is in the squad that a purchase changes', async () => {
  // The clock stands still until the test moves it on by a minute, so the test decides how old the
  // first reading is.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now());
  stored = planned;
  const squad = await open(teamWith());
  stored = squadWith({}, {}, { entry: 'okpara', blocked: false });
  jest.mocked(Date.now).mockReturnValue(Date.now() + 60_000);
  await squad.rerender(teamWith('bordin'));
  // Built on the first reading, this would be "bordin - -".
  expect(sent).toEqual(['bordin - okpara']);
});

test('an edit leaves what another phone has planned in other places, and lacks what was refused', async () => {
  stored = planned;
  const squad = await open();
  const [zanotto = {}] = planned.P;
  const edit = (...P: Simulation['P']) => saveSquad({ strategy_id, simulation: squadWith(...P) });
  stored = squadWith(zanotto, { entry: 'okpara' }, {});
  isRefusing = true;
  const refused = edit(zanotto, {}, { entry: 'melis' });
  // Made on top of the first edit, so it carries melis as well, although only the first place is
  // new in it.
  const edited = edit({ entry: 'bordin' }, {}, { entry: 'melis' });
  // The refusal ends once the first save has given up, which lets the second through.
  const isSaved = refused.then((isSaved) => {
    isRefusing = false;
    return isSaved;
  });
  await act(async () => expect(await Promise.all([isSaved, edited])).toEqual([false, true]));
  // Bordin is the second edit's own change, okpara comes from the server, and melis goes with the
  // refused edit that brought him.
  expect(sent.at(-1)).toBe('bordin okpara -');
  expect(squad.goalkeepers()).toBe('bordin okpara -');
});

test('what another phone has planned is seen with the first edit, and known before a completion', async () => {
  stored = planned;
  const squad = await open();
  const [zanotto = {}] = planned.P;
  stored = squadWith(zanotto, { entry: 'okpara' }, {});
  await act(() => saveSquad({ strategy_id, simulation: squadWith(zanotto, {}, { entry: 'melis' }) }));
  await settle();
  expect(squad.goalkeepers()).toBe('zanotto okpara melis');

  stored = squadWith({ entry: 'accardi' }, { entry: 'okpara' }, { entry: 'melis' });
  // Not awaited yet: the latest squad is read while this edit is under way.
  const edited = saveSquad({
    strategy_id,
    simulation: squadWith(zanotto, { entry: 'bordin' }, { entry: 'melis' }),
  });
  const latest = await act(() => readLatestSquad(strategy_id));
  // Only the second place was edited, so the first follows the other phone.
  expect(latest?.P.map(({ entry }) => entry)).toEqual(['accardi', 'bordin', 'melis']);
  await act(() => edited);
});

// The refused squad is sent three times, the request and its two repeats, and stays on the device
// as the only copy. Outside an auction no places are added, so "bordin" stands alone.
test.each<
  [string, Simulation | undefined, isRefusing: boolean, shown: string, sent: number, isKept: boolean]
>([
  ['is saved', undefined, false, 'bordin', 1, false],
  ['stays on the device while it cannot be saved', undefined, true, 'bordin', 3, true],
  ['gives way to the squad that the server has', planned, false, 'zanotto - -', 0, false],
])('an old squad on the device %s', async (_, onServer, refusing, shown, count, isKept) => {
  stored = onServer;
  isRefusing = refusing;
  store.dispatch(setSimulazione({ strategy_id, simulazione: squadWith({ entry: 'bordin' }) }));
  const squad = await open();
  expect(squad.goalkeepers()).toBe(shown);
  expect(sent).toHaveLength(count);
  expect(Boolean(legacy())).toBe(isKept);
});
