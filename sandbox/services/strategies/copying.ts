/*
 * Decides which of a player's planned values belong to which part of a strategy, and copies
 * players with only the chosen parts. `copiedPlayers` filters through `valuesIn`, then lets
 * `repriced` fit the price to the new strategy's credits.
 */
import type { ClonePart } from '@/api/main/strategies';
import type { PlayerStrategy } from '@/store/records/strategies';
import type { StoredStrategy } from '../../state/strategies';

/**
 * Typed as a full Record, so a new `ClonePart` does not compile until it is listed here, and
 * `allParts` stays complete.
 */
const wholeStrategy: Record<ClonePart, true> = {
  fasce: true,
  note: true,
  prezzi: true,
  indici: true,
  budget: true,
};
export const allParts = Object.keys(wholeStrategy) as ClonePart[];

type PlannedField = Exclude<keyof PlayerStrategy, 'player_id' | 'strategy_id'>;

const partOf: Record<PlannedField, ClonePart> = {
  fascia: 'fasce',
  fascia_second: 'fasce',
  fascia_third: 'fasce',
  notes: 'note',
  comment: 'note',
  target: 'note',
  price: 'prezzi',
  percentage: 'prezzi',
  perc_price: 'prezzi',
  tit_index: 'indici',
  aff_index: 'indici',
  inf_index: 'indici',
};
const plannedFields = Object.keys(partOf) as PlannedField[];

/** Of a player's planned values, those that belong to the parts. */
export function valuesIn(parts: ClonePart[], values: Partial<PlayerStrategy>): Partial<PlayerStrategy> {
  const fields = plannedFields.filter((name) => parts.includes(partOf[name]) && values[name] !== undefined);
  return Object.fromEntries(fields.map((name) => [name, values[name]]));
}

/** The same share of other credits. */
export function repriced(player: PlayerStrategy, credits: number): PlayerStrategy {
  const { perc_price } = player;
  if (perc_price === undefined) return player;
  // A share of 5 with 500 credits gives a price of 25; with 300 it gives 15.
  return { ...player, price: Math.round((perc_price * credits) / 100) };
}

export function copiedPlayers(
  original: StoredStrategy,
  parts: ClonePart[],
  { strategy_id, credits }: { strategy_id: string; credits: number },
): PlayerStrategy[] {
  return original.players.flatMap((player) => {
    const values = valuesIn(parts, player);
    // A player with nothing in the chosen parts is left out of the copy altogether.
    if (Object.keys(values).length === 0) return [];
    const copy = { ...structuredClone(values), player_id: player.player_id, strategy_id };
    return [repriced(copy, credits)];
  });
}
