import type { LiveMatchRecord } from '@/store/records/matches';

/** How far a live match is, as its record tells it. */
export const liveStatus = {
  notStarted: 0,
  firstHalf: 1,
  halfTime: 2,
  secondHalf: 3,
  finished: 4,
  suspended: 5,
  postponed: 6,
} as const;

export const isInProgress = ({ status }: Pick<LiveMatchRecord, 'status'>) =>
  status >= liveStatus.firstHalf && status <= liveStatus.secondHalf;
