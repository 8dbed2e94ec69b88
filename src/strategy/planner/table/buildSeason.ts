/*
 * Flattens a player's season totals into fields whose names carry the season code, so that one
 * string such as "s_24_25_mv" is enough for a table column to find its figure. Players who are not
 * active are dropped first; the totals of the others go through the single-season builder and are
 * stored under their id.
 */
import appConfig from '@/config';
import { totalsOf } from '@/players/record/PlayerSeasonData';
import { sumOfKnown } from '@/players/record/sumOfKnown';
import type { PlayerSeasonStats } from '@/store/records/playerFile';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';
import type { SeasonFields } from './StrategyTableRow';

export function buildSeason(season: SeasonCode, stats: PlayerSeasonStats = {}): SeasonFields {
  // Once appearances are known, missing starts or minutes mean 0; otherwise they stay null. With
  // 12 appearances and no starts recorded, `titolare` is 0.
  const noneIfPlayed = stats.presenze == null ? null : 0;
  return {
    [`${season}_presenze`]: stats.presenze,
    [`${season}_titolare`]: stats.starts_eleven || noneIfPlayed,
    [`${season}_minuti`]: stats.min_playing_time ?? noneIfPlayed,
    [`${season}_fmv`]: stats.fmv,
    [`${season}_mv`]: stats.mv,
    [`${season}_gf`]: sumOfKnown(stats.gf, stats.r_plus),
    [`${season}_rigori_fatti`]: stats.r_plus,
    [`${season}_rigori_sbagliati`]: stats.r_minus,
    [`${season}_rigori_parati`]: stats.rp,
    [`${season}_gs`]: stats.gs,
    [`${season}_ass`]: stats.assist,
    [`${season}_inj`]: stats.injured,
    [`${season}_amm`]: stats.amm,
    [`${season}_esp`]: stats.esp,
  };
}

/** By `player_id`, for everybody who is registered for the coming season. */
export function buildPlayersStats(
  players: readonly PlayerWithStats[],
  season: SeasonCode = appConfig.currentSeason,
): Record<string, SeasonFields> {
  const active = players.filter((player) => player.active);
  return Object.fromEntries(
    active.map((player) => [player.player_id, buildSeason(season, totalsOf(player, season))]),
  );
}
