import { useEffect, useEffectEvent, useState } from 'react';
import { useCode } from '@/components/layout/useCode';
import { whenIdle } from '@/platform/idle';

const load = async () => (await import('@/season/SeasonData')).SeasonData;

/** In ms. Without its code the season's pages would wait for ever. */
const RETRY_PAUSE = 30_000;

/** Starts to keep the season's data once the first page is drawn. */
export function IdleSeasonData() {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  return isIdle ? <LoadedSeasonData /> : null;
}

function LoadedSeasonData() {
  const { Code: SeasonData, hasFailed, retry } = useCode(load);
  const tryAgain = useEffectEvent(retry);
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => tryAgain(), RETRY_PAUSE);
    return () => clearTimeout(timer);
  }, [hasFailed]);
  return SeasonData ? <SeasonData /> : null;
}
