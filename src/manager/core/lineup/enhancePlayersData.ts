/*
 * Joins the manager's roster with the game's players, their match day data and their training into
 * one row per player, keyed by id. The lineup's places hold just ids, so this record is where
 * their cards come from.
 */
import { calculateDeployability } from '@/lineup/deployability/calculateDeployability';
import type { DeployabilitySource } from '@/players/list/deployability';
import { type ClubMatches, matchDayReader } from '@/players/list/matchDayReader';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { BRVRosterEntry, TrainedPlayers } from '@/store/records/game';
import type { ProbableLineups } from '@/store/records/seasons';
import type { GamePlayers } from '../gamePlayers';

/** By `player_id`. */
export type TeamPlayers = Readonly<Record<string, PlayerTableRow | undefined>>;

/** The manager's players with what speaks for and against fielding them; who is in no list is left out. */
export function enhancePlayersData(
  team: readonly Pick<BRVRosterEntry, 'player_id'>[],
  players: GamePlayers,
  lineups: ProbableLineups | undefined,
  nextMatches: ClubMatches | undefined,
  deployability: DeployabilitySource['deployability'],
  sourceId: string,
  deployableValues: DeployabilitySource['deployableValues'],
  deployabilityVarno: DeployabilitySource['deployabilityVarno'],
  trained: TrainedPlayers | undefined,
): TeamPlayers {
  // Built once for the team and then called for each player.
  const matchDayOf = matchDayReader(
    {
      sourceId,
      isCreator: false,
      deployability,
      deployableValues,
      deployabilityVarno,
      calculateDeployability,
    },
    lineups,
    nextMatches,
  );
  const rows = team.flatMap(({ player_id }): PlayerTableRow[] => {
    const player = players[player_id];
    // Later fields win: match day data replaces a player's field of the same name. `trainedValue`
    // stays undefined for whoever has no training entry.
    return player ? [{ ...player, ...matchDayOf(player), trainedValue: trained?.[player_id]?.value }] : [];
  });
  // An id that is in the team twice leaves one row, the last.
  return Object.fromEntries(rows.map((row) => [row.player_id, row]));
}
