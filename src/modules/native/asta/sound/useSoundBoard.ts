/*
 * Listens to the open league's sound events and plays those that soundToPlay gives an address for.
 * It returns nothing and works by its effect alone, which subscribes per league and database.
 */
import { useEffect, useEffectEvent } from 'react';
import { useGetSoundBoardAudios } from '@/api/main/auctionHooks';
import { listenSoundBoard } from '@/modules/shared/asta/voices/soundBoard';
import { soundToPlay } from '@/modules/shared/asta/voices/soundToPlay';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SoundBoardEvent } from '@/store/records/auctions';
import { setSoundBoardAudioPlayed } from '@/store/slices/auction';
import { playAudio } from './useAudio';

/** Plays what the others send, on every tab of the open room, and remembers the person's own last clip. */
export function useSoundBoard() {
  const fantaleague_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id);
  const db = useAppSelector(({ asta }) => asta.asta?.db ?? null);
  const uid = useAppSelector(({ auth }) => auth.user?.uid);
  const isMuted = useAppSelector(({ persisted }) => Boolean(persisted.soundBoardMuteAudio));
  const offset = useAppSelector(({ persisted }) => persisted.offset ?? 0);
  const [clips] = useGetSoundBoardAudios();
  const dispatch = useAppDispatch();

  // As an effect event it sees the current clips, mute flag and offset at each call, so changing
  // them needs no new subscription.
  const hear = useEffectEvent((event: SoundBoardEvent, isOld: boolean) => {
    // Done for old events too, so the person's last clip is known again after rejoining, though
    // old ones are not played.
    if (event.user_id === uid) dispatch(setSoundBoardAudioPlayed(event));
    const url = isOld ? null : soundToPlay({ event, clips, uid, isMuted, now: Date.now() - offset });
    if (url) playAudio(url);
  });
  // The listener's return value serves as the effect's cleanup, ending one league's subscription
  // before the next begins.
  useEffect(() => {
    if (fantaleague_id) return listenSoundBoard({ fantaleague_id, db }, hear);
  }, [fantaleague_id, db]);
}
