import { convertLiveMatch } from '@/season/serieA/convertLiveMatch';
import type { LivePlayerEvents } from '@/store/records/matches';
import { liveMatch } from '../liveMatch';
import { worldPlayers } from '../players';
import type { Season } from '../season';

const ids = new Map(worldPlayers.map((player) => [String(player.revidazurid_id), player.player_id]));

/** A match day as the live feed leaves it: the final results come from what everybody has watched. */
export function dayResults(season: Season, day: number) {
  const calendar = season.matches(day);
  const matches = calendar.map((fixture) =>
    convertLiveMatch(liveMatch(fixture, Number.MAX_SAFE_INTEGER), ids),
  );
  const events: Record<string, LivePlayerEvents> = Object.assign({}, ...matches.map((match) => match.events));
  return { live: matches.map(({ matchRaw }) => matchRaw), calendar, events };
}
