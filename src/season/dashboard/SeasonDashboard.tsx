/*
 * Shows the selected league as four tabs, with the way to the person's own team laid over them.
 * The route's parameters can settle which league is selected, and followLeague runs whenever the
 * page gains focus. The tabs are given no league here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { PlayersPage } from '@/browser/PlayersPage';
import { MainLayout } from '@/components/layout/MainLayout';
import { type PageTab, PageTabs } from '@/components/layout/PageTabs';
import { theme, useDelay, View } from '@/components/MD';
import { AdvicePage } from '@/creators/AdvicePage';
import type { AppScreenProps } from '@/navigation';
import { followLeague } from '../followLeague';
import { BANNER_ROOM, TeamModal } from '../team/TeamModal';
import { OverviewPage } from './OverviewPage';
import { SeasonTeams } from './SeasonTeams';
import { useSelectedLeague } from './useSelectedLeague';

const { line_up, abstract, email, spreadsheet } = assets.icons.colored;
/**
 * Made once, outside the component: Content functions created in each render would be new
 * component types to React, which would throw away the open tab's state.
 */
const tabs: readonly PageTab[] = [
  { name: 'Probabili', icon: line_up, Content: SeasonTeams },
  { name: 'Overview', icon: abstract, Content: OverviewPage },
  { name: 'Consigli', icon: email, Content: () => <AdvicePage footRoom={BANNER_ROOM} /> },
  { name: 'Giocatori', icon: spreadsheet, Content: () => <PlayersPage footRoom={BANNER_ROOM} /> },
];

/** In ms: the page is drawn before the way to one's own team lies over it. */
const TEAM_DELAY = 200;

/** A league through the season. */
export function SeasonDashboard(screen: AppScreenProps<'Stagione'>) {
  useTrackPage('/stagione');
  useSelectedLeague(screen);
  // The function keeps its identity, as useFocusEffect needs: one made in the render would run
  // again after each render, not only on focus.
  useFocusEffect(followLeague);
  const isDrawn = useDelay(TEAM_DELAY);
  return (
    <View flex1>
      <MainLayout {...screen} withoutBottomSafeArea backgroundColor={theme.palette.background.primary}>
        <PageTabs tabs={tabs} initial="Overview" />
      </MainLayout>
      {isDrawn ? <TeamModal /> : null}
    </View>
  );
}
