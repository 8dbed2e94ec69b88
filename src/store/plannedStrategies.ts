import appConfig from '@/config';
import { latestFirst } from '@/plain/rows';
import type { Strategy } from '@/store/records/strategies';

/** Those for the coming season, the latest change first. The others are archived. */
export const plannedStrategies = (strategies: readonly Strategy[]) =>
  latestFirst(strategies.filter(({ season }) => season === appConfig.nextSeason));
