import { ComingNotice } from '@/components/layout/DevelopmentView';
import { selectMyTeam, selectTeamsById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { StrategyView } from '@/strategy/StrategyView';
import type { RoomTabId } from './roomTabs';
import { useOverrides } from './useOverrides';

export function TabBody({ tab }: { tab: RoomTabId }) {
  switch (tab) {
    case 'strategy':
      return <StrategyTab />;
    default:
      return <ComingNotice />;
  }
}

function StrategyTab() {
  const teams = useAppSelector(selectTeamsById);
  const myTeam = useAppSelector(selectMyTeam);
  const overrides = useOverrides();
  return <StrategyView fantaTeams={teams} myFantateam={myTeam} playerOverrides={overrides} />;
}
