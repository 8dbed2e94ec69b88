/*
 * Keeps a manager's quests: lists them, pays out completed ones and exchanges running ones. All
 * three go through questsOf, which creates the first quests when there are none yet and marks
 * those that have been completed since the last look. A stored quest moves from begun to completed
 * to redeemed, or from begun to replaced, and its timestamps say where it stands. The list also
 * keeps finished and replaced entries, because the weekly limit and the choice of the next quest
 * depend on them.
 */
import type { BRVUserQuest } from '@/api/game/challenges';
import type { Call } from '../../http/call';
import type { Manager, StoredQuest } from '../../state/game';
import type { Account } from '../../state/state';
import { givePack } from '../../world/game/packs';
import { type Quest, quests, questsAtOnce } from '../../world/game/quests';
import { managerOf, refuseWithoutTeam } from './managers';
import { refuse } from './refuse';
import { giveReward, hasWon } from './rewards';

const day = 24 * 3_600_000;
const week = 7 * day;
const replacementsPerWeek = 2;

const questById = (id: unknown) => quests.find((quest) => quest.id === id);

/** Whoever has played for a while has redeemed, completed and replaced some. */
function firstQuests({ created_at }: Manager, now: number): StoredQuest[] {
  // Taken by position, so the order of the quests in the catalogue decides which one gets which
  // state below.
  const [squad, album, medals, builder, trader, winner, replaced] = quests.map(({ id }) => id);
  const begun = { level: 1, begun_at: created_at };
  // A manager younger than a week starts with the first few quests, all at level 1.
  if (now - created_at < week) {
    return quests.slice(0, questsAtOnce).map(({ id }) => ({ quest_id: id, ...begun }));
  }
  const done = { ...begun, completed_at: now - 9 * day, redeemed_at: now - 9 * day };
  // The mix shows each state: done and redeemed, running, on a second level, and given up. The one
  // replaced two days ago already uses one of this week's two replacements, and the one begun now
  // cannot be replaced for a day.
  const all: (Omit<StoredQuest, 'quest_id'> & { quest_id?: string })[] = [
    { quest_id: squad, ...done },
    { quest_id: album, ...begun },
    { quest_id: medals, ...done },
    { quest_id: medals, ...begun, level: 2 },
    { quest_id: builder, ...begun },
    { quest_id: replaced, ...begun, replaced_at: now - 2 * day },
    { quest_id: trader, ...begun, begun_at: now },
    { quest_id: winner, ...begun },
  ];
  return all.map(({ quest_id = '', ...quest }) => ({ ...quest, quest_id }));
}

/** Whether there is such a level, and enough left to do for somebody who has begun the quest with so much. */
function canComplete({ levels, most }: Quest, level: number, begun_with: number): boolean {
  // Levels count from 1 and the array from 0; a level past the last one gives undefined and cannot
  // be completed.
  const required = levels[level - 1]?.stack_required;
  // With most at 10 and 8 at the start, a level that requires 3 is out of reach, since 8 + 3 = 11.
  // Without most there is no limit.
  return required !== undefined && (most === undefined || begun_with + required <= most);
}

function winsOf({ context: { state } }: Call, { user_id }: Manager): number {
  const own = state.game.matches.filter(({ team_home, team_away }) =>
    [team_home, team_away].includes(user_id),
  );
  return own.filter((match) => hasWon(match, user_id)).length;
}

/** With what has been completed up to now. */
function questsOf(call: Call, manager: Manager): { stored: StoredQuest; quest: Quest; progress: number }[] {
  const now = call.context.clock.now();
  // Stored on the manager at the first look, so later calls change these same objects.
  manager.quests ??= firstQuests(manager, now);
  const wins = winsOf(call, manager);
  return manager.quests.flatMap((stored) => {
    const quest = questById(stored.quest_id);
    const required = quest?.levels[stored.level - 1]?.stack_required;
    // An entry whose quest or level is not in the catalogue is left out of the result but stays
    // stored.
    if (!quest || required === undefined) return [];
    const { begun_with = 0 } = stored;
    // Counts what was added since the quest began: 7 now and 4 at the start make 3 of 5. A count
    // that has dropped below the start gives 0, and one above the requirement is cut to it.
    const progress = Math.min(required, Math.max(0, quest.progress(manager, wins) - begun_with));
    // The first look that finds the quest full sets the time, and later looks keep it. A replaced
    // quest no longer completes.
    if (progress === required && !stored.replaced_at) stored.completed_at ??= now;
    // Once completed, a quest shows full progress even if the count behind it falls again.
    return { stored, quest, progress: stored.completed_at ? required : progress };
  });
}

const text = (time?: number) => (time === undefined ? null : new Date(time).toISOString());

export function listQuests(call: Call, account: Account): BRVUserQuest[] {
  const manager = managerOf(call, account);
  if (!manager) return [];
  return questsOf(call, manager).map(({ stored, quest, progress }) => ({
    quest_id: quest.id,
    level: stored.level,
    progress,
    completed_at: text(stored.completed_at),
    redeemed_at: text(stored.redeemed_at),
    replaced_at: text(stored.replaced_at),
    replaceable_at: text(stored.begun_at + day),
    brv_quest: {
      id: quest.id,
      image: `${call.origin}/content/missions/${quest.picture}.webp`,
      title: quest.title,
      description: quest.description,
      levels: quest.levels.map((level, below) => ({
        ...level,
        level: below + 1,
        reward_type: quest.reward_type,
      })),
    },
  }));
}

function askedQuest(call: Call, manager: Manager) {
  const { quest_id, level } = call.fields;
  // The level is needed as well, because one quest can be stored at several levels. The comparison
  // is strict, so a level sent as text matches nothing.
  return questsOf(call, manager).find(
    ({ stored }) => stored.quest_id === quest_id && stored.level === level && !stored.replaced_at,
  );
}

const refuseUnknown = () => refuse('NO_QUEST', 'Questa missione non è più tra le tue');

export function redeemQuest(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const asked = askedQuest(call, manager);
  if (!asked) return refuseUnknown();
  const { stored, quest } = asked;
  if (!stored.completed_at) return refuse('RUNNING', 'Questa missione non è ancora completata');
  if (stored.redeemed_at) return refuse('REDEEMED', 'Hai già riscattato questa ricompensa');

  const now = call.context.clock.now();
  stored.redeemed_at = now;
  for (let piece = 0; piece < (quest.levels[stored.level - 1]?.reward_quantity ?? 0); piece += 1) {
    // Differs for each piece of a reward, and for another level or another start of the same
    // quest.
    const reason = `${quest.id}/${stored.level}/${stored.begun_at}/${piece}`;
    if (quest.reward_type === 'player_pack') givePack(manager, reason);
    else giveReward(manager, `${reason}/${manager.user_id}`);
  }
  // The next level keeps the first starting count, so levels add up from there: begun with 4, a
  // level of 5 is full at 9 and a next one of 10 at 14.
  const { begun_with = 0 } = stored;
  if (canComplete(quest, stored.level + 1, begun_with)) {
    manager.quests?.push({ quest_id: quest.id, level: stored.level + 1, begun_at: now, begun_with });
  }
  return {};
}

/** Gives up a quest for one that the manager has not had, or has given up longest ago. */
export function replaceQuest(call: Call, account: Account) {
  const manager = managerOf(call, account);
  if (!manager) return refuseWithoutTeam();
  const asked = askedQuest(call, manager);
  if (!asked) return refuseUnknown();
  const { stored } = asked;
  const now = call.context.clock.now();
  if (stored.completed_at) return refuse('COMPLETED', 'Questa missione è già completata');
  if (now < stored.begun_at + day) return refuse('TOO_EARLY', 'Questa missione è appena arrivata');

  const all = manager.quests ?? [];
  // The week is a moving window that ends now. Quests that were not replaced count as 0 and fall
  // outside it.
  const replacements = all.filter(({ replaced_at = 0 }) => replaced_at > now - week);
  if (replacements.length >= replacementsPerWeek) {
    return refuse('NO_CHANGES', 'Hai finito i cambi di missione di questa settimana');
  }
  // Running and finished quests are both in here, and so is the one being given up, since it is
  // marked later; none of them can be the replacement.
  const current = all.filter(({ replaced_at }) => !replaced_at).map(({ quest_id }) => quest_id);
  // The last time the quest was given up, or 0 if it never was, which sorts new quests to the
  // front. Equal ones keep the catalogue's order.
  const givenUp = (id: string) =>
    Math.max(0, ...all.filter(({ quest_id }) => quest_id === id).map(({ replaced_at = 0 }) => replaced_at));
  const wins = winsOf(call, manager);
  const [next] = quests
    .filter((quest) => !current.includes(quest.id) && canComplete(quest, 1, quest.progress(manager, wins)))
    .sort((one, other) => givenUp(one.id) - givenUp(other.id));
  if (!next) return refuse('NO_OTHERS', 'Per ora non ci sono altre missioni');
  stored.replaced_at = now;
  // The present count becomes the start, so what was achieved before does not fill the new quest.
  all.push({ quest_id: next.id, level: 1, begun_at: now, begun_with: next.progress(manager, wins) });
  return {};
}
