import type { PlayerPrice } from '@/api/game/team';
import { unwrap } from '@/plain/rows';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { BRVRosterEntry } from '@/store/records/game';
import type { GamePlayers } from '../../core/gamePlayers';
import { buyPrice, isYoung, releasePrice } from '../../shared/playerPrices';

export interface MarketPlayer extends PlayerTableRow {
  /** What he brings when he is released, or costs when he is bought. Nobody without it can be bought. */
  actual_fvm?: number;
  /** What his manager has gained on him; for anybody else the change since the last match day. */
  dif_fvm?: number;
}

export type MarketPlayers = Readonly<Record<string, MarketPlayer | undefined>>;

export interface MarketRecords {
  players: GamePlayers;
  roster: readonly BRVRosterEntry[];
  prices: Readonly<Record<string, PlayerPrice | undefined>>;
  /** Released earlier: they may not come back yet. */
  released: readonly string[];
  /** Players below this age come cheaper. */
  youthAge: number;
}

/** Everybody in the game with what a transfer is worth to this manager. */
export function marketPlayers({ players, roster, prices, released, youthAge }: MarketRecords): MarketPlayers {
  const owned = unwrap(roster, 'player_id');
  const rows: Record<string, MarketPlayer | undefined> = {};
  for (const player of Object.values(players)) {
    if (!player) continue;
    const { player_id, team, player_age } = player;
    const entry = owned[player_id];
    const list = prices[player_id]?.price || undefined;
    const discounted = Boolean(team) && isYoung(player_age, youthAge);
    const actual_fvm = entry
      ? releasePrice(list, team ? entry.price_discount : 0)
      : buyPrice(list, discounted);
    const before = entry ? entry.start_price : prices[player_id]?.prev || undefined;
    const now = entry ? actual_fvm : list;
    rows[player_id] = {
      ...player,
      player_age: team ? player_age : undefined,
      actual_fvm,
      dif_fvm: now === undefined || before === undefined ? undefined : now - before,
      discounted,
      used: released.includes(player_id),
    };
  }
  return rows;
}
