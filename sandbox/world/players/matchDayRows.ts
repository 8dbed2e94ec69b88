import type { GamestatsRow, PlayerFileRecord } from '@/store/records/playerFile';
import type { SeasonCode } from '@/store/records/players';

/** A player's match days one by one; what a day has no figure for is left out. */
export function matchDayRows(
  { player_id, name, gamestats = {} }: PlayerFileRecord,
  season: SeasonCode,
): GamestatsRow[] {
  return (gamestats.state ?? []).flatMap((state, day) => {
    if (!state) return [];
    const figures = Object.entries(gamestats)
      .map(([figure, days]) => [figure, days[day]])
      .filter(([, value]) => value !== null);
    return { player_id, player_name: name, season, day, ...Object.fromEntries(figures) };
  });
}
