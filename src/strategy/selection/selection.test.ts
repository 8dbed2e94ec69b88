import appConfig from '@/config';
import { plannedStrategies } from '@/store/plannedStrategies';
import type { Strategy } from '@/store/records/strategies';
import { selectionOf } from './selection';

const strategy = (strategy_id: string, more: Partial<Strategy> = {}): Strategy => ({
  ...{ strategy_id, strategy_name: strategy_id, strategy_type: 'classic', credits: 500 },
  season: appConfig.nextSeason,
  user_id: 'somebody',
  ...more,
});

test('only strategies for the coming season are offered, the latest change first', () => {
  const shown = plannedStrategies([
    strategy('older', { updated_at: '2025-07-01T10:00:00Z' }),
    strategy('archived', { updated_at: '2025-09-01T10:00:00Z', season: appConfig.currentSeason }),
    strategy('newer', { updated_at: '2025-08-01T10:00:00Z' }),
  ]);
  expect(shown.map(({ strategy_id }) => strategy_id)).toEqual(['newer', 'older']);
});

test('the open strategy is marked among one’s own, or under the creator who published it', () => {
  const app_user = { creator_id: 'c1', username: 'C', profile_image: null };
  expect(selectionOf(strategy('s1'))).toEqual({ kind: 'own', strategy_id: 's1' });
  expect(selectionOf(strategy('s2', { app_user }))).toEqual({
    ...{ kind: 'published', strategy_id: 's2', creator_id: 'c1' },
  });
  expect(selectionOf(null)).toEqual({ kind: 'own', strategy_id: undefined });
});
