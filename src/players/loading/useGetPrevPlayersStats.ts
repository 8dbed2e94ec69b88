import { useEffect } from 'react';
import { useGetExtraPlayerStats, useGetPlayerVersions } from '@/api/main/hooks';
import appConfig from '@/config';
import { useAppSelector } from '@/store/hooks';
import { chosenSeason } from './chosenSeason';
import { loadPastPlayers } from './loadPastPlayers';
import { isCurrentSeasonLoaded } from './serieAPlayers';

/** Loads the players of the season that the person has selected, once those of the current one are there. */
export function useGetPrevPlayersStats() {
  const season = useAppSelector(chosenSeason);
  const isPast = season !== appConfig.currentSeason;
  const isReady = useAppSelector(isCurrentSeasonLoaded) && isPast;
  const getExtraPlayers = useGetExtraPlayerStats();
  const [versions, status] = useGetPlayerVersions({ season, league: 'serie_a' }, { skip: !isPast });
  const isAnswered = versions !== undefined || status === 'rejected';
  const version = versions?.[`serie_a_${season.slice(-2)}`];

  useEffect(() => {
    if (!isReady || !isAnswered) return;
    let isWanted = true;
    loadPastPlayers({ season, version, getExtraPlayers, isWanted: () => isWanted });
    return () => {
      isWanted = false;
    };
  }, [isReady, isAnswered, season, version, getExtraPlayers]);
}
