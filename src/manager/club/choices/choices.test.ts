/*
 * Checks the arithmetic of choiceCredits and the states of dayState on small made-up records. Both
 * tests build them with choice(), in which costs, prices and the confirmed option can be set apart
 * from each other.
 */
import type { BRVChoice } from '@/api/game/challenges';
import { choiceCredits } from './choiceCredits';
import { dayState } from './choiceDays';

const option = (price?: number) => ({ title: '', description: '', type: '', price });

/**
 * Without an index the record is unconfirmed. With one, the confirmed option carries no price,
 * which does not matter here, as choiceCredits only looks at whether there is one.
 */
function choice(credits_cost: number | undefined, prices: (number | undefined)[], index?: number): BRVChoice {
  const choices = prices.map(option);
  return {
    choice_id: 'choice',
    day: 3,
    choice_data: { type: 'choice', title: '', description: '', img: '', credits_cost, choices },
    choice_selected: index === undefined ? null : { ...option(), index },
  };
}

// The manager has 20 credits in each row. The dear option takes 10 + 15 = 25 and leaves -5, so the
// result is not stopped at zero. A price of 0 counts as free, just like a missing one.
test.each([
  ['nothing chosen', choice(10, [15, undefined]), undefined, { credits: 10, difference: -10 }],
  ['the dear option', choice(10, [15, undefined]), 0, { credits: -5, difference: -25 }],
  ['the free option', choice(10, [15, undefined]), 1, { credits: 10, difference: -10 }],
  ['a cost of its own only', choice(10, [undefined]), undefined, { credits: 10, difference: -10 }],
  ['confirmed, so paid already', choice(10, [15], 0), 0, { credits: 20, difference: 0 }],
  ['free', choice(undefined, [undefined, 0]), 0, undefined],
])('credits of a choice: %s', (_, record, selected, expected) => {
  expect(choiceCredits(record, selected, 20)).toEqual(expected);
});

// Day 1 on day 39 shows that a day stays open even after the last one with a choice has passed.
test('a day is locked, open or done, once the game’s day is known', () => {
  const confirmed = choice(0, [0], 0);
  expect([dayState(5, 4), dayState(4, 4), dayState(3, 4, confirmed), dayState(1, 39)]).toEqual([
    'locked',
    'open',
    'done',
    'open',
  ]);
  // Even a confirmed choice gives no state while the current day is unknown.
  expect(dayState(3, undefined, confirmed)).toBeUndefined();
});
