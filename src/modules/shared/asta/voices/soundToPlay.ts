import type { SoundBoardAudio, SoundBoardEvent } from '@/store/records/auctions';

/** In ms: what a phone hears of later, as after a gap in its connection, belongs to the past. */
const LATEST_ARRIVAL = 10_000;

interface Arrival {
  event: SoundBoardEvent;
  /** Absent until the catalogue is here. */
  clips: readonly SoundBoardAudio[] | undefined;
  uid: string | undefined;
  isMuted: boolean;
  /** Server time in ms. */
  now: number;
}

/**
 * The address to play for somebody's clip, or null for silence. It is the catalogue's own, because any member can write
 * any address into an event; the event's serves only while there is no catalogue.
 */
export function soundToPlay({ event, clips, uid, isMuted, now }: Arrival): string | null {
  if (isMuted || event.user_id === uid || now - event.time_audio_sent > LATEST_ARRIVAL) return null;
  if (!clips) return event.audio;
  return clips.find(({ audio_id }) => audio_id === event.audio_id)?.audio_url ?? null;
}
