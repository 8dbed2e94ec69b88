/*
 * Tests the quest rules at one fixed time, so that no result depends on the clock. A builder makes
 * a running, replaceable quest of level 1, and the cases override the fields they are about.
 */
import type { BRVUserQuest } from '@/api/game/challenges';
import { changesOf, countReplacements, isReplaceable, nextReplacement, shownQuests } from './questRules';

const now = Date.parse('2026-03-10T12:00:00Z');
const HOUR = 3_600_000;
/**
 * Negative hours lie ahead: hoursAgo(-1) is one hour after now.
 */
const hoursAgo = (hours: number) => new Date(now - hours * HOUR).toISOString();

interface Sample extends Partial<BRVUserQuest> {
  reward_type?: string;
  difficulty?: number;
}

/**
 * Reward type and difficulty go into both levels; the other fields are spread last and so override
 * the defaults.
 */
function quest(
  id: string,
  { reward_type = 'player_pack', difficulty = 1, ...record }: Sample = {},
): BRVUserQuest {
  const levels = [1, 2].map((level) => ({
    level,
    reward_type,
    difficulty,
    reward_quantity: 1,
    stack_required: 5,
  }));
  const brv_quest = { id, image: '', title: id, description: '', levels };
  return { quest_id: id, level: 1, progress: 0, brv_quest, replaceable_at: hoursAgo(1), ...record };
}
const done = { completed_at: hoursAgo(9), redeemed_at: hoursAgo(8) };

test('shows one level of each quest: rewards first, then the easiest, then what is behind the manager', () => {
  // '12' and 'easy' rank alike. '12' still comes first although it stands last here, because
  // whole-number keys are enumerated first and the sort keeps the order of equals.
  const list = [
    quest('over', { level: 2, ...done }),
    quest('over', done),
    quest('skins', { reward_type: 'skin_pack' }),
    quest('hard', { difficulty: 3 }),
    quest('easy', { level: 2 }),
    quest('easy', done),
    quest('waiting', { completed_at: hoursAgo(1) }),
    quest('gone', { replaced_at: hoursAgo(1) }),
    quest('12'),
  ];
  expect(shownQuests(list).map(({ quest_id, level }) => `${quest_id}/${level}`)).toEqual([
    'waiting/1',
    '12/1',
    'easy/2',
    'hard/1',
    'skins/1',
    'over/2',
  ]);
});

test('two replacements count for seven days each', () => {
  const running = quest('running');
  const list = [
    running,
    quest('first', { replaced_at: hoursAgo(6 * 24) }),
    quest('second', { replaced_at: hoursAgo(48) }),
    quest('old', { replaced_at: hoursAgo(8 * 24) }),
  ];
  // Six days are gone of the first one's seven, so it ends 24 hours from now.
  const end = now + 24 * HOUR;
  expect(countReplacements(list, now)).toBe(2);
  expect(isReplaceable(running, list, now)).toBe(false);
  expect(nextReplacement(list, now)).toBe(end);
  expect(changesOf(list)).toContain(end);
  // At the very end the first no longer counts, which leaves one of two.
  expect(isReplaceable(running, list, end)).toBe(true);
  expect(nextReplacement([running], now)).toBeUndefined();
});

// No quest here was replaced, so the weekly limit is not what refuses. A null date becomes NaN,
// and NaN <= now is false.
test.each([
  ['completed', { completed_at: hoursAgo(1) }],
  ['redeemed', done],
  ['too young', { replaceable_at: hoursAgo(-1) }],
  ['without a date', { replaceable_at: null }],
])('a quest that is %s cannot be replaced', (_, record) => {
  const one = quest('one', record);
  expect(isReplaceable(one, [one], now)).toBe(false);
});
