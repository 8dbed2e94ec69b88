import type { PrizeRoom } from '@/api/game/challenges';

export const SPECIAL = '#F1A420';

export const roomColor = ({ type }: Pick<PrizeRoom, 'type'>) => (type === 'creator' ? SPECIAL : 'white');
