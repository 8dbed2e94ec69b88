import type { RuleSet } from '@/store/records/players';
import type { RoleGroup, Simulation, Strategy } from '@/store/records/strategies';

/** What each role may cost, in percent of the credits. */
export type BudgetSplit = Partial<Record<RoleGroup, number>>;

const classicDefaults: BudgetSplit = { P: 9, D: 11, C: 21, A: 59 };
/** 15 points are left for the person to assign. */
const mantraDefaults: BudgetSplit = { P: 9, D: 11, C: 6, T: 0, A: 59 };

export const mergedBudget = (budget: Strategy['budget'], type: RuleSet | undefined): BudgetSplit => ({
  ...(type === 'classic' ? classicDefaults : mantraDefaults),
  ...budget,
});

export const budgetRoles = (type: RuleSet | undefined): readonly RoleGroup[] =>
  type === 'mantra' ? ['P', 'D', 'C', 'T', 'A'] : ['P', 'D', 'C', 'A'];

/** Shares that were typed may have decimals, which add up to 99.99999. */
const rounded = (percentage: number) => Math.round(percentage * 100) / 100;

export const totalOf = (split: BudgetSplit, roles: readonly RoleGroup[]) =>
  rounded(roles.reduce((total, role) => total + (split[role] ?? 0), 0));

/** A role grows only by what no role has yet. */
export const highestShare = (share: number, total: number) => Math.max(0, rounded(100 - total + share));

/**
 * The split once a role has got another share. A classic strategy keeps the share of the mantra role that it does not
 * show, in case its rules change again, but no more of it than the others leave.
 */
export function withRoleShare(
  split: BudgetSplit,
  role: RoleGroup,
  share: number,
  type: RuleSet | undefined,
): BudgetSplit {
  const changed = { ...split, [role]: share };
  if (type === 'mantra' || !changed.T) return changed;
  return { ...changed, T: Math.min(changed.T, highestShare(0, totalOf(changed, budgetRoles(type)))) };
}

export interface Spending {
  /** In percent of the credits with one decimal; absent where there are no credits to measure it against. */
  spent?: number;
  budget: number;
  isOver: boolean;
  /** Of the bar, 0 to 1. */
  fill: number;
}

/** What the squad's players in these roles cost, against what the strategy plans for them. */
export function spendingOf(
  squad: Simulation,
  roles: readonly RoleGroup[],
  split: BudgetSplit,
  credits: number | undefined,
): Spending {
  const budget = totalOf(split, roles);
  if (!credits) return { budget, isOver: false, fill: 0 };
  const price = roles.flatMap((role) => squad[role]).reduce((sum, slot) => sum + (slot.price ?? 0), 0);
  const spent = Number(((price * 100) / credits).toFixed(1));
  const isOver = spent > budget;
  return { spent, budget, isOver, fill: isOver ? 1 : budget && spent / budget };
}
