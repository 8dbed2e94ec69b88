import { resetQueryCaches } from '@/api/resetQueryCaches';
import { serve } from '@/api/testing/fakeServer';
import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import { setCredentials } from '@/store/slices/auth';
import { store } from '@/store/store';
import { updateAuctionLastUpdate } from '../line/updateAuctionLastUpdate';
import { saveCorrectedBudgets, saveCredits, saveTeams } from './saveTeams';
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
      num_credits: 500,
      fantateams: [
        { ...team, fantateam_id: 'a', user_id: 'joined just now', team_name: 'Gabbiani' },
        { ...team, fantateam_id: 'b', position: 2, team_name: 'Renamed by its owner', max_credits: 450 },
      ],
    },
  ]);
  expect(updateAuctionLastUpdate).toHaveBeenCalledWith('l', 3);
});

const withBudgets = (budgets: readonly number[]) =>
  budgets.map((max_credits, place) => ({ fantateam_id: `${place}`, position: place, max_credits }));
const changed = (budgets: readonly number[]) =>
  Object.fromEntries(budgets.map((max_credits, place) => [place, { max_credits }]));

const correct =
  (seen: readonly number[]): typeof saveTeams =>
  (id, budgets) =>
    saveCorrectedBudgets(id, budgets, withBudgets(seen) as Fantateam[]);

test.each<[string, typeof saveTeams, number[], number[], number | undefined]>([
  ['given to all', saveTeams, [500, 500, 500], [1000, 1000, 1000], 1000],
  ['given to most', saveTeams, [500, 500, 500], [500, 1000, 1000], 1000],
  ['of which no two are the same', saveTeams, [1000, 1000, 1000], [1010, 1020, 1030], 1000],
  ['left as they were', saveTeams, [480, 480, 470], [480, 480, 470], undefined],
  ['after a release', correct([1000, 1000, 1000]), [1000, 1000, 1000], [1000, 1000, 1020], 1000],
  ['after the same refund for most', correct([500, 520, 500]), [500, 520, 500], [520, 520, 510], 500],
])(
  'budgets %s: the league has the credits that its prices go by',
  async (_, save, before, after, credits) => {
    const changes = hold({ num_credits: 500, fantateams: withBudgets(before) as Fantaleague['fantateams'] });
    await save('l', changed(after));
    expect(changes).toEqual([
      { fantaleague_id: 'l', fantateams: withBudgets(after), ...(credits && { num_credits: credits }) },
    ]);
  },
);

test('a late refund goes on top of the budget that another device has given the team since', async () => {
  const changes = hold({ num_credits: 1000, fantateams: withBudgets([1000, 1000]) as Fantateam[] });
  await correct([500, 500])('l', changed([500, 520]));
  expect(changes).toMatchObject([{ fantateams: withBudgets([1000, 1020]) }]);
});

test.each([
  ['all teams that have the same', [500, 500, 500], [600, 600, 600]],
  ['no team where somebody’s differ', [500, 500, 480], undefined],
])('other credits for a league are those of %s', async (_, before, after) => {
  const changes = hold({ num_credits: 500, fantateams: withBudgets(before) as Fantaleague['fantateams'] });
  await saveCredits('l', 600);
  expect(changes).toEqual([
    { fantaleague_id: 'l', num_credits: 600, ...(after && { fantateams: withBudgets(after) }) },
  ]);
});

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
