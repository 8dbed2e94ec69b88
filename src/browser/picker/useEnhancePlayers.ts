import { useEffect } from 'react';
import { useGetPlayedMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { calculateAdvancedMv, createMatchLocationMap } from '@/players/score/venueAverages';
import { useAppSelector } from '@/store/hooks';
import { updatePlayersFMV } from '@/store/slices/player';
import { store } from '@/store/store';

const season = appConfig.currentSeason;

/** Adds the fantasy averages at home, away and after coming on to the current season's players. */
export function useEnhancePlayers(): void {
  const skip = useAppSelector(({ auth }) => !auth.user);
  const lists = useAppSelector(({ player }) => player.lists);
  const [matches] = useGetPlayedMatches({}, { skip });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each list brings the matches played since the last one
  useEffect(() => {
    if (!matches) return;
    const locations = createMatchLocationMap(matches);
    const players = playersOfSeason(store.getState(), season);
    if (!players) return;
    const averages = players.map(({ player_id, gamestats = [], team = '' }) => [
      player_id,
      calculateAdvancedMv(gamestats, team, locations),
    ]);
    store.dispatch(updatePlayersFMV({ [season]: Object.fromEntries(averages) }));
  }, [matches, lists]);
}
