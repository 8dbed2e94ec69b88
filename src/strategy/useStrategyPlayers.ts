import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useGetPlayerOverrides } from '@/api/main/hooks';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { claimEuroleghePlayers, importEuroleghePlayers } from '@/players/loading/playerSets';
import { claimRoles, updatePlayersWithOverride } from '@/players/loading/roleSources';
import { useAppSelector } from '@/store/hooks';
import type { Strategy } from '@/store/records/strategies';

/** Puts the strategy's players into the store, in the roles that it gives them. An auction room has its own. */
export function useStrategyPlayers(strategy: Strategy | null | undefined, isAsta: boolean) {
  const isFocused = useIsFocused();
  const owner_id = strategy?.strategy_id ?? '';
  const [overrides] = useGetPlayerOverrides({ owner_id }, { skip: isAsta || !owner_id });
  const isEuroleghe = !isAsta && strategy?.players_list === 'euroleghe';

  useEffect(() => {
    if (isFocused && !isAsta) claimRoles('strategy');
  }, [isFocused, isAsta]);

  useEffect(() => {
    if (!isAsta) updatePlayersWithOverride('strategy', overrides ?? {});
  }, [overrides, isAsta]);

  // Pages that come over this one, such as a Serie A auction, need their own players.
  useEffect(() => {
    if (isEuroleghe && isFocused) return claimEuroleghePlayers();
  }, [isEuroleghe, isFocused]);

  const isInPlace = useAppSelector(({ player }) => !isEuroleghe || player.activePlayers === 'euroleghe');
  const isMissing = useAppSelector(({ player }) => player.missing[isEuroleghe ? 'euroleghe' : 'serie-a']);
  return {
    overrides,
    /** Whether the store has the strategy's players, and not those of other leagues. */
    isInPlace,
    isMissing,
    loadAgain: isEuroleghe ? importEuroleghePlayers : checkPlayers,
  };
}
