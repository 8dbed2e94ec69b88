import appConfig from '@/config';
import type { PlayersBySeason } from '@/store/records/players';
import type { RootState } from '@/store/store';

/** Also while the players of other leagues are shown in their place. */
export const serieAPlayers = ({ player }: RootState): PlayersBySeason =>
  player.copyPlayers ?? player.allPlayers;

export const playersOfSeason = (state: RootState, season: string) => serieAPlayers(state)[season];

export const isCurrentSeasonLoaded = (state: RootState) =>
  Boolean(playersOfSeason(state, appConfig.currentSeason)?.length);
