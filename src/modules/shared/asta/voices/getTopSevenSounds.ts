import type { SoundBoardAudio } from '@/store/records/auctions';

/** The clips that were sent most often. One that has left the catalogue keeps its place without a clip. */
export function getTopSevenSounds(
  counts: Readonly<Record<string, number>>,
  clips: readonly SoundBoardAudio[],
): { id: string; clip: SoundBoardAudio | undefined }[] {
  return Object.entries(counts)
    .sort(([, one], [, other]) => other - one)
    .slice(0, 7)
    .map(([id]) => ({ id, clip: clips.find(({ audio_id }) => audio_id === id) }));
}
