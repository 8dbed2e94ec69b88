import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import { leagueSize } from '@/players/file/auctionFigureNames';
import { useAppSelector } from '@/store/hooks';
import type { Fantaleague } from '@/store/records/auctions';
import { setModAndParticipants } from '@/store/slices/appGeneral';
import { setAsta, setAstaPMAInfo, setAuctionMode, setIsSpectator } from '@/store/slices/asta';
import { setData } from '@/store/slices/persisted';
import { setStrategyType } from '@/store/slices/strategy';
import { store } from '@/store/store';

/** The whole room reads the league from the store, where it follows every change of the record. */
export function useLeagueInStore(record: Fantaleague, isSpectator: boolean) {
  const { fantaleague_id } = record;
  useEffect(() => {
    store.dispatch(setIsSpectator(isSpectator ? fantaleague_id : null));
    if (!isSpectator) store.dispatch(setData({ key: 'asta', data: fantaleague_id }));
  }, [fantaleague_id, isSpectator]);

  useEffect(() => {
    const league = readLeague(record);
    const { asta_type, asta_mode, mod, fantateams } = league;
    store.dispatch(setAsta(league));
    store.dispatch(setAuctionMode({ auctionMode: asta_mode }));
    store.dispatch(setAstaPMAInfo({ participants: fantateams.length, type: asta_type, mod, origin: 'asta' }));
  }, [record]);

  // A page over the room, or another strategy that was opened, has put a strategy's rules in force.
  const isFocused = useIsFocused();
  const strategy_id = useAppSelector(({ strategy }) => strategy.strategy?.strategy_id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening a strategy brings its own rules along
  useEffect(() => {
    if (!isFocused) return;
    const { asta_type, mod, fantateams } = readLeague(record);
    store.dispatch(setStrategyType(asta_type));
    store.dispatch(
      setModAndParticipants({ mod: mod || 'no_mod', participants: leagueSize(fantateams.length) }),
    );
  }, [record, isFocused, strategy_id]);
}
