/*
 * Starts a series of queries on mounting, each forced to ask the server again, and ignores what
 * the hooks return. The requests themselves are the purpose, so the component has to be mounted
 * anew to repeat them.
 */
import {
  useGetAchievements,
  useGetBRVDivisionCalendar,
  useGetBRVDivisionRanking,
  useGetBRVInfo,
  useGetBRVLeaderboard,
  useGetBRVMatches,
  useGetBRVPacks,
  useGetBRVPreviousMatches,
  useGetBRVRanking,
  useGetBrvTraining,
  useGetCurrentTransfers,
  useGetEvent,
  useGetLastLineup,
  useGetMedals,
  useGetRewards,
  useGetTrainedPlayers,
} from '@/api/game/hooks';
import { useGetNextMatches } from '@/api/main/hooks';
import appConfig from '@/config';

/**
 * With true a query is sent on mounting however recent its cached reply is; without it a cached
 * reply could be used instead.
 */
const again = { refetchOnMountOrArgChange: true };

/** Reads anew whatever a match day changes. Mounted once for each new day, and draws nothing. */
export function DayReader() {
  useGetBRVRanking(again);
  useGetBRVMatches(again);
  useGetBRVPreviousMatches(again);
  useGetBRVInfo(again);
  useGetLastLineup(again);
  useGetRewards(again);
  useGetBRVPacks(again);
  useGetCurrentTransfers(again);
  useGetNextMatches({ season: appConfig.season }, again);
  useGetAchievements(again);
  useGetMedals(again);
  useGetBRVDivisionCalendar(again);
  // The query's own argument comes first here, so the options have to be second.
  useGetEvent(undefined, again);
  useGetBRVLeaderboard(again);
  useGetBRVDivisionRanking(again);
  useGetBrvTraining(again);
  useGetTrainedPlayers(again);
  return null;
}
