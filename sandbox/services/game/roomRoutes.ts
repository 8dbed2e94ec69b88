/*
 * Lists the prize rooms, lets managers join them and ranks their members. The state stores just
 * the ids of those who joined; up to 14 managers with a name are added whenever members are
 * counted or ranked. Rankings are not stored either: they are summed from the matches of the
 * room's days up to yesterday.
 */
import type { PrizeRoom } from '@/api/game/challenges';
import type { RankingRow } from '@/api/game/rankings';
import type { Context } from '../../context';
import type { Call } from '../../http/call';
import { type Account, lookUp } from '../../state/state';
import { dayNow, deadline } from '../../world/game/gameDay';
import { listedRooms, openRooms, rooms } from '../../world/game/rooms';
import { seededRandom } from '../../world/random';
import type { EndpointRoutes } from './endpointRoutes';
import { managerOf, refuseWithoutTeam } from './managers';
import { rankingRow } from './rankingRow';
import { refuse } from './refuse';

type Room = (typeof rooms)[number];

const rivalsInRoom = 14;

const joined = ({ state }: Context, { id }: Room) => lookUp(state.game.roomMembers, id) ?? [];

/** Whoever has joined, and some for whom the game plays. */
function membersOf(context: Context, room: Room): string[] {
  // A manager without a name is not used to fill a room.
  const rivals = Object.values(context.state.game.managers).filter(({ name }) => name !== undefined);
  const others = rivals.slice(0, rivalsInRoom).map(({ user_id }) => user_id);
  return [...joined(context, room), ...others];
}

function listRooms({ context, origin }: Call, { id }: Account): PrizeRoom[] {
  // The room's own fields come first, so the picture addresses and counts set after them win.
  return listedRooms(dayNow(context)).map((room) => ({
    ...room,
    image_url: `${origin}/content/rooms/webp/${room.id}.webp`,
    image_prize_url: `${origin}/content/prizes/webp/${room.id}.webp`,
    user_count: membersOf(context, room).length,
    is_joined: joined(context, room).includes(id),
    prizes: room.prizes.map(({ picture, ...prize }) => ({
      ...prize,
      image_url: `${origin}/content/prizes/webp/${picture}.webp`,
    })),
  }));
}

function joinRoom(call: Call, account: Account) {
  const { context } = call;
  const { game } = context.state;
  const today = dayNow(context);
  const roomId = call.requiredText('roomId');
  // Just the rooms open today can be joined, while a ranking is looked up among all rooms.
  const room = openRooms(today).find(({ id }) => id === roomId);
  if (!managerOf(call, account)) return refuseWithoutTeam();
  if (!room) return refuse('NO_ROOM', 'Questa room non esiste più');
  // Joining ends at the deadline of the room's first day, that moment included.
  if (context.clock.now() >= deadline(context, room.start_day)) {
    return refuse('BEGUN', 'La competizione è già iniziata');
  }
  // Covers the same room too, so joining twice does not enter an id twice.
  const isTaken = openRooms(today).some(
    (other) => other.type === room.type && joined(context, other).includes(account.id),
  );
  if (isTaken) return refuse('JOINED', 'Sei già iscritto ad una room di questo tipo');
  game.roomMembers[room.id] = [...joined(context, room), account.id];
  return {};
}

/** What the matches of one day have brought. Those who play out of sight gain something too. */
function dayPoints({ state }: Context, user_id: string, day: number): number {
  // Matches without a result are skipped, so a day not yet settled looks like one without a match.
  const played = state.game.matches.filter(
    (match) =>
      match.day === day && match.result_home !== null && [match.team_home, match.team_away].includes(user_id),
  );
  // Seeded by day and user, so the figure stays the same at each request; a draw of 0.5 gives 15.
  if (played.length === 0) return Math.floor(30 * seededRandom(`room/${day}/${user_id}`)());
  return played.reduce((sum, match) => {
    const points = match.team_home === user_id ? match.ranking_points_home : match.ranking_points_away;
    // A lost match takes nothing away here: -5 counts as 0, match by match.
    return sum + Math.max(0, points ?? 0);
  }, 0);
}

function roomRanking(call: Call): RankingRow[] {
  const { context } = call;
  const room = rooms.find(({ id }) => id === call.fields.room_id);
  if (!room) return [];
  const yesterday = dayNow(context) - 1;
  // A room that has ended stops at its last day; one still running stops at yesterday.
  const lastPlayed = Math.min(yesterday, room.end_day);
  // With a start on day 5, an end on day 8 and today day 7, there are two places, for days 5 and
  // 6. Before the start the length would be negative, so it is held at 0.
  const days = Array.from({ length: Math.max(0, lastPlayed - room.start_day + 1) }, (_, place) => place);
  return membersOf(context, room)
    .map((user_id) => {
      const gains = days.map((place) => dayPoints(context, user_id, room.start_day + place));
      const total = gains.reduce((sum, gain) => sum + gain, 0);
      // The last day's gain is shown just while that day was yesterday; once a room has been over
      // for longer it is 0.
      return rankingRow(context, user_id, total, lastPlayed === yesterday ? (gains.at(-1) ?? 0) : 0);
    })
    .sort((one, other) => other[1] - one[1]);
}

export const roomRoutes = {
  getPrizeRooms: listRooms,
  joinRoom,
  getRoomRanking: roomRanking,
} satisfies EndpointRoutes;
