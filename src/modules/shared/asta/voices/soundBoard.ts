import { get, increment, onValue, serverTimestamp, set, update } from '@/api/realtime';
import type { AuctionLeague, SoundBoardEvent } from '@/store/records/auctions';
import { fieldsOf, numberOf, textOf } from '../records/fields';

type League = Pick<AuctionLeague, 'fantaleague_id' | 'db'>;

const pathOf = ({ fantaleague_id }: Pick<League, 'fantaleague_id'>) => `soundboard/${fantaleague_id}`;

/** Null for what is no clip that somebody sent. */
export function readSoundEvent(value: unknown): SoundBoardEvent | null {
  const fields = fieldsOf(value);
  const fantaleague_id = textOf(fields.fantaleague_id);
  const user_id = textOf(fields.user_id);
  const audio_id = textOf(fields.audio_id);
  if (!fantaleague_id || !user_id || !audio_id) return null;
  return {
    fantaleague_id,
    user_id,
    audio_id,
    audio: textOf(fields.audio),
    title: textOf(fields.title) ?? '',
    desc: textOf(fields.desc) ?? '',
    image: textOf(fields.image),
    time_audio_sent: numberOf(fields.time_audio_sent) ?? 0,
  };
}

/**
 * Calls back with the league's latest clip, at once and whenever somebody sends one. `isOld` marks the one that was
 * there before. The result ends it.
 */
export function listenSoundBoard(
  league: League,
  callback: (event: SoundBoardEvent, isOld: boolean) => void,
): () => void {
  let isOld = true;
  return onValue(
    pathOf(league),
    (snapshot) => {
      const event = readSoundEvent(snapshot.val());
      if (event) callback(event, isOld);
      isOld = false;
    },
    league.db,
  );
}

/** Lets every phone in the league's room play the clip. */
export function updateSoundBoard(event: Omit<SoundBoardEvent, 'time_audio_sent'>, db: League['db']) {
  set(pathOf(event), { ...event, time_audio_sent: serverTimestamp() }, db)?.catch(console.error);
}

/** Counts the clip as sent once more, over all leagues. */
export function updateAudioCount(audio_id: string) {
  update(`/audio/${audio_id}`, { playCount: increment(1) }, 'audio')?.catch(console.error);
}

/** How often each clip was sent, by its id; null when nobody can tell. */
export async function getPopularAudios(): Promise<Record<string, number> | null> {
  try {
    // Clips whose ids are whole numbers come as a list.
    const counts: object = (await get('/audio', 'audio')).val() ?? {};
    return Object.fromEntries(
      Object.entries(counts).map(([audio_id, clip]) => [audio_id, numberOf(fieldsOf(clip).playCount) ?? 0]),
    );
  } catch (error) {
    console.log('Error', error);
    return null;
  }
}
