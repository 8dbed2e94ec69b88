import { isDeepStrictEqual } from 'node:util';
import type { PlayerStrategy } from '@/store/records/strategies';
import type { State } from '../../state/state';
import type { StoredStrategy } from '../../state/strategies';
import { repriced, valuesIn } from './copying';

type Fields = Record<string, unknown>;

/** A copy's fields after its original has changed; where the copy had a value of its own, that one stays. */
function takenOver<Copy extends object>(copy: Copy, before: object, after: object): Copy {
  const [own, old, changed] = [{ ...copy } as Fields, before as Fields, after as Fields];
  for (const name of new Set([...Object.keys(old), ...Object.keys(changed)])) {
    if (!isDeepStrictEqual(own[name], old[name])) continue;
    if (Object.hasOwn(changed, name)) own[name] = structuredClone(changed[name]);
    else delete own[name];
  }
  return own as Copy;
}

function followersOf({ strategies }: State, { record }: StoredStrategy): StoredStrategy[] {
  return Object.values(strategies.byId).filter(
    (copy) => copy.followedParts && copy.record.cloned === record.strategy_id,
  );
}

function planned({ players, record }: StoredStrategy, player_id: string): PlayerStrategy {
  const known = players.find((player) => player.player_id === player_id);
  return known ?? { player_id, strategy_id: record.strategy_id };
}

function put(strategy: StoredStrategy, player: PlayerStrategy) {
  const place = strategy.players.findIndex(({ player_id }) => player_id === player.player_id);
  if (place < 0) strategy.players.push(player);
  else strategy.players[place] = player;
}

/** Changes what a strategy plans for a player, there and in the copies that follow it. */
export function changePlayer(
  state: State,
  strategy: StoredStrategy,
  player_id: string,
  changes: Partial<PlayerStrategy>,
) {
  const before = planned(strategy, player_id);
  const after = { ...before, ...changes };
  put(strategy, after);

  for (const copy of followersOf(state, strategy)) {
    const { followedParts = [], record } = copy;
    const inCopy = (player: PlayerStrategy) => valuesIn(followedParts, repriced(player, record.credits));
    put(copy, takenOver(planned(copy, player_id), inCopy(before), inCopy(after)));
  }
}

/** Changes a strategy's own fields, and in the copies that follow it the names of the tiers and the budget. */
export function changeStrategy(
  state: State,
  strategy: StoredStrategy,
  changes: Partial<StoredStrategy['record']>,
) {
  const before = strategy.record;
  strategy.record = { ...before, ...changes };

  for (const { record, followedParts } of followersOf(state, strategy)) {
    if (changes.custom_fasce !== undefined && followedParts?.includes('fasce')) {
      record.custom_fasce = takenOver(
        record.custom_fasce ?? {},
        before.custom_fasce ?? {},
        changes.custom_fasce ?? {},
      );
    }
    if (changes.budget !== undefined && followedParts?.includes('budget')) {
      record.budget = takenOver(record.budget ?? {}, before.budget ?? {}, changes.budget ?? {});
    }
  }
}
