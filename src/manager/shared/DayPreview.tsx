/*
 * Sorts one match day's matches into tiles by kind and adds a place for challenging a friend where
 * that is possible. The user, the points and the current day come from the store, the creators and
 * the friend requests from the API. A tap goes through `open`, which leads either to the
 * opponent's profile or, with the chosen match put in the store first, to the match day's page.
 */
import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useGetFriendlyMatchRequests } from '@/api/game/hooks';
import { useGetExpertsGame } from '@/api/main/hooks';
import { View } from '@/components/MD';
import { GestureScrollView } from '@/platform/scrollers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { BRVMatch } from '@/store/records/game';
import { setMatchSelected } from '@/store/slices/matches';
import { BRVMatchResult, FriendSlot } from './BRVMatchResult';
import { type MatchDayKind, otherSide, sideOf } from './matchSides';

interface DayPreviewProps {
  type: MatchDayKind;
  /** Of one match day, in the order of the service. */
  matches?: readonly BRVMatch[];
  /** Without the place that invites to challenge a friend. */
  hideFriend?: boolean;
  /** In units of 8 px. */
  px?: number;
  py?: number;
}

/** In ms. */
const REQUESTS_PAUSE = 30_000;

/** The match day's matches in a row. A tap opens one of them. */
export function DayPreview({ type, matches, hideFriend = false, px = 2, py = 2.5 }: DayPreviewProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { name: from } = useRoute();
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const pointsData = useAppSelector((state) => state.matches.pointsData);
  const day = useAppSelector((state) => state.matches.currentDay?.day);
  const isSeen = useIsFocused();
  const [creators] = useGetExpertsGame([{ type: 'unwrap', key: 'expert_id' }]);
  // True for an empty list as well, since `every` finds nothing against it. While `matches` is
  // undefined the result is undefined, and the requests below are skipped.
  const canChallenge = type === 'next' && matches?.every((match) => match.type !== 'friendly');
  // Asked again every 30 s while the screen has the focus; otherwise the interval is 0.
  const [requests] = useGetFriendlyMatchRequests(undefined, {
    skip: !canChallenge,
    pollingInterval: isSeen ? REQUESTS_PAUSE : 0,
  });

  function open(match: BRVMatch) {
    if (type === 'recap') {
      // The manager's side is found first, and the key is built from the other one. The info may
      // be missing, hence the optional access below.
      const opponent = match[`team_${otherSide(sideOf(match, user_id))}_info`];
      navigation.navigate('BRVUser', {
        user_id: opponent?.user_id,
        creator_id: match.creator_id ?? undefined,
      });
      return;
    }
    // Stores the index in `matches`, not the place among the tiles, which are regrouped by kind.
    // It is dispatched before navigating, so the selection is already set when the page opens.
    dispatch(setMatchSelected(matches?.findIndex(({ match_id }) => match_id === match.match_id) ?? 0));
    // For the previous match day, a current day of 12 becomes 11. A day of 0 or none is passed on
    // as it is.
    navigation.navigate('Match Day', { from, type, day: type === 'prev' && day ? day - 1 : day });
  }

  // Filters and maps in one pass so that `index` stays the one in `matches`, which `pointsData` is
  // read by. In a list of friendly, creator, ranked, the creator's tile keeps index 1 though it is
  // drawn first.
  const tilesOf = (wanted: BRVMatch['type']) =>
    matches?.flatMap((match, index) =>
      match.type === wanted
        ? [
            <BRVMatchResult
              key={match.match_id}
              match={match}
              type={type}
              user_id={user_id}
              pointsData={pointsData?.[index]}
              creators={creators}
              extracted={matches[0]?.extracted}
              onClick={() => open(match)}
              testID={`match-${type}-${index}`}
            />,
          ]
        : [],
    );

  // Counts only the requests that others have sent to this manager, not the manager's own.
  const received = requests?.filter(({ user_receive_id }) => user_receive_id === user_id).length;
  return (
    <GestureScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      contentContainerStyle={styles.content}
    >
      <View direction="row" spacing={2} px={px} pt={py} pb={1}>
        {type === 'next' || type === 'live' ? tilesOf('creator') : null}
        <View direction="row" spacing={1}>
          {tilesOf('friendly')}
          {tilesOf('ranked')}
          {canChallenge && !hideFriend ? (
            <FriendSlot badges={received} onClick={() => navigation.navigate('Match Amici')} />
          ) : null}
        </View>
      </View>
    </GestureScrollView>
  );
}

/**
 * `flexGrow` on the content centres a row that is narrower than the screen; a longer one scrolls.
 * The 0 on the line keeps the scroller from taking spare height.
 */
const styles = StyleSheet.create({
  line: { flexGrow: 0 },
  content: { flexGrow: 1, justifyContent: 'center' },
});
