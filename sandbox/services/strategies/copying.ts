import type { ClonePart } from '@/api/main/strategies';
import type { PlayerStrategy } from '@/store/records/strategies';
import type { StoredStrategy } from '../../state/strategies';

export const allParts: ClonePart[] = ['fasce', 'note', 'prezzi', 'indici', 'budget'];

const fieldsOfPart: Record<ClonePart, (keyof PlayerStrategy)[]> = {
  fasce: ['fascia', 'fascia_second', 'fascia_third'],
  note: ['notes', 'comment', 'target'],
  prezzi: ['price', 'percentage', 'perc_price'],
  indici: ['tit_index', 'aff_index', 'inf_index'],
  budget: [],
};

/** Of a player's planned values, those that belong to the parts. */
export function valuesIn(parts: ClonePart[], values: Partial<PlayerStrategy>): Partial<PlayerStrategy> {
  const fields = parts.flatMap((part) => fieldsOfPart[part]);
  return Object.fromEntries(
    fields.filter((name) => values[name] !== undefined).map((name) => [name, values[name]]),
  );
}

/** The same share of other credits. */
export function repriced(player: PlayerStrategy, credits: number): PlayerStrategy {
  const { perc_price } = player;
  if (perc_price === undefined) return player;
  return { ...player, price: Math.round((perc_price * credits) / 100) };
}

export function copiedPlayers(
  original: StoredStrategy,
  parts: ClonePart[],
  { strategy_id, credits }: { strategy_id: string; credits: number },
): PlayerStrategy[] {
  return original.players.flatMap((player) => {
    const values = valuesIn(parts, player);
    if (Object.keys(values).length === 0) return [];
    const copy = { ...structuredClone(values), player_id: player.player_id, strategy_id };
    return [repriced(copy, credits)];
  });
}
