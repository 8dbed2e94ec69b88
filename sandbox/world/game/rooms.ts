/*
 * Lays out the season's prize rooms in advance and picks those to show on a given day. The rooms
 * follow from the last match day alone, and their ids from type and first day, so they come out
 * the same on each start. Only a type is imported from the pictures, which themselves need this
 * list.
 */
import type { PrizeRoom } from '@/api/game/challenges';
import { seededId } from '../random';
import { lastDay } from '../season';
import type { Prize } from './roomPictures';

type Type = PrizeRoom['type'];
type Room = Omit<PrizeRoom, 'image_url' | 'image_prize_url' | 'user_count' | 'is_joined' | 'prizes'> & {
  prizes: (Omit<PrizeRoom['prizes'][number], 'image_url'> & { picture: Prize })[];
};

/** A room of each type opens on every third match day. */
const rhythm = 3;
const daysAhead = 6;
/**
 * On day 20 the list goes from rooms that ended on day 17 to those that begin on day 26.
 */
const daysAfter = 3;

const names: Record<Type, string[]> = {
  general: ['Coppa Cortile', 'Trofeo Oratorio', 'Coppa Pontile', 'Trofeo Terrazza'],
  creator: ['Notte dei Capi', 'Sfida alla Palestra', 'Gran Galà del Fanta', 'Torneo dei Maestri'],
};
const lengths: Record<Type, number> = { general: 3, creator: 6 };
const prizes: Record<Type, Room['prizes']> = {
  general: [
    { position_min: 1, name: 'Maglia della tua squadra', picture: 'shirt' },
    { position_min: 2, position_max: 3, name: 'Pallone firmato', picture: 'ball' },
    { position_min: 4, position_max: 10, name: 'Sciarpa Brivolo', picture: 'scarf' },
  ],
  creator: [
    { position_min: 1, name: 'Cena con il capo palestra', picture: 'dinner' },
    { position_min: 2, position_max: 5, name: 'Maglia autografata', picture: 'signedShirt' },
  ],
};

const firstDays = Array.from({ length: Math.floor(lastDay / rhythm) }, (_, place) => rhythm * (place + 1));

/**
 * General rooms follow one another, 6 to 8 and then 9 to 11, while creator rooms overlap, 6 to 11
 * and 9 to 14. The last day of the season cuts the final ones short.
 */
export const rooms: readonly Room[] = (['general', 'creator'] as const).flatMap((type) =>
  firstDays.map((start_day, place) => ({
    id: seededId(`room/${type}/${start_day}`),
    type,
    name: names[type][place % names[type].length] ?? '',
    start_day,
    end_day: Math.min(lastDay, start_day + lengths[type] - 1),
    prizes: prizes[type],
  })),
);

/** Those that run and those that soon begin. */
export const openRooms = (today: number) =>
  rooms.filter(({ start_day, end_day }) => end_day >= today && start_day <= today + daysAhead);

/** The list also has those that have ended lately, so that everybody finds out who has won. */
export const listedRooms = (today: number) =>
  rooms.filter(({ start_day, end_day }) => end_day >= today - daysAfter && start_day <= today + daysAhead);
