import { settings } from '@/settings';

const nameOf = (item_id: string) => `${item_id.replaceAll('-', '')}.webp`;

/** Nothing for somebody without one. */
export const badgePicture = (item_id?: string | null, size: 'webp' | 'thumb' = 'webp') =>
  item_id ? `${settings.contentUrl}stemma/${size}/${nameOf(item_id)}` : undefined;

export const stadiumPicture = (item_id?: string | null) =>
  item_id ? `${settings.contentUrl}stadium/webp/${nameOf(item_id)}` : undefined;

/** Of a creator, by his `expert_id`. */
export const medalPicture = (creator_id?: string | null) =>
  creator_id ? `${settings.contentUrl}medals/webp/${creator_id}.webp` : undefined;
