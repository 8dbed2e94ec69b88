import { generalApi } from '@/api/main/generalApi';
import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import appConfig from '@/config';
import { store } from '@/store/store';
import { saveForecast } from './saveForecast';

const REFUSED = 400;

const { getNextMatches } = generalApi.endpoints;
const matchDay = { season: appConfig.season };
const shown = () => getNextMatches.select(matchDay)(store.getState()).data?.nextMatches[0]?.pronostici;

afterEach(async () => {
  resetQueryCaches(store.dispatch);
  // The store tells its subscribers a frame later.
  await new Promise(requestAnimationFrame);
  jest.restoreAllMocks();
});

test('both sides of a forecast show at once, and a refused one gives way alone', async () => {
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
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
    if (where === 'home') return REFUSED;
    stored[creator_id] = { ...stored[creator_id], [where]: Number(value) };
    return 200;
  });
  await store.dispatch(getNextMatches.initiate(matchDay));

  const forecast = { calendar_match_id: 'm', creator_id: 'zia' };
  const home = saveForecast({ ...forecast, where: 'home', goals: 2 });
  const away = saveForecast({ ...forecast, where: 'away', goals: 0 });
  expect(shown()).toEqual({ radio: { home: 3 }, zia: { home: 2, away: 0 } });
  expect(await Promise.all([home, away])).toEqual([false, true]);
  expect(shown()).toEqual({ radio: { home: 3 }, zia: { away: 0 } });
  expect(store.getState().appGeneral.showSnackbar).toMatchObject({ failed: true });
});
