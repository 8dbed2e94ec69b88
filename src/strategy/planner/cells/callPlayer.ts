import appConfig from '@/config';
import { setActivePlayer } from '@/store/slices/asta';
import { store } from '@/store/store';

/** Chooses the player who is called next in the auction, or nobody. */
export function callPlayer(player_id: string | null) {
  const players = store.getState().player.allPlayers[appConfig.currentSeason];
  const activePlayer = players?.find((player) => player.player_id === player_id) ?? null;
  store.dispatch(setActivePlayer({ activePlayer }));
}
