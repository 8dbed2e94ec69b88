import type { Simulation } from '@/store/records/strategies';
import type { Call } from '../../http/call';
import { givenFields, isRecord, listOf, orNull } from '../../http/givenFields';
import type { Account } from '../../state/state';
import { ownStrategy, readableStrategy } from './access';

const isSlots = listOf(isRecord);
const isSimulation = (value: unknown): value is Simulation =>
  isRecord(value) && ['P', 'D', 'C', 'T', 'A'].every((group) => isSlots(value[group]));

export function readSimulation(call: Call, account: Account) {
  const { record, simulation } = readableStrategy(call, account);
  return { strategy_id: record.strategy_id, simulation };
}

export function saveSimulation(call: Call, account: Account) {
  const strategy = ownStrategy(call, account);
  Object.assign(strategy, givenFields(call, { simulation: orNull(isSimulation) }));
}
