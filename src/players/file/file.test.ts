import type { AuctionPriceParameters } from '@/store/records/auctions';
import type { PlayerFileRecord } from '@/store/records/playerFile';
import {
  getMedian,
  getPercPurchaseAccessor,
  getPrezzoMedioAcessor,
  type PriceParameters,
} from './auctionFigureNames';
import { convertPlayer } from './convertPlayer';

const record = (fields: Partial<PlayerFileRecord>): PlayerFileRecord => ({
  player_id: 'a',
  name: 'ROSSANTI',
  role: 'D',
  team_name_short: 'ATA',
  ...fields,
});

test('a match day exists only where the player had a state', () => {
  const gamestats = { state: ['x', '', null, 'titolare', '', 'panchina'], vote: [1, 2, 3, 6.5, 5, null] };
  const { gamestats: rows, extra } = convertPlayer(record({ gamestats }), 's_23_24', true);
  expect(rows.map(({ day, season, vote, ass }) => [day, season, vote, ass])).toEqual([
    [3, 's_23_24', 6.5, undefined],
    [5, 's_23_24', null, undefined],
  ]);
  expect(extra).toBe(true);
});

test('a broken record costs neither its other figures nor anybody else', () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  const broken = JSON.parse(
    '{"name":"ROSSANTI","gamestats":{"state":["","titolare"],"vote":null},"medians":[0.1]}',
  );
  expect(convertPlayer(broken)).toMatchObject({ gamestats: [], classic_8_mod_median: 0.1 });
  expect(report).toHaveBeenCalledTimes(2);
  report.mockRestore();
  expect(convertPlayer(JSON.parse('{"player_id":"a","gamestats":null,"medians":null}')).gamestats).toEqual(
    [],
  );
});

test('each auction figure comes from its place, and one place serves two names', () => {
  const player = convertPlayer(record({ medians: Array.from({ length: 44 }, (_, place) => place) }));
  expect(player).toMatchObject({
    classic_8_mod_median: 0,
    mantra_12_median: 8,
    classic_12_no_mod_median_pre: 14,
    mantra_8_median_post: 24,
    classic_10_no_mod_median_1_set: 31,
    classic_12_no_mod_median_1_set: 31,
    mantra_8_median_1_set: 32,
    perc_classic_8_mod: 35,
    perc_mantra_12: 43,
  });
});

test.each<[PriceParameters | undefined, AuctionPriceParameters | undefined, string, string]>([
  [undefined, undefined, 'classic_10_no_mod_median', 'perc_classic_10_no_mod'],
  [
    { participants: '10', mod: 'mod_classic', period: 'pre' },
    {},
    'classic_10_mod_median_pre',
    'perc_classic_10_mod',
  ],
  [
    { participants: '8', strategy_type: 'mantra', period: '1_set' },
    undefined,
    'mantra_8_median_1_set',
    'perc_mantra_8',
  ],
  [
    { participants: '12', strategy_type: 'mantra', period: 'all' },
    { participants: 6, type: 'classic', mod: 'mod_classic' },
    'classic_8_mod_median',
    'perc_classic_8_mod',
  ],
  [{ period: 'post' }, { participants: 14, type: 'mantra' }, 'mantra_12_median_post', 'perc_mantra_12'],
  [
    {},
    { participants: 9, type: 'classic', mod: false },
    'classic_10_no_mod_median',
    'perc_classic_10_no_mod',
  ],
])('a strategy of %j in the auction %j compares with %s', (strategy, auction, median, share) => {
  expect(getPrezzoMedioAcessor(strategy, auction)).toBe(median);
  expect(getPercPurchaseAccessor(strategy, auction)).toBe(share);
});

test('the average price for given rules', () => {
  const player = { mantra_12_median_pre: 4.2, classic_10_no_mod_median: 1 };
  expect(getMedian(player, 'mantra', 'mod_classic', '12', 'pre')).toBe(4.2);
  expect(getMedian(player, 'classic')).toBe(1);
});
