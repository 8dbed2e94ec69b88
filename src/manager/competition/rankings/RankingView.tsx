/*
 * Shows where the user stands, under a row of four tabs with a picture for each. The division tab
 * loads its own calendar, while the other three read the same ranking, sort it in idle time into
 * places counted from 1, and then narrow it to the tab. Since the places are given before the
 * narrowing, a friend or a creator keeps his place among all managers. On entry the screen also
 * opens the tutorial if the store has no record of it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useTrackPage } from '@/analytics';
import { useGetBRVDivisionCalendar, useGetBRVRanking, useGetFriendships } from '@/api/game/hooks';
import { assets } from '@/assets';
import { Loaded } from '@/components/layout/Loaded';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { MainLayout } from '@/components/layout/MainLayout';
import { NothingHere } from '@/components/layout/NothingHere';
import { GroupButtons, LazyLoading, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { whenIdle } from '@/platform/idle';
import { useAppSelector } from '@/store/hooks';
import { DivisionView } from './DivisionView';
import { RankingList } from './RankingList';
import { creatorsOf, friendsOf, type Ranked, sortRanking } from './rankingRules';

const { background, icons } = assets;
const pictures = {
  division: background.back_divisioni,
  ranking: background.back_generale,
  creators: background.back_capipalestra,
  friends: background.back_amici,
};
/**
 * The ids of the tabs are the keys of the pictures, so a new key also needs a button in the row
 * and, unless it gets its own component, an entry in `shown`.
 */
type Tab = keyof typeof pictures;

/** In px; less where it would leave the rankings too little room. */
const PICTURE = 200;
/** In ms: the page comes in first. */
const ENTRANCE = 300;

/** Where the manager stands: in his division, among all managers, among the creators and among his friends. */
export function RankingView({ navigation, route }: AppScreenProps<'BRV Ranking'>) {
  useTrackPage('/brv-ranking');
  // The picture takes a quarter of the window up to its full size: 160 px in a window 640 high,
  // and 200 px from 800 on.
  const { height } = useWindowDimensions();
  const [tab, setTab] = useState<Tab>('division');
  const isIntroduced = useAppSelector(({ persisted }) => persisted.rankingTutorial !== undefined);
  // An effect event reads the store's value and the navigation without being a dependency, so the
  // effect below can run at mount alone and a later change of the flag does not open the tutorial
  // again.
  const introduce = useEffectEvent(() => {
    if (!isIntroduced) navigation.navigate('RankingTutorial');
  });
  useEffect(() => introduce(), []);

  return (
    <MainLayout
      navigation={navigation}
      route={route}
      backgroundImage={pictures[tab]}
      backgroundImageHeight={Math.min(PICTURE, height / 4)}
      backgroundColor={null}
      withoutBottomSafeArea
    >
      <GroupButtons
        type="tab"
        iconButtons
        iconButtonsBackground="transparent"
        selectorColor="contrast"
        value={tab}
        onChange={setTab}
        buttons={[
          {
            id: 'division',
            label: translation.t('divisions_label'),
            icon: icons.colored.calendar,
            testID: 'ranking-tab-division',
          },
          {
            id: 'ranking',
            label: translation.t('general_label'),
            icon: icons.colored.gem,
            testID: 'ranking-tab-general',
          },
          {
            id: 'creators',
            label: translation.t('creator_label_short'),
            icon: icons.colored.medal,
            testID: 'ranking-tab-creators',
          },
          {
            id: 'friends',
            label: translation.t('friends_page_title'),
            icon: icons.colored.ballottaggio,
            testID: 'ranking-tab-friends',
          },
        ]}
      />
      <View flex1 backgroundColor="black">
        {tab === 'division' ? <Division /> : <Ranking key={tab} tab={tab} />}
      </View>
    </MainLayout>
  );
}

/**
 * The hook stands in this component rather than in the view, so that the view asks for the
 * calendar only while the division tab is open.
 */
function Division() {
  return (
    <Loaded of={[useGetBRVDivisionCalendar()]} flex1 delay={ENTRANCE}>
      {(calendar) => <DivisionView calendar={calendar} />}
    </Loaded>
  );
}

/**
 * The view gives this a key by tab, so a change of tab mounts it anew: `ranking` starts undefined
 * again and the list does not carry over its state from the tab before.
 */
function Ranking({ tab }: { tab: Exclude<Tab, 'division'> }) {
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const [rows, status, reread] = useGetBRVRanking();
  // Friendships are needed on one tab only, and the request is skipped on the others.
  const [friendships, friendsStatus, rereadFriends] = useGetFriendships(undefined, {
    skip: tab !== 'friends',
  });
  const [ranking, setRanking] = useState<Ranked[]>();
  // Everybody who plays is in there.
  useEffect(() => {
    // What `whenIdle` returns becomes the effect's cleanup, run before newer rows are scheduled
    // and at unmount. Until the new sort is done, the former order stays in the state.
    if (rows) return whenIdle(() => setRanking(sortRanking(rows, user_id)));
  }, [rows, user_id]);

  // A failure takes the page only when there is nothing to show; rows that are already here stay
  // even if a later reading is rejected.
  if (!rows && status === 'rejected') return <LoadFailure onRetry={reread} />;
  if (tab === 'friends' && !friendships && friendsStatus === 'rejected') {
    return <LoadFailure onRetry={rereadFriends} />;
  }
  // The friends tab waits for both answers, because the empty list that stands in for missing
  // friendships below would otherwise pass for having no friends.
  const isReady = ranking !== undefined && (tab !== 'friends' || friendships !== undefined);
  const shown = {
    ranking: (all: Ranked[]) => all,
    creators: creatorsOf,
    friends: (all: Ranked[]) => friendsOf(all, friendships ?? [], user_id),
  };
  const list = ranking ? shown[tab](ranking) : [];
  return (
    <LazyLoading flex1 loading="circular" ready={isReady}>
      {tab === 'friends' && list.length === 0 ? (
        <NothingHere of="people" text={translation.t('no_friends_message')} top={48} />
      ) : (
        <RankingList ranking={list} startsAtOwn={tab === 'ranking'} />
      )}
    </LazyLoading>
  );
}
