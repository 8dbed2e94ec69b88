import type { Expert } from '@/store/records/creators';
import type { Strategy } from '@/store/records/strategies';
import { creatorEntries } from './creatorEntries';

test('creators with something to open stand first, each group in its own order', () => {
  const creators: Expert[] = [4, 1, 3, 2].map((position) => ({
    expert_id: `${position}`,
    name: '',
    position,
  }));
  const published = ['4', '2', '2', 'unknown'].map((creator_id) => ({
    ...{ strategy_id: '', strategy_name: '', season: '', strategy_type: 'classic', credits: 500 },
    app_user: { creator_id, username: '', profile_image: null },
  })) satisfies object[] as Strategy[];

  const shown = creatorEntries(creators, published).map(({ expert_id, active }) => [expert_id, active]);
  expect(shown).toEqual([
    ['2', true],
    ['4', true],
    ['1', false],
    ['3', false],
  ]);
  expect(creatorEntries(creators).map(({ expert_id }) => expert_id)).toEqual(['1', '2', '3', '4']);
});
