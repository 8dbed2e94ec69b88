import appConfig from '@/config';

/** Asks for those too who have left the league since the current season began. */
export const pastPlayersQuery = { last_active_year: Number(`20${appConfig.currentSeason.slice(2, 4)}`) };
