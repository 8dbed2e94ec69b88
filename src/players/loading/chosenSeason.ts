import appConfig from '@/config';
import type { RootState } from '@/store/store';

/** The season whose statistics the person wants to see. */
export const chosenSeason = ({ persisted }: RootState) => persisted.seasonSelected || appConfig.currentSeason;
