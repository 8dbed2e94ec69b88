import { useEffect, useState } from 'react';
import { secondsToWait } from '@/modules/shared/asta/voices/secondsToWait';
import { useAppSelector } from '@/store/hooks';
import type { AuctionLeague } from '@/store/records/auctions';

/** The seconds until this person may send a clip again, counted down to 0. */
export function useWait(league: Pick<AuctionLeague, 'fantaleague_id' | 'min_audio_wait'>): number {
  const ownSound = useAppSelector(({ auction }) => auction.soundBoardAudioPlayed);
  const offset = useAppSelector(({ persisted }) => persisted.offset ?? 0);
  const [now, setNow] = useState(() => Date.now());

  const left = secondsToWait(ownSound, league, now - offset);
  const isWaiting = left > 0;
  useEffect(() => {
    setNow(Date.now());
    if (!ownSound || !isWaiting) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [ownSound, isWaiting]);
  return left;
}
