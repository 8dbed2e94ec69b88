/*
 * Plays a clip at once on this device, then sends it to the league, raises its count and tracks
 * it. It reads the store directly, so it can be called outside a component.
 */
import { mixpanel_events, trackEvent } from '@/analytics';
import { ifConnectWrite } from '@/modules/shared/asta/line/ifConnectWrite';
import { updateAudioCount, updateSoundBoard } from '@/modules/shared/asta/voices/soundBoard';
import type { AuctionLeague, SoundBoardAudio } from '@/store/records/auctions';
import { store } from '@/store/store';
import { playAudio } from './useAudio';

/** Lets the others hear the clip, and this person too, without waiting for the database. */
export function sendClip(
  clip: SoundBoardAudio,
  { fantaleague_id, db }: Pick<AuctionLeague, 'fantaleague_id' | 'db'>,
) {
  const { auth, persisted } = store.getState();
  const { audio_id, audio_url, name, desc, image_url } = clip;
  // Comes before the check for a user: without one the clip is still heard here, but nothing is
  // sent or counted.
  if (!persisted.soundBoardMuteAudio) playAudio(audio_url);

  const user_id = auth.user?.uid;
  if (!user_id) return;
  const event = {
    fantaleague_id,
    user_id,
    audio_id,
    audio: audio_url,
    title: name,
    desc,
    image: image_url ?? null,
  };
  // Not awaited, so counting and tracking go ahead whatever becomes of this write.
  ifConnectWrite(() => updateSoundBoard(event, db), 'sound', { auth });
  updateAudioCount(audio_id);
  trackEvent(mixpanel_events.soundboard_audio_clicked, { title: name, audio_id, desc });
}
