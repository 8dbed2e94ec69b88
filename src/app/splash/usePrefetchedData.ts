import { useGetEvent } from '@/api/game/hooks';
import {
  useGetExpertsSmall,
  useGetNextMatches,
  useGetPlayedMatches,
  useGetPlayersByYear,
  useGetPlayersRating,
  useGetProbabili,
  useGetPublicStrategies,
  useGetReferees,
  useGetSeasons,
  useGetStandings,
  useGetUserInfo,
} from '@/api/main/hooks';
import { useGetAllReadNews } from '@/api/serverless/hooks';
import appConfig from '@/config';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUser } from '@/store/slices/auth';

/** Nobody reads these answers here: the first pages find them in the caches. */
export function usePrefetchedData(isSignedIn: boolean) {
  useGetPlayersByYear(pastPlayersQuery);
  useGetPublicStrategies();
  useGetExpertsSmall();

  const options = { skip: !isSignedIn };
  const { season } = appConfig;
  useGetEvent(undefined, options);
  useGetSeasons(undefined, options);
  useGetPlayersRating(options);
  useGetPlayedMatches({}, options);
  useGetReferees(options);
  useGetStandings({ season }, options);
  useGetProbabili({}, options);
  useGetNextMatches({ season }, options);
  useGetAllReadNews(options);
  // The services know a newcomer only once his sign-in is complete.
  const isKnown = useAppSelector((state) => selectCurrentUser(state) !== null);
  useGetUserInfo({ skip: !isKnown });
}
