import type { AuctionLeague, SoundBoardEvent } from '@/store/records/auctions';

/** How long a person still has to wait after the clip that he sent last. `now` is server time in ms. */
export function secondsToWait(
  ownSound: SoundBoardEvent | null | undefined,
  { fantaleague_id, min_audio_wait }: Pick<AuctionLeague, 'fantaleague_id' | 'min_audio_wait'>,
  now: number,
): number {
  if (ownSound?.fantaleague_id !== fantaleague_id) return 0;
  const left = Math.ceil(min_audio_wait - (now - ownSound.time_audio_sent) / 1000);
  // More than the whole wait would come from a clock that is not measured yet.
  return Math.min(Math.max(0, left), min_audio_wait);
}
