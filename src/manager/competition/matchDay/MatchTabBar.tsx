/*
 * Draws the bar below the pages: a scrolling row with a tab for each match, showing the opponent's
 * badge and name. A press goes through pressTab to the navigator; the new index comes back in
 * state, which colours the focused tab and scrolls the row to it. The matches must stand in the
 * order of the navigator's routes, since the two are joined by index alone.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { pressTab } from '@/components/layout/pressTab';
import { fillUnder, PlatformView, rgba, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import { useAppSelector } from '@/store/hooks';
import type { BRVMatch } from '@/store/records/game';
import { BRVBadge } from '../../shared/BRVBadge';
import { badgeOf } from '../../shared/badgeOf';
import { CreatorBadge } from '../../shared/CreatorBadge';
import { badgePicture, medalPicture } from '../../shared/gamePictures';
import { otherSide, sideOf } from '../../shared/matchSides';

interface MatchTabBarProps extends Pick<MaterialTopTabBarProps, 'state' | 'navigation'> {
  /** One for each tab. */
  matches: readonly BRVMatch[];
  /** Kept free below the tabs, in px. */
  bottom: number;
}

/**
 * Without the part kept free. The 61 px tabs and the bar's 1 px border leave 2 px over.
 */
const BAR_HEIGHT = 64;
/**
 * The scroll position is worked out from this and GAP, and the styles use both too, so a tab's
 * width must not be changed in the styles alone.
 */
const TAB_WIDTH = 64;
const GAP = 6;

/** The day's opponents. A press shows the match against one of them. */
export function MatchTabBar({ state, navigation, matches, bottom }: MatchTabBarProps) {
  const { width } = useWindowDimensions();
  const row = useRef<ScrollView>(null);
  // A tab that was swiped to may lie beyond the row's edge.
  useEffect(() => {
    // Brings the focused tab to about the middle of the window. At a width of 390, index 5 gives
    // 5.5 * 70 - 195 = 190; index 0 gives -160, which lies before the row's start.
    row.current?.scrollTo({ x: (state.index + 0.5) * (TAB_WIDTH + GAP) - width / 2 });
  }, [state.index, width]);
  return (
    <PlatformView style={[styles.bar, { height: BAR_HEIGHT + bottom, paddingBottom: bottom }]}>
      <ScrollView
        ref={row}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {matches.map((match, index) => (
          <OpponentTab
            key={match.match_id}
            match={match}
            focused={state.index === index}
            onPress={() => pressTab({ state, navigation }, index)}
            testID={`match-tab-${index}`}
          />
        ))}
      </ScrollView>
    </PlatformView>
  );
}

interface OpponentTabProps {
  match: BRVMatch;
  focused: boolean;
  onPress: () => void;
  testID: string;
}

function OpponentTab({ match, focused, onPress, testID }: OpponentTabProps) {
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  // The opponent is on the side the signed-in manager is not: if he plays at home, team_away_info
  // is read.
  const opponent = match[`team_${otherSide(sideOf(match, user_id))}_info`];
  // A creator who is still to be drawn has no name.
  const isUnknown = match.type === 'creator' && !opponent?.username;
  const badge = badgeOf(opponent?.userItems);
  const { secondary, background, text } = theme.palette;
  // A gradient needs at least two colours, which is why an unfocused tab passes the same one twice
  // and comes out plain.
  const chosen = [
    fillUnder(text.primary, secondary.main),
    fillUnder(text.primary, secondary.gradient),
  ] as const;
  // The border is there in both states and merely transparent without focus, so the content does
  // not shift. The aria-label has the full creator title where the tab shows the short one.
  return (
    <Pressable
      onPress={onPress}
      role="tab"
      aria-selected={focused}
      aria-label={isUnknown ? translation.t('creator_title') : (opponent?.username ?? undefined)}
      testID={testID}
      style={[styles.tab, { borderColor: focused ? rgba('white', 0.5) : 'transparent' }]}
    >
      <LinearGradient
        colors={focused ? chosen : [background.secondary, background.secondary]}
        style={styles.ground}
      />
      {match.type === 'creator' ? (
        <CreatorBadge height={32} absolute={false} shadow={false} src={medalPicture(match.creator_id)} />
      ) : (
        <BRVBadge size={32} url={badgePicture(badge, 'thumb')} level={badge?.level} />
      )}
      <Typography variant="body3" noWrap>
        {isUnknown ? translation.t('creator_label_short') : opponent?.username}
      </Typography>
    </Pressable>
  );
}

/**
 * The ground is taken out of the layout and drawn first, so badge and name lie on top of it; the
 * tab's hidden overflow cuts it to the round corners.
 */
const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 1,
    borderColor: rgba('white', 0.2),
    backgroundColor: theme.palette.background.general_color,
  },
  row: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: GAP, paddingHorizontal: GAP },
  tab: {
    width: TAB_WIDTH,
    height: 61,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 12,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', inset: 0 },
});
