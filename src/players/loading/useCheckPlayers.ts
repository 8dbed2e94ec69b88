import { useEffect, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { checkPlayers } from './checkPlayers';
import { isCurrentSeasonLoaded } from './serieAPlayers';

const minutes = 60_000;
/** Nobody can do much in an app without players. */
const PERIOD_WITHOUT_PLAYERS = 15_000;

/** Spread out, so that the phones do not all come at once for a new file. */
const drawPeriod = () => 5 * minutes + Math.floor(Math.random() * (2 * minutes + 1));

/** Keeps the current season's player file up to date, and old builds of the app out. */
export function useCheckPlayers() {
  const hasPlayers = useAppSelector(isCurrentSeasonLoaded);
  const [usualPeriod] = useState(drawPeriod);
  const period = hasPlayers ? usualPeriod : PERIOD_WITHOUT_PLAYERS;

  useEffect(() => {
    checkPlayers();
  }, []);

  useEffect(() => {
    const timer = setInterval(checkPlayers, period);
    return () => clearInterval(timer);
  }, [period]);
}
