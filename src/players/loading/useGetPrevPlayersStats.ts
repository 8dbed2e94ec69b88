import { useEffect, useEffectEvent } from 'react';
import { useGetExtraPlayerStats, useGetPlayerVersions } from '@/api/main/hooks';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import type { SeasonCode } from '@/store/records/players';
import { tellFailure } from '@/store/tellFailure';
import { requestPastPlayers } from './loadPastPlayers';
import { isCurrentSeasonLoaded } from './serieAPlayers';

/**
 * Loads the players of a season that the person has chosen, once those of the current one are there. If they cannot
 * be had, a message says so and `leave` has to choose another season: pages would wait for this one for ever.
 * Whoever chooses it again has its file fetched again.
 */
export function useGetPrevPlayersStats(season: SeasonCode, leave: () => void) {
  const isPast = season !== appConfig.currentSeason;
  const isReady = useAppSelector(isCurrentSeasonLoaded) && isPast;
  const getExtraPlayers = useGetExtraPlayerStats();
  const [versions, status] = useGetPlayerVersions({ season, league: 'serie_a' }, { skip: !isPast });
  const isAnswered = versions !== undefined || status === 'rejected';
  const version = versions?.[`serie_a_${season.slice(-2)}`];

  const fail = useEffectEvent(() => {
    tellFailure();
    leave();
  });
  useEffect(() => {
    if (!isReady || !isAnswered) return;
    return requestPastPlayers({ season, version, getExtraPlayers }, () => fail());
  }, [isReady, isAnswered, season, version, getExtraPlayers]);
}
