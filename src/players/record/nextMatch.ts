/*
 * Picks a team's match out of a list and titles it with short and full club names.
 */
import type { PlayerNextMatch } from '@/store/records/players';
import type { NextMatch } from '@/store/records/seasons';
import { mapTeams, mapTeamsLongToShort, type TeamCode } from '@/store/records/teams';
import type { Built } from './Built';

export type MatchToCome = Pick<NextMatch, 'home_team' | 'away_team' | 'state'>;

/**
 * The defaults leave a side blank when a club has no short name.
 */
const titled = (home = '', away = '') => `${home} – ${away}`;

export function nextMatch(team: TeamCode, nextMatches: readonly MatchToCome[]): Built<PlayerNextMatch> {
  const club = mapTeams[team];
  // The first match found wins, so the order of the list counts. Without a club for the code, all
  // five fields are undefined.
  const match = nextMatches.find(
    ({ home_team, away_team }) => club && (home_team === club || away_team === club),
  );
  return {
    next_match: match && titled(mapTeamsLongToShort[match.home_team], mapTeamsLongToShort[match.away_team]),
    next_match_full: match && titled(match.home_team, match.away_team),
    next_match_home_team: match?.home_team,
    next_match_away_team: match?.away_team,
    next_match_postponed: match && match.state === 'postponed',
  };
}
