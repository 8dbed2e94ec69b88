import appConfig from '@/config';
import { latestFirst } from '@/plain/rows';
import type { Strategy } from '@/store/records/strategies';

/** Those for the coming season, the latest change first. The others are archived. */
export function plannedStrategies(strategies: readonly Strategy[]): Strategy[] {
  const planned = strategies.filter(({ season }) => season === appConfig.nextSeason);
  // Not every record has both dates.
  return latestFirst(latestFirst(planned, 'last_update'));
}
