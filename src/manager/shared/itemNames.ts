import type { GameItem } from '@/store/records/game';

/** What the game's catalogue says of a structure that has no name or place of its own. */
const UNNAMED = 'Nome';
const NOWHERE = 'Città';

export const itemName = ({ name, category }: Partial<GameItem>): string =>
  (name === UNNAMED ? category?.name : name) ?? '';

export const itemCity = ({ city }: Partial<GameItem>): string | undefined =>
  city === NOWHERE ? undefined : city;
