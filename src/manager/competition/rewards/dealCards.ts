import type { BRVPack } from '@/api/game/development';

export interface DealtCard {
  /** No two cards share it, even of the same player. */
  id: string;
  pack_id: string;
  /** In the stack, from the bottom. */
  index: number;
  item: { player_id: string };
}

/** A pack's players as a stack of cards, the bottom one first: the pack's first player lies on top. */
export function dealCards({ id, brv_consumable_contents }: BRVPack): DealtCard[] {
  return brv_consumable_contents
    .map(({ content_id, brv_pack_players }, place) => ({
      id: `${id}/${place}`,
      pack_id: id,
      index: brv_consumable_contents.length - 1 - place,
      item: { ...brv_pack_players, player_id: content_id },
    }))
    .reverse();
}
