import type { BRVMedal } from '@/api/game/structures';
import type { Expert } from '@/store/records/creators';

/** The best creators come first. */
const sections = [
  { level: 4, title: 'legends_creators_title' },
  { level: 3, title: 'super_creators_title' },
  { level: 2, title: 'special_creators_title' },
  { level: 1, title: 'fanta_creators_title' },
] as const;

interface MedalHeader {
  type: 'header';
  title: (typeof sections)[number]['title'];
}

export type CreatorMedal = Expert & { unlocked: boolean };

/** All medals that there are to win, under the levels of their creators. A creator always holds his own. */
export function medalList(
  creators: readonly Expert[],
  medals: readonly BRVMedal[],
  ownCreatorId?: string | null,
): (MedalHeader | CreatorMedal)[] {
  const held = new Set(medals.flatMap(({ medal_id, achieved }) => (achieved ? medal_id : [])));
  if (ownCreatorId) held.add(ownCreatorId);
  return sections.flatMap(({ level, title }) => [
    { type: 'header', title } as const,
    ...creators
      .filter((creator) => creator.level === level)
      .map((creator) => ({ ...creator, unlocked: held.has(creator.expert_id) })),
  ]);
}

export const isHeader = (entry: MedalHeader | CreatorMedal): entry is MedalHeader => 'title' in entry;
