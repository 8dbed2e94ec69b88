import { translation } from '@/i18n';
import { store } from '@/store/store';

/** For the refusal of an edit: by the time it comes the person may be looking at another player. */
export function playerRefusalText({ player_id }: { player_id: string }): string | undefined {
  const { allPlayers } = store.getState().player;
  const player = Object.values(allPlayers)
    .flat()
    .find((known) => known.player_id === player_id);
  return player && translation.t('player_change_refused_text', { name: player.name });
}
