import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Typography } from '@/components/MD';
import { getNewCounter } from '@/modules/shared/asta/turns/getNewCounter';
import { secondsToBid } from '@/modules/shared/asta/turns/secondsToBid';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { RootState } from '@/store/store';
import { useRoom } from '../RoomContext';

/** In ms. */
const TICK = 500;
/** Bids that follow each other faster do not start the count anew. */
const NEW_COUNT = 1000;

/** The one countdown of the room: nothing but its figure changes with its ticks. */
export function CounterNumber() {
  const room = useRoom();
  const store = useAppStore();
  const isCounting = useAppSelector(
    ({ asta }) => asta.auctionState === 'running' || asta.auctionState === 'assign',
  );
  const lastBid = useAppSelector(lastBidTime);
  const [from, setFrom] = useState(0);
  const [left, setLeft] = useState<number>();
  if (Math.abs(lastBid - from) > NEW_COUNT) setFrom(lastBid);

  useEffect(() => {
    if (from) setLeft(secondsLeft(store.getState(), from));
  }, [store, from]);

  useEffect(() => {
    if (!isCounting || !from) return;
    const tick = setInterval(() => {
      const seconds = secondsLeft(store.getState(), from);
      setLeft(seconds);
      if (seconds > 0) return;
      clearInterval(tick);
      if (store.getState().asta.auctionState === 'running') room.handleEndOfTimer();
    }, TICK);
    return () => clearInterval(tick);
  }, [store, room, isCounting, from]);

  return (
    <Typography
      align="center"
      fontSize={left && left > 99 ? 22 : 32}
      weight={900}
      color="light"
      style={styles.figure}
    >
      {left}
    </Typography>
  );
}

function lastBidTime({ asta, auction }: RootState): number {
  const record = asta.auctionState === 'assign' ? auction.assignment : auction.auction;
  return record?.last_bid_time ?? 0;
}

function secondsLeft({ asta, auction, persisted }: RootState, from: number): number {
  if (!asta.asta) return 0;
  const is_first = asta.auctionState !== 'assign' && Boolean(auction.auction?.is_first);
  const seconds = secondsToBid({ is_first }, asta.asta);
  return getNewCounter({ last_bid_time: from }, persisted.offset ?? 0, seconds);
}

const styles = StyleSheet.create({ figure: { width: 40, fontVariant: ['tabular-nums'] } });
