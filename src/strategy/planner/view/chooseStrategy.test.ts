import appConfig from '@/config';
import type { Strategy } from '@/store/records/strategies';
import { chooseStrategy } from './chooseStrategy';

const strategy = (strategy_id: string, season = appConfig.nextSeason): Strategy => ({
  strategy_id,
  strategy_name: strategy_id,
  season,
  strategy_type: 'classic',
  credits: 500,
});

const own = [strategy('archived', 's_21_22'), strategy('latest'), strategy('older')];

test.each<[open: Strategy | undefined, own: Strategy[], chosen: string | undefined]>([
  [undefined, own, 'latest'],
  [strategy('older'), own, 'older'],
  [strategy('archived', 's_21_22'), own, 'latest'],
  [strategy('of a creator'), own, 'of a creator'],
  [strategy('deleted'), own, 'latest'],
  [undefined, own.slice(0, 1), undefined],
])('with %j open', (open, strategies, chosen) => {
  expect(chooseStrategy(open, strategies, [strategy('of a creator')])?.strategy_id).toBe(chosen);
});
