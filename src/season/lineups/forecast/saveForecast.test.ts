/*
 * Checks `saveForecast` against a fake server, through the real store and the cached reply of
 * `getNextMatches`. The first test sends both sides of a forecast at once and has one refused. The
 * second keeps the edits over an imitated restart without a connection and looks at what is sent
 * once the connection is back.
 */
import { waitFor } from '@testing-library/react-native';
import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import { dropWaitingEdits, resumeKeptEdits, saveWaitingEdits } from '@/api/unsavedEdits';
import appConfig from '@/config';
import { storage } from '@/platform/storage';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { saveForecast } from './saveForecast';

const REFUSED = 400;

const { getNextMatches } = generalApi.endpoints;
const matchDay = { season: appConfig.season };
/**
 * Reads the forecasts of the first match from the cache, which is where an edit must show before
 * the server has answered.
 */
const shown = () => getNextMatches.select(matchDay)(store.getState()).data?.nextMatches[0]?.pronostici;

afterEach(async () => {
  resetQueryCaches(store.dispatch);
  // The store tells its subscribers a frame later.
  await new Promise(requestAnimationFrame);
  jest.restoreAllMocks();
});

test('both sides of a forecast show at once, and a refused one gives way alone', async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  // The forecast of `radio` is there to show that edits by `zia` leave other creators alone.
  const stored: Record<string, object> = { radio: { home: 3 } };
  serve(({ path, body }) => {
    const match = {
      calendar_match_id: 'm',
      home_team: 'Roma',
      away_team: 'Lazio',
      pronostici: stored,
    };
    if (!path.endsWith('/update-match')) return [200, { day: 24, nextMatches: [match] }];
    const { where, value, creator_id } = JSON.parse(body);
    // The home side is refused and the away side stored, so the two edits end differently.
    if (where === 'home') return REFUSED;
    stored[creator_id] = { ...stored[creator_id], [where]: Number(value) };
    return 200;
  });
  await store.dispatch(getNextMatches.initiate(matchDay));

  const forecast = { calendar_match_id: 'm', creator_id: 'zia' };
  const home = saveForecast({ ...forecast, where: 'home', goals: 2 });
  const away = saveForecast({ ...forecast, where: 'away', goals: 0 });
  // Nothing has been awaited since the two calls, so this sees the edits before either is
  // answered.
  expect(shown()).toEqual({ radio: { home: 3 }, zia: { home: 2, away: 0 } });
  expect(await Promise.all([home, away])).toEqual([false, true]);
  // Just the refused side is withdrawn. The away side stays, although its 0 could easily be taken
  // for nothing.
  expect(shown()).toEqual({ radio: { home: 3 }, zia: { away: 0 } });
  expect(store.getState().appGeneral.showSnackbar).toMatchObject({ failed: true });
});

test('a forecast that was typed and taken back without a line stays taken back after a restart', async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  // The middle part of the token is base64 of a JSON object whose `sub` is `zia`, the creator of
  // the forecast.
  store.dispatch(setCredentials({ token: `h.${btoa('{"sub":"zia"}')}.s` }));
  // Each request fails as it does without a connection, so the edits have to wait instead of being
  // refused.
  serve(() => Promise.reject(new TypeError('Network request failed')));
  const forecast = { calendar_match_id: 'm', creator_id: 'zia', where: 'home' } as const;
  saveForecast({ ...forecast, goals: 2 });
  saveForecast({ ...forecast, goals: null });
  // The kept list is read before `dropWaitingEdits` and written back afterwards, which imitates a
  // restart: memory is emptied, storage is not.
  const [list] = storage.getAllKeys().filter((key) => key.startsWith('waiting_edits'));
  const kept = storage.getString(list as 'waiting_edits 1') ?? '';
  dropWaitingEdits();

  storage.set('waiting_edits 1', kept);
  // The server still has the 2 goals, so taking them back is a real change that must be sent.
  const pronostici = { zia: { home: 2 } };
  const match = { calendar_match_id: 'm', home_team: 'Roma', away_team: 'Lazio', pronostici };
  let isOnline = false;
  const calls = serve(async () => {
    if (!isOnline) throw new TypeError('Network request failed');
    return [200, { day: 24, nextMatches: [match] }];
  });
  await resumeKeptEdits(async () => {});
  // Typing and taking back concern the same side, so one edit is left waiting, not two.
  await waitFor(() => expect(store.getState().appGeneral.waitingEdits).toHaveLength(1));
  isOnline = true;
  await saveWaitingEdits();
  const sent = calls.findLast(({ path }) => path.endsWith('/update-match'));
  // The null goals go out as an empty `value`; a 2 here would mean that the older edit had won.
  expect(JSON.parse(sent?.body ?? '')).toEqual({ ...forecast, value: '' });
});
