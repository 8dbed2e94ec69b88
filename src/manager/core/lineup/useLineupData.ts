import { useGetBRVTeam, useGetLastLineup, useGetTrainedPlayers } from '@/api/game/hooks';
import { useGetNextMatches, useGetProbabili } from '@/api/main/hooks';
import { retryOf } from '@/api/retryOf';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { useGamePlayerLoads, useGamePlayers } from '../useGamePlayers';
import { useSinceOpening } from '../useSinceOpening';
import { enhancePlayersData } from './enhancePlayersData';

const fresh = { refetchOnFocus: true };
/** Another phone may have ended the day's training. */
const freshOnOpening = { ...fresh, refetchOnMountOrArgChange: true };

/** What the lineup is made of. Only the team, its players and the saved lineup are waited for. */
export function useLineupData() {
  const teamLoad = useSinceOpening('getBrvTeam', useGetBRVTeam(fresh));
  const savedLoad = useSinceOpening('getLastLineup', useGetLastLineup(fresh));
  const [team] = teamLoad;
  const [saved] = savedLoad;
  const playerLoads = useGamePlayerLoads();
  const known = useGamePlayers();

  const [trained] = useGetTrainedPlayers(freshOnOpening);
  const [nextMatches] = useGetNextMatches({ season: appConfig.season });
  const [lineups] = useGetProbabili({});
  const sourceId = useAppSelector(({ season }) => season.selectedIS.id);
  const shown = useAppSelector(({ season }) => season.deployability);
  const computed = useAppSelector(({ season }) => season.deployableValues);
  const editors = useAppSelector(({ season }) => season.deployabilityVarno);

  const players =
    team && known
      ? enhancePlayersData(
          team,
          known,
          lineups,
          nextMatches?.nextMatches,
          shown ?? undefined,
          sourceId,
          computed,
          editors,
          trained,
        )
      : undefined;

  return {
    saved,
    players,
    isReady: players !== undefined && saved !== undefined,
    isTrained: Object.keys(trained ?? {}).length > 0,
    /** Asks again for what could not be had; nothing while all is well. */
    retry: retryOf(teamLoad, savedLoad, ...playerLoads),
  };
}
