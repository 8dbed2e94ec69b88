import { addDays } from 'date-fns/addDays';
import { parseISO } from 'date-fns/parseISO';
import type { BRVUserQuest } from '@/api/game/challenges';

export const REPLACEMENTS_PER_WEEK = 2;
const DAYS = 7;

const timeOf = (date?: string | null) => (date ? parseISO(date).getTime() : Number.NaN);

/** A quest without levels has none. */
export const levelOf = ({ level, brv_quest: { levels = [] } }: BRVUserQuest) =>
  levels.find((one) => one.level === level) ?? levels.at(0);

const isRunning = ({ completed_at, redeemed_at }: BRVUserQuest) => !completed_at && !redeemed_at;

/** Until when a replacement counts. */
const replacementEnd = ({ replaced_at }: BRVUserQuest) =>
  replaced_at ? addDays(parseISO(replaced_at), DAYS).getTime() : Number.NaN;

const replacementEnds = (quests: readonly BRVUserQuest[], now: number) =>
  quests.map(replacementEnd).filter((end) => end > now);

export const countReplacements = (quests: readonly BRVUserQuest[], now: number) =>
  replacementEnds(quests, now).length;

/** When another replacement becomes possible; nothing when none of them counts. */
export function nextReplacement(quests: readonly BRVUserQuest[], now: number): number | undefined {
  const ends = replacementEnds(quests, now);
  return ends.length > 0 ? Math.min(...ends) : undefined;
}

/** The times at which the page looks different although the list stays as it is; NaN for none. */
export const changesOf = (quests: readonly BRVUserQuest[]): number[] =>
  quests.flatMap((quest) => [replacementEnd(quest), timeOf(quest.replaceable_at)]);

export const isReplaceable = (quest: BRVUserQuest, quests: readonly BRVUserQuest[], now: number) =>
  countReplacements(quests, now) < REPLACEMENTS_PER_WEEK &&
  timeOf(quest.replaceable_at) <= now &&
  isRunning(quest);

const rewardTypeOrder: Readonly<Record<string, number | undefined>> = { player_pack: 0, skin_pack: 1 };

/** What waits for the manager first, then what he works on, the easiest first, then what is behind him. */
function rankOf(quest: BRVUserQuest): readonly [number, number, number] {
  if (quest.redeemed_at) return [2, 0, 0];
  if (quest.completed_at) return [0, 0, 0];
  const level = levelOf(quest);
  return [1, rewardTypeOrder[level?.reward_type ?? ''] ?? 2, level?.difficulty ?? 0];
}

function byRank(one: BRVUserQuest, other: BRVUserQuest): number {
  const [ranks, others] = [rankOf(one), rankOf(other)];
  const differences = ranks.map((rank, place) => rank - (others[place] ?? 0));
  return differences.find(Boolean) ?? 0;
}

/** One level of each quest: the first that is not redeemed, else the highest. */
export function shownQuests(quests: readonly BRVUserQuest[]): BRVUserQuest[] {
  // Keys that are whole numbers come first, whatever the list's order.
  const groups: Record<string, BRVUserQuest[]> = {};
  for (const quest of quests) {
    if (quest.replaced_at) continue;
    groups[quest.brv_quest.id] = [...(groups[quest.brv_quest.id] ?? []), quest];
  }
  return Object.values(groups)
    .flatMap((group) => {
      const levels = group.sort((one, other) => one.level - other.level);
      return levels.find(({ redeemed_at }) => !redeemed_at) ?? levels.at(-1) ?? [];
    })
    .sort(byRank);
}
