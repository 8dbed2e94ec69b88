import type { GameItem } from '@/store/records/game';

const UNNAMED = 'Nome';
const NOWHERE = 'Città';

/** How a stadium is called and where it stands, as far as it has been given a name and a place. */
export const groundOf = ({ name, city }: GameItem) => ({
  name: name === UNNAMED ? undefined : name,
  city: city === NOWHERE ? undefined : city,
});
