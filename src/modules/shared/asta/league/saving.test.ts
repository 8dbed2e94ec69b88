import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import type { Fantaleague } from '@/store/records/auctions';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { updateAuctionLastUpdate } from '../line/updateAuctionLastUpdate';
import { saveCredits, saveTeams } from './saveTeams';
import { type AuctionSettings, settingsOf } from './settings';

jest.mock('../line/updateAuctionLastUpdate', () => ({ updateAuctionLastUpdate: jest.fn() }));

/** The services hold this league; tells what they are sent to change about it. */
function hold(league: Partial<Fantaleague>) {
  const changes: unknown[] = [];
  serve(({ path, body }) => {
    if (path.endsWith('fantaleague/fetch')) return [200, { fantaleague_id: 'l', db: 3, ...league }];
    changes.push(JSON.parse(body));
    return 200;
  });
  return changes;
}

beforeEach(() => {
  store.dispatch(setCredentials({ token: 'h.e30.s' }));
});
afterEach(async () => {
  resetQueryCaches(store.dispatch);
  await new Promise(requestAnimationFrame);
});

test('a new name and a new budget keep what others have done to the teams meanwhile', async () => {
  const team = { team_name: 'Lampare', max_credits: 500, position: 1 };
  const changes = hold({
    fantateams: [
      { ...team, fantateam_id: 'a', user_id: 'joined just now' },
      { ...team, fantateam_id: 'b', position: 2, team_name: 'Renamed by its owner' },
    ],
  });
  await saveTeams('l', { a: { team_name: 'Gabbiani' }, b: { max_credits: 450 }, deleted: { position: 3 } });
  expect(changes).toEqual([
    {
      fantaleague_id: 'l',
      fantateams: [
        { ...team, fantateam_id: 'a', user_id: 'joined just now', team_name: 'Gabbiani' },
        { ...team, fantateam_id: 'b', position: 2, team_name: 'Renamed by its owner', max_credits: 450 },
      ],
    },
  ]);
  expect(updateAuctionLastUpdate).toHaveBeenCalledWith('l', 3);
});

test.each([50, 190, 700, 5000])(
  'credits of %i that were a slip are taken back with all they did',
  async (slip) => {
    const budgets = [300, 450, 480, 500];
    const teams = budgets.map((max_credits, place) => ({
      fantateam_id: `${place}`,
      position: place,
      max_credits,
    }));
    let league = { fantaleague_id: 'l', num_credits: 500, fantateams: teams };
    serve(({ path, body }) => {
      if (!path.endsWith('fetch')) league = { ...league, ...JSON.parse(body) };
      return [200, league];
    });
    await saveCredits('l', slip);
    await saveCredits('l', 500);
    expect(league.num_credits).toBe(500);
    expect(league.fantateams.map(({ max_credits }) => max_credits)).toEqual(budgets);
  },
);

const ownFigures = { P: 2, D: 9, C: 9, A: 5 };

test.each<[string, Partial<Fantaleague>, Partial<AuctionSettings>]>([
  [
    'a classic league without a rule has the usual places, and switches that nobody has touched',
    {},
    {
      roster: {
        number_of_players_selection: 'static',
        players_settings_data: { P: 3, D: 8, C: 8, A: 6 },
      },
      mod: false,
      isPrivate: undefined,
    },
  ],
  [
    'a mantra league without a rule has no classic places',
    { asta_type: 'mantra' },
    {
      roster: {
        number_of_players_selection: 'no-limit-per-role',
        players_settings_data: { min: 25, max: 30 },
      },
    },
  ],
  [
    'a mantra league keeps the classic rule that somebody has chosen',
    { asta_type: 'mantra', number_of_players_selection: 'static', players_settings_data: ownFigures },
    { roster: { number_of_players_selection: 'static', players_settings_data: ownFigures } },
  ],
])('settings: %s', (_, league, expected) => {
  expect(settingsOf({ fantaleague_id: 'l', ...league })).toMatchObject(expected);
});
