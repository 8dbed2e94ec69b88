import type { SoundBoardAudio } from '@/store/records/auctions';
import { ALL_SOUNDS } from './soundFilterOptions';

const byCharacter = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

/** The clips with this tag whose texts hold what was searched, by name. */
export function getSoundBoardData(
  clips: readonly SoundBoardAudio[],
  filter: string,
  search: string,
): SoundBoardAudio[] {
  const wanted = search.trim().toLowerCase();
  return clips
    .filter(({ name, desc }) => [name, desc].some((text) => text.toLowerCase().includes(wanted)))
    .filter(({ tags }) => filter === ALL_SOUNDS || tags.includes(filter))
    .sort((one, other) => byCharacter(one.name, other.name) || byCharacter(one.desc, other.desc));
}
