import { useEffect } from 'react';
import { useGetPlayedMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { isCurrentSeasonLoaded, playersOfSeason } from '@/players/loading/serieAPlayers';
import { calculateAdvancedMv, createMatchLocationMap } from '@/players/score/venueAverages';
import { useAppSelector } from '@/store/hooks';
import { updatePlayersFMV } from '@/store/slices/player';
import { store } from '@/store/store';

const season = appConfig.currentSeason;

/** Adds the fantasy averages at home, away and after coming on to the current season's players. */
export function useEnhancePlayers(): void {
  const skip = useAppSelector(({ auth }) => !auth.user);
  const isLoaded = useAppSelector(isCurrentSeasonLoaded);
  const [matches] = useGetPlayedMatches({}, { skip });

  useEffect(() => {
    if (!matches || !isLoaded) return;
    const locations = createMatchLocationMap(matches);
    const players = playersOfSeason(store.getState(), season) ?? [];
    const averages = players.map(({ player_id, gamestats = [], team = '' }) => [
      player_id,
      calculateAdvancedMv(gamestats, team, locations),
    ]);
    store.dispatch(updatePlayersFMV({ [season]: Object.fromEntries(averages) }));
  }, [matches, isLoaded]);
}
