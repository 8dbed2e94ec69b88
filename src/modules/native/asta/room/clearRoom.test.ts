import type { Strategy } from '@/store/records/strategies';
import { setModAndParticipants } from '@/store/slices/appGeneral';
import { setStrategy, setStrategyType } from '@/store/slices/strategy';
import { store } from '@/store/store';
import { clearRoom } from './clearRoom';

test('after a mantra auction the open strategy has its own rules again', () => {
  store.dispatch(setStrategy({ strategy_id: 's', strategy_type: 'classic', participants: '8' } as Strategy));
  store.dispatch(setStrategyType('mantra'));
  store.dispatch(setModAndParticipants({ mod: 'mod_classic', participants: '12' }));
  clearRoom();
  const { strategy, appGeneral } = store.getState();
  expect(strategy.strategyType).toBe('classic');
  expect(appGeneral).toMatchObject({ mod: 'no_mod', participants: '8' });
});
