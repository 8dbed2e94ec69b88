import { Typography, theme } from '@/components/MD';
import { useTicking } from '@/platform/useNow';
import type { LiveMatchRecord } from '@/store/records/matches';
import { liveStatus } from './liveStatus';

const MINUTE = 60_000;

/** Elapsed minutes of play, as referees count them: the first one is 1. */
function minuteOf({ status, fhDate, shDate }: LiveMatchRecord, now: number): number {
  const isSecondHalf = status === liveStatus.secondHalf;
  const start = (isSecondHalf ? shDate : fhDate) ?? now;
  // A phone's clock may be behind the feed's.
  const elapsed = Math.max(0, Math.floor((now - start) / MINUTE));
  return elapsed + (isSecondHalf ? 45 : 0) + 1;
}

/** The running minute of a match in progress. */
export function LiveMatchCounter({ currentMatch }: { currentMatch: LiveMatchRecord }) {
  const { status } = currentMatch;
  const isRunning = status === liveStatus.firstHalf || status === liveStatus.secondHalf;
  const now = useTicking(1000, () => isRunning);

  if (!isRunning && status !== liveStatus.halfTime) return null;
  return (
    <Typography variant="h7" color={theme.palette.error.focus}>
      {isRunning ? `${minuteOf(currentMatch, now)}'` : 'Intervallo'}
    </Typography>
  );
}
