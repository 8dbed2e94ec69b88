import type { RosterSlot, TeamSummary } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import type { RoleGroup, Strategy } from '@/store/records/strategies';

const freeSlots = (count: number): RosterSlot[] => Array.from({ length: count }, () => ({}));

/** The size of a roster with a fixed number of players per role. */
export function countMaxPlayer(counts: Readonly<Record<string, number>>): number {
  return Object.values(counts).reduce((sum, count) => sum + count, 0);
}

export function getClassicPosBase(slots = 1): Record<ClassicRole, RosterSlot[]> {
  return { P: freeSlots(slots), D: freeSlots(slots), C: freeSlots(slots), A: freeSlots(slots) };
}

export function getMantraPosBase(slots = 0): Record<RoleGroup, RosterSlot[]> {
  const { P, D, C, A } = getClassicPosBase(slots);
  return { P, D, C, T: freeSlots(slots), A };
}

/** In percent of the credits: what the strategy plans for each role, and nothing spent yet. */
export function getClassicBudgetsBase(strategy?: Pick<Strategy, 'budget'> | null): TeamSummary['budgets'] {
  const budget = (role: ClassicRole) => ({ value: strategy?.budget?.[role], used: 0 });
  return { P: budget('P'), D: budget('D'), C: budget('C'), A: budget('A') };
}

/** The percentage of a team's credits that the players in these slots have cost. */
export function calculateBudgetUsed(slots: readonly RosterSlot[], credits: number): number {
  const spent = slots.reduce((sum, { price }) => sum + (price ?? 0), 0);
  return credits > 0 ? (100 * spent) / credits : 0;
}
