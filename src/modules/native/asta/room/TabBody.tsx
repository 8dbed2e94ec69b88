import { ComingNotice } from '@/components/layout/DevelopmentView';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { useCode } from '@/components/layout/useCode';
import { CircularProgress, View } from '@/components/MD';
import { selectMyTeam, selectTeamsById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { RuleSet } from '@/store/records/players';
import { ChatComponent } from '../chat/ChatComponent';
import type { useRoomChat } from '../chat/useRoomChat';
import { StoricoPurchases } from '../history/StoricoPurchases';
import { TeamsLineup } from '../lineups/TeamsLineup';
import { SoundBoard } from '../sound/SoundBoard';
import type { RoomTabId } from './roomTabs';
import { useOverrides } from './useOverrides';

interface TabBodyProps {
  tab: RoomTabId;
  messages: ReturnType<typeof useRoomChat>;
  isVisible: boolean;
}

export function TabBody({ tab, messages, isVisible }: TabBodyProps) {
  const league = useAppSelector(({ asta }) => asta.asta);
  if (!league) return null;
  switch (tab) {
    case 'strategy':
      return <StrategyTab />;
    case 'historic':
      return <StoricoPurchases />;
    case 'simulate':
      return <SquadTab type={league.asta_type} />;
    case 'top':
      return <TeamsLineup />;
    case 'soundboard':
      return <SoundBoard />;
    case 'chat':
      return <ChatComponent league={league} messages={messages} isVisible={isVisible} />;
    default:
      return <ComingNotice />;
  }
}

const loadStrategyView = async () => (await import('@/strategy/plannerScreens')).StrategyView;

function StrategyTab() {
  const { Code: StrategyView, hasFailed, retry } = useCode(loadStrategyView);
  const teams = useAppSelector(selectTeamsById);
  const myTeam = useAppSelector(selectMyTeam);
  const overrides = useOverrides();
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  if (!StrategyView) {
    return (
      <View flex1 centerCenter>
        <CircularProgress />
      </View>
    );
  }
  return <StrategyView fantaTeams={teams} myFantateam={myTeam} playerOverrides={overrides} />;
}

const loadSimulazione = async () => (await import('@/simulation/Simulazione')).Simulazione;

function SquadTab({ type }: { type: RuleSet }) {
  const { Code: Simulazione, hasFailed, retry } = useCode(loadSimulazione);
  const myTeam = useAppSelector(selectMyTeam);
  const summary = useAppSelector(({ asta }) => asta.teamPurchasesInfo?.[myTeam?.fantateam_id ?? '']);
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  // Without its purchases the team would seem to have bought nobody.
  if (!Simulazione || (myTeam && !summary)) {
    return (
      <View flex1 centerCenter>
        <CircularProgress />
      </View>
    );
  }
  return <Simulazione isAsta strategyType={type} purchasedPlayers={summary} />;
}
