import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGetPlayersByYear } from '@/api/main/hooks';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { pastPlayersQuery } from '@/players/loading/pastPlayersQuery';
import { claimEuroleghePlayers, importEuroleghePlayers } from '@/players/loading/playerSets';
import { claimRoles, updatePlayersWithOverride } from '@/players/loading/roleSources';
import { useAppSelector } from '@/store/hooks';
import { setSection } from '@/store/slices/player';
import { store } from '@/store/store';
import { useOverrides } from './useOverrides';

/** Puts the league's players into the store, in the roles that it gives them. */
export function useRoomPlayers() {
  // Read from the store by whoever sums up the purchases.
  useGetPlayersByYear(pastPlayersQuery);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    claimRoles('auction');
    store.dispatch(setSection('asta'));
  }, [isFocused]);

  const overrides = useOverrides();
  useEffect(() => {
    updatePlayersWithOverride('auction', overrides ?? {});
  }, [overrides]);

  const isEuroleghe = useAppSelector(({ asta }) => asta.asta?.players_list === 'euroleghe');
  useEffect(() => {
    if (isEuroleghe) return claimEuroleghePlayers();
  }, [isEuroleghe]);

  return {
    /** Whether the store has the league's players: until those of other leagues come, it has Serie A's. */
    isInPlace: useAppSelector(({ player }) => !isEuroleghe || player.activePlayers === 'euroleghe'),
    isMissing: useAppSelector(({ player }) => player.missing[isEuroleghe ? 'euroleghe' : 'serie-a']),
    loadAgain: isEuroleghe ? importEuroleghePlayers : checkPlayers,
  };
}
