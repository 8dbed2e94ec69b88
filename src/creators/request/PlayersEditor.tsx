import { AdviceBallotRequest } from './AdviceBallotRequest';
import { AdviceLineupRequest } from './AdviceLineupRequest';
import type { AdviceType, Exchange } from './adviceData';
import { ExchangeViewRequest } from './ExchangeViewRequest';
import type { AskersTeam } from './useAskersTeam';
import type { BallotState } from './useBallot';

interface PlayersEditorProps {
  adviceType: AdviceType;
  asker: AskersTeam;
  ballot: BallotState;
  exchange: Exchange;
  setExchange: (exchange: Exchange) => void;
}

export function PlayersEditor({ adviceType, asker, ballot, exchange, setExchange }: PlayersEditorProps) {
  const { team, players, isMantra } = asker;
  switch (adviceType) {
    case 'ballottaggio':
      return <AdviceBallotRequest {...ballot} players={players} isMantra={isMantra} />;
    case 'scambio':
      return <ExchangeViewRequest {...{ exchange, setExchange, players, isMantra }} />;
    case 'formazione':
      return <AdviceLineupRequest myPlayers={team.season_team_players} />;
  }
}
