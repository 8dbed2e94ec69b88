import { useGetBRVTeam, useGetLastLineup, useGetTrainedPlayers } from '@/api/game/hooks';
import { useGetNextMatches, useGetPlayersByYear, useGetProbabili } from '@/api/main/hooks';
import appConfig from '@/config';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { useAppSelector } from '@/store/hooks';
import { useGamePlayers } from '../useGamePlayers';
import { enhancePlayersData } from './enhancePlayersData';

/** What the lineup is made of. Only the team, its players and the saved lineup are waited for. */
export function useLineupData() {
  const [team, teamStatus, rereadTeam] = useGetBRVTeam();
  const [saved, savedStatus, rereadSaved] = useGetLastLineup();
  const [past, pastStatus, rereadPast] = useGetPlayersByYear(pastPlayersQuery);
  const isSeasonMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const known = useGamePlayers();

  const [trained] = useGetTrainedPlayers();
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

  const failed = [
    !team && teamStatus === 'rejected' && rereadTeam,
    saved === undefined && savedStatus === 'rejected' && rereadSaved,
    !past && pastStatus === 'rejected' && rereadPast,
    !known && isSeasonMissing && checkPlayers,
  ].filter((reread) => typeof reread === 'function');

  return {
    saved,
    players,
    isReady: players !== undefined && saved !== undefined,
    isTrained: Object.keys(trained ?? {}).length > 0,
    /** Asks again for what could not be had; nothing while all is well. */
    retry: failed.length > 0 ? () => Promise.all(failed.map((reread) => reread())) : undefined,
  };
}
