/*
 * Checks the prices of levels, the kinds of builders and the answers to a tap on a structure.
 * Small helpers build just enough of a level or an item for the rules to read. The named levels,
 * items and means are then combined in a table that ends with the expected answer, and a creator's
 * second step, with wantsLevel set, has a test of its own.
 */
import type { StructureLevel } from '@/api/game/structures';
import { settings } from '@/settings';
import { answerTo, builderOf, type PricedLevel, pricedLevels } from './structureRules';

/**
 * The overrides are spread last, so they replace the defaults.
 */
const levelOf = (level: number, more: Partial<PricedLevel> = {}): PricedLevel => ({
  type: 'stadium',
  level,
  name: `Livello ${level}`,
  price: 10 * level,
  items: [],
  ...more,
});
const purchased = { users: [{ user_category: { purchased: true } }] };
const itemOf = (unlocked: boolean) => ({ item_id: 'a', itemUsers: [{ unlocked }] });

test('a level costs what it takes to own everything below it, too', () => {
  // Out of order, as the levels must be sorted before the prices are added up. Level 1 is bought,
  // so it gets no sum and adds nothing: level 2 comes to 0 + 20 = 20 and level 3 to 20 + 30 = 50.
  const levels: StructureLevel[] = [levelOf(3), levelOf(1, purchased), levelOf(0), levelOf(2)];
  expect(pricedLevels(levels).map(({ level, cumulatedPrice }) => [level, cumulatedPrice])).toEqual([
    [0, 0],
    [1, undefined],
    [2, 20],
    [3, 50],
  ]);
});

test('creators are told from managers, and those who build from the others', () => {
  // The settings must name at least one free creator, or this is undefined and counts as a
  // manager.
  const [free] = settings.freeCreatorIds;
  expect([null, undefined, '', 'somebody', free].map(builderOf)).toEqual([
    'manager',
    'manager',
    'manager',
    'creator',
    'freeCreator',
  ]);
});

const missing = levelOf(3, { condition_value: 3, cumulatedPrice: 50 });
/**
 * Takes 3 medals as well, yet a beginner with 2 may select from it: what is bought stays open.
 */
const owned = levelOf(3, { condition_value: 3, ...purchased });
const found = itemOf(true);
const unfound = itemOf(false);
/**
 * Measured against the missing level, which takes 3 medals and 50 credits: this one meets both,
 * the next is 10 credits short and the last lacks a medal.
 */
const rich = { medals: 3, credits: 60 };
const poor = { medals: 3, credits: 40 };
const beginner = { medals: 2, credits: 60 };

// The rows also fix the order of the checks: for an unfound item of a missing level, a manager
// with too few medals hears of the medals, and one with enough hears that it is not found. Exactly
// 50 credits pay a price of 50.
test.each([
  ['manager', missing, unfound, beginner, 'fewMedals'],
  ['manager', missing, found, beginner, 'fewMedals'],
  ['manager', missing, found, rich, 'buy'],
  ['manager', missing, found, { medals: 3, credits: 50 }, 'buy'],
  ['manager', missing, found, poor, 'fewCredits'],
  ['manager', missing, unfound, rich, 'notFound'],
  ['manager', missing, undefined, rich, 'buy'],
  ['manager', missing, undefined, beginner, 'fewMedals'],
  ['manager', owned, found, beginner, 'select'],
  ['manager', owned, unfound, rich, 'notFound'],
  ['manager', levelOf(0), found, { medals: 0, credits: 0 }, 'select'],
  ['freeCreator', missing, found, poor, 'select'],
  ['freeCreator', missing, unfound, beginner, 'notFound'],
  ['creator', missing, unfound, beginner, 'select'],
  ['creator', missing, undefined, rich, 'buy'],
] as const)('%s, %j, %j, %j: %s', (builder, level, item, means, answer) => {
  expect(answerTo({ builder, level, item, ...means })).toBe(answer);
});

test('a creator who has chosen an item of a level that he lacks buys the level', () => {
  // Without wantsLevel, the same creator, level and item give 'select' in the table above.
  const question = { builder: 'creator', level: missing, item: unfound, wantsLevel: true } as const;
  expect([rich, poor, beginner].map((means) => answerTo({ ...question, ...means }))).toEqual([
    'buy',
    'fewCredits',
    'fewMedals',
  ]);
});
