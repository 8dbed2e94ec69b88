import type { MatchTimeline } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { isInProgress, liveStatus } from './liveStatus';

/** The day's matches by what there is to see of them; each group keeps their order. */
export function groupMatches(
  matches: readonly NextMatch[],
  timelines: Readonly<Record<string, MatchTimeline>> = {},
) {
  const groups = { live: [] as NextMatch[], finished: [] as NextMatch[], toPlay: [] as NextMatch[] };
  for (const match of matches) {
    const timeline = timelines[`${match.home_team}_${match.away_team}`];
    if (timeline && isInProgress(timeline)) groups.live.push(match);
    else if (timeline?.status === liveStatus.finished) groups.finished.push(match);
    else groups.toPlay.push(match);
  }
  return groups;
}
