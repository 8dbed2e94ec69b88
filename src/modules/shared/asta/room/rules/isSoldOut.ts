import type { Scene } from './Scene';

/** Whether as many purchases of the player exist as the league allows, unsold ones included. */
export const isSoldOut = ({ league, purchases }: Pick<Scene, 'league' | 'purchases'>, player_id: string) =>
  purchases.filter((purchase) => purchase.player_id === player_id).length >= league.max_purchases_per_player;
