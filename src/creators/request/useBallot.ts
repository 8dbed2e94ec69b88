import { deepEqual } from 'fast-equals';
import { useState } from 'react';
import type { PlayerTable } from '@/players/table/TableColumn';
import { getMyTeam } from '../rules/getMyTeam';
import { type Ballot, newBallot, within } from './ballot';
import type { AskersTeam } from './useAskersTeam';

export interface BallotState {
  ballot: Ballot;
  /** It differs from the one that is proposed. */
  isChanged: boolean;
  setBallot: (ballot: Ballot) => void;
  /** The roster, with the players that were looked up. */
  myTeamData: PlayerTable;
}

/** Each team starts with a ballot of its own: what was chosen from another one's roster is not asked about it. */
export function useBallot(asker: AskersTeam | undefined, start?: Ballot): BallotState | undefined {
  const [chosen, setBallot] = useState(start);
  if (!asker) return undefined;

  const { season_team_id, season_team_players } = asker.team;
  const kept = chosen?.season_team_id === season_team_id ? chosen : undefined;
  const added = (kept?.added ?? []).map((player_id) => ({ season_team_id, player_id, price: 0 }));
  const myTeamData = getMyTeam(asker.isMantra, asker.players, {
    season_team_players: [...season_team_players, ...added],
  });
  const { rows } = myTeamData;
  const proposed = newBallot(season_team_id, rows);
  const ballot = kept ? within(kept, rows) : proposed;
  return { myTeamData, setBallot, ballot, isChanged: !deepEqual(ballot, proposed) };
}
