import { settings } from '@/settings';
import type { StructureType } from '@/store/records/game';

const nameOf = (item_id: string) => `${item_id.replaceAll('-', '')}.webp`;

/** Nothing for somebody without one. The divisions' badges have an address in place of the id. */
export const badgePicture = (
  badge?: { item_id?: string | null; url?: string },
  size: 'webp' | 'thumb' = 'webp',
) => (badge?.item_id ? `${settings.contentUrl}stemma/${size}/${nameOf(badge.item_id)}` : badge?.url);

export const structurePicture = (
  type: StructureType,
  item_id?: string | null,
  size: 'webp' | 'thumb' = 'webp',
) => (item_id ? `${settings.contentUrl}${type}/${size}/${nameOf(item_id)}` : undefined);

export const stadiumPicture = (item_id?: string | null) => structurePicture('stadium', item_id);

/** Of a creator, by his `expert_id`. */
export const medalPicture = (creator_id?: string | null) =>
  creator_id ? `${settings.contentUrl}medals/webp/${creator_id}.webp` : undefined;

/** Of so many medals at once. */
export const medalsPicture = (count: number) =>
  `${settings.contentUrl}assets/icons/colored/medal${count}.webp`;

/** Of who looks for players and advises the manager: he is drawn like one of them. */
export const scoutPicture = `${settings.contentUrl}cartoon/${settings.scoutPicture}`;
