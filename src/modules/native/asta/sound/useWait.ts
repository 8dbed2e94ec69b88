import { secondsToWait } from '@/modules/shared/asta/voices/secondsToWait';
import { useTicking } from '@/platform/useNow';
import { useAppSelector } from '@/store/hooks';
import type { AuctionLeague } from '@/store/records/auctions';

/** The seconds until this person may send a clip again, counted down to 0. */
export function useWait(league: Pick<AuctionLeague, 'fantaleague_id' | 'min_audio_wait'>): number {
  const ownSound = useAppSelector(({ auction }) => auction.soundBoardAudioPlayed);
  const leftAt = (now: number) => secondsToWait(ownSound, league, now);
  return leftAt(useTicking(1000, (now) => leftAt(now) > 0));
}
