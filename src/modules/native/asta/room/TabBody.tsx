import { LoadFailure } from '@/components/layout/LoadFailure';
import { useCode } from '@/components/layout/useCode';
import { CircularProgress, View } from '@/components/MD';
import { selectMyTeam, selectTeamsById } from '@/modules/shared/asta/selectors';
import { leagueSize } from '@/players/file/auctionFigureNames';
import { useAppSelector } from '@/store/hooks';
import type { AuctionLeague } from '@/store/records/auctions';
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
    case 'guida':
      return <GuideTab league={league} />;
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
  }
}

const loadStrategyView = async () => (await import('@/strategy/plannerScreens')).StrategyView;

function StrategyTab() {
  const { Code: StrategyView, hasFailed, retry } = useCode(loadStrategyView);
  const teams = useAppSelector(selectTeamsById);
  const myTeam = useAppSelector(selectMyTeam);
  const overrides = useOverrides();
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  if (!StrategyView) return <Loading />;
  return <StrategyView fantaTeams={teams} myFantateam={myTeam} playerOverrides={overrides} />;
}

const loadGuide = async () => (await import('@/simulation/guideScreens')).GuidaAsta;

/** By the rules of the auction, not of the strategy that is open. */
function GuideTab({ league: { asta_type, mod, fantateams } }: { league: AuctionLeague }) {
  const { Code: GuidaAsta, hasFailed, retry } = useCode(loadGuide);
  const myTeam = useAppSelector(selectMyTeam);
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  if (!GuidaAsta) return <Loading />;
  return (
    <GuidaAsta
      isAsta
      isMantra={asta_type === 'mantra'}
      mod={mod || 'no_mod'}
      participants={leagueSize(fantateams.length)}
      period="all"
      strategyCredits={myTeam?.max_credits}
    />
  );
}

const loadSimulazione = async () => (await import('@/simulation/Simulazione')).Simulazione;

function SquadTab({ type }: { type: RuleSet }) {
  const { Code: Simulazione, hasFailed, retry } = useCode(loadSimulazione);
  const myTeam = useAppSelector(selectMyTeam);
  const summary = useAppSelector(({ asta }) => asta.teamPurchasesInfo?.[myTeam?.fantateam_id ?? '']);
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  // Without its purchases the team would seem to have bought nobody.
  if (!Simulazione || (myTeam && !summary)) return <Loading />;
  return <Simulazione isAsta strategyType={type} purchasedPlayers={summary} />;
}

const Loading = () => (
  <View flex1 centerCenter>
    <CircularProgress />
  </View>
);
