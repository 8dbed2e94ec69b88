import type { PrizeRoom } from '@/api/game/challenges';
import type { CalendarMatch, GameDay } from '@/store/records/matches';

/** What a final position wins. */
export const prizeAt = ({ prizes }: Pick<PrizeRoom, 'prizes'>, position: number) =>
  prizes.find(
    ({ position_min, position_max }) =>
      position >= position_min && position <= (position_max ?? position_min),
  );

/** The positions that a prize goes to, such as "4°-10°". */
export const positionsOf = ({ position_min, position_max }: PrizeRoom['prizes'][number]) =>
  position_max ? `${position_min}°-${position_max}°` : `${position_min}°`;

/** First and last match day count both. */
export const daysOf = ({ start_day, end_day }: PrizeRoom) => end_day - start_day + 1;

/** Whether its last match day is over; false as long as nobody knows. */
export const hasEnded = ({ end_day }: PrizeRoom, today: GameDay | undefined) =>
  today !== undefined && today.day > end_day;

/** A manager can be in one room of each type, until it has ended. */
export const isFree = (rooms: readonly PrizeRoom[], { type }: PrizeRoom, today: GameDay | undefined) =>
  !rooms.some((room) => room.type === type && room.is_joined && !hasEnded(room, today));

/** When the room's competition starts, with the first whistle of its first match day; nothing until that is known. */
export function startOf({ start_day }: PrizeRoom, today?: GameDay, calendar: readonly CalendarMatch[] = []) {
  if (today?.day === start_day) return today.end_current_transfer_market;
  const kickOffs = calendar
    .filter(({ day }) => day === start_day)
    .map(({ match_date }) => Date.parse(match_date))
    .filter(Number.isFinite);
  return kickOffs.length > 0 ? Math.min(...kickOffs) : undefined;
}

/** Whether that moment has come; false as long as nobody knows. */
export function hasBegun({ start_day }: PrizeRoom, today: GameDay | undefined, now: number): boolean {
  if (!today || today.day !== start_day) return today !== undefined && today.day > start_day;
  return Date.parse(today.end_current_transfer_market ?? '') <= now;
}
