import type { AdviceData, AdviceRequest } from '@/store/records/creators';
import type { SeasonTeam } from '@/store/records/seasons';
import type { Ballot } from './ballot';

export type AdviceType = AdviceRequest['advice_type'];

/** Ids of the players that the person would give, and of those that he would get. */
export type Exchange = [gives: string[], gets: string[]];

interface Choices {
  ballot: Pick<Ballot, 'players' | 'toSelect'>;
  exchange: Exchange;
  team: Pick<SeasonTeam, 'season_team_players'>;
}

const LEAST_FOR_BALLOT = 2;
export const LEAST_FOR_LINEUP = 16;

/** The players that a question of this kind is about; undefined while they are too few to ask anything. */
export function playersAskedAbout(
  adviceType: AdviceType,
  { ballot, exchange, team }: Choices,
): Pick<AdviceData, 'players' | 'toSelect'> | undefined {
  switch (adviceType) {
    case 'ballottaggio': {
      const { players, toSelect } = ballot;
      return players.length >= LEAST_FOR_BALLOT ? { players, toSelect } : undefined;
    }
    case 'scambio':
      return exchange.every((side) => side.length > 0) ? { players: exchange } : undefined;
    case 'formazione': {
      const players = team.season_team_players.map(({ player_id }) => player_id);
      return players.length >= LEAST_FOR_LINEUP ? { players } : undefined;
    }
  }
}
