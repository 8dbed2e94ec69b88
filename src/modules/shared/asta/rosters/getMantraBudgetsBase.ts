import { getClassicBudgetsBase } from '@/players/roles/rosterBases';
import type { TeamSummary } from '@/store/records/auctions';
import type { Strategy } from '@/store/records/strategies';

/** In percent of the credits: what the strategy plans for each line of a mantra roster, nothing spent yet. */
export function getMantraBudgetsBase(strategy?: Pick<Strategy, 'budget'> | null): TeamSummary['budgets'] {
  const { P, D, C, A } = getClassicBudgetsBase(strategy);
  return { P, D, C, T: { value: strategy?.budget?.T, used: 0 }, A };
}
