import appConfig from '@/config';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';

/** Undefined until they are loaded, which the app keeps trying. */
export const useCurrentPlayers = () =>
  useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
