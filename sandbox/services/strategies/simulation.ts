import type { Simulation } from '@/store/records/strategies';
import type { Call } from '../../http/call';
import { givenFields, isRecord, listOf, orNull } from '../../http/givenFields';
import { type Account, lookUp } from '../../state/state';
import { readableStrategy } from './access';

const isSlots = listOf(isRecord);
const isSimulation = (value: unknown): value is Simulation =>
  isRecord(value) && ['P', 'D', 'C', 'T', 'A'].every((group) => isSlots(value[group]));

/** The squad that this person has for the strategy. While another one is being opened, the app may ask for none. */
export function readSimulation(call: Call, account: Account) {
  if (!call.fields.strategy_id) return null;
  const { record, simulations = {} } = readableStrategy(call, account);
  return { strategy_id: record.strategy_id, simulation: lookUp(simulations, account.id) };
}

/** People plan their own squads for a creator's public strategy too. */
export function saveSimulation(call: Call, account: Account) {
  const strategy = readableStrategy(call, account);
  const { simulation } = givenFields(call, { simulation: orNull(isSimulation) });
  if (simulation !== undefined) strategy.simulations = { ...strategy.simulations, [account.id]: simulation };
}
