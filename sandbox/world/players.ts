/*
 * Gives the squads of any season, built on first request and kept for later ones. Loading this
 * module already builds the current season.
 */
import type { SeasonCode } from '@/store/records/players';
import { arrangementOf } from './players/arrangements';
import { clubStrengths, clubs, teamCode } from './players/clubs';
import { currentSeason } from './players/seasonCodes';
import { createSquad, type WorldPlayer } from './players/squad';

export type { WorldPlayer } from './players/squad';

/**
 * The arrangement is grouped by squad place, then club, so each club takes its own column from
 * every row.
 */
function createSquads(season: SeasonCode): WorldPlayer[] {
  const arrangement = arrangementOf(season);
  return clubs.flatMap((club, place) =>
    createSquad(
      { season, name: club, code: teamCode(club), strength: clubStrengths[club] ?? 0 },
      arrangement.map((people) => people[place]),
    ),
  );
}

/**
 * Callers share these arrays, hence readonly.
 */
const squads = new Map<SeasonCode, readonly WorldPlayer[]>();

/** Club by club. None for a season outside `seasons`. */
export function playersOf(season: SeasonCode): readonly WorldPlayer[] {
  const players = squads.get(season) ?? createSquads(season);
  squads.set(season, players);
  return players;
}

/** The current season's 580 players. */
export const worldPlayers = playersOf(currentSeason);
