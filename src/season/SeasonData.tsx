import { useDeployability } from './data/useDeployability';
import { useDeployableValues } from './data/useDeployableValues';
import { useGoneLeague } from './data/useGoneLeague';
import { useLeagueTeams } from './data/useLeagueTeams';
import { useMatchDay } from './data/useMatchDay';
import { useSavedIndex } from './data/useSavedIndex';
import { useLiveMatches } from './useLiveMatches';

/**
 * Keeps in the store what the season's pages read, and marks the players of the selected league's rosters. Draws
 * nothing. One instance is enough: a second one would clear those marks when it goes.
 */
export function SeasonData() {
  useLeagueTeams();
  useGoneLeague();
  const matchDay = useMatchDay();
  useDeployableValues(matchDay);
  useDeployability(matchDay.day);
  useSavedIndex();
  useLiveMatches(matchDay);
  return null;
}
