import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';

/** Players between whom the person cannot decide. */
export interface Ballot {
  /** Whose roster they were chosen from. */
  season_team_id: string;
  /** The part of the roster that is shown in a classic league. */
  role: ClassicRole;
  /** Of players who were looked up and are in no roster of the person's. */
  added: string[];
  /** Their ids. */
  players: string[];
  /** How many of them the creator is to pick. */
  toSelect: number;
}

type Rows = readonly Pick<PlayerTableRow, 'player_id' | 'role'>[];

/** In a mantra league, from the roster. */
const MOST_PLAYERS = 6;

/** A question that only has to be sent: the first two players of the role. */
export function showRole(ballot: Ballot, role: ClassicRole, roster: Rows): Ballot {
  const ofRole = roster.filter((row) => row.role === role);
  return { ...ballot, role, players: ofRole.slice(0, 2).map(({ player_id }) => player_id), toSelect: 1 };
}

export const newBallot = (season_team_id: string, roster: Rows): Ballot =>
  showRole({ season_team_id, role: 'D', added: [], players: [], toSelect: 1 }, 'D', roster);

/** Somebody has to be left out. */
function withPlayers(ballot: Ballot, players: string[]): Ballot {
  return { ...ballot, players, toSelect: Math.max(1, Math.min(ballot.toSelect, players.length - 1)) };
}

export function togglePlayer(ballot: Ballot, player_id: string, isMantra: boolean): Ballot {
  const { players } = ballot;
  if (players.includes(player_id)) {
    return withPlayers(
      ballot,
      players.filter((id) => id !== player_id),
    );
  }
  return isMantra && players.length >= MOST_PLAYERS ? ballot : withPlayers(ballot, [...players, player_id]);
}

export function addPlayer(ballot: Ballot, player_id: string, roster: Rows): Ballot {
  if (ballot.players.includes(player_id)) return ballot;
  const isThere = roster.some((row) => row.player_id === player_id);
  return withPlayers({ ...ballot, added: isThere ? ballot.added : [...ballot.added, player_id] }, [
    ...ballot.players,
    player_id,
  ]);
}

/** Without players who have left the roster since: nobody would see them. */
export const within = (ballot: Ballot, roster: Rows): Ballot =>
  withPlayers(
    ballot,
    ballot.players.filter((id) => roster.some(({ player_id }) => player_id === id)),
  );
