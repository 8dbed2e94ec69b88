/*
 * Draws a match day of a calendar as a card with a line for each match. The store's current day
 * decides whether the day is over, and only then does a press lead to its page. Further matches
 * can be folded out by a toggle whose state lives in the card. Each match line finds the signed-in
 * manager by itself and colours the result if he took part, then leaves the two halves to `Team`,
 * which mirrors the away side.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { type ColorName, PlatformView, rgba, Transition, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { BRVMatch } from '@/store/records/game';
import { BRVBadge } from './BRVBadge';
import { badgeOf } from './badgeOf';
import { badgePicture } from './gamePictures';
import { MoreToggle } from './MoreToggle';
import { otherSide, type Side, sideOf, signed } from './matchSides';
import { useIsNarrow } from './useIsNarrow';

interface CalendarEntryProps {
  /** The match day; a calendar's keys are texts. */
  item: number | string;
  /**
   * Lines are keyed by `match_id`, so a match must not occur twice in the list.
   */
  entry: readonly BRVMatch[];
  /** The day's number within its stage. */
  currentDay?: number;
  backgroundColor?: ColorName;
  /**
   * Without it `entryCollapsed` is ignored, and there is no toggle.
   */
  expandable?: boolean;
  /** What else was played on the day, out of sight at first. */
  entryCollapsed?: readonly BRVMatch[];
}

/** One match day of a calendar. Those that are over can be opened. */
export function CalendarEntry({
  item,
  entry,
  currentDay,
  backgroundColor = rgba('black', 0.5),
  expandable = false,
  entryCollapsed = [],
}: CalendarEntryProps) {
  const navigation = useNavigation();
  const { name: from } = useRoute();
  const [isOpen, setOpen] = useState(false);
  // The key may be a text such as "12"; the navigation parameter gets it as a number.
  const day = Number(item);
  // On current day 12, day 11 can be opened and day 12 cannot. While the current day is unknown it
  // counts as 0, so no day from 1 on can be opened.
  const isOver = useAppSelector(({ matches }) => (matches.currentDay?.day ?? 0) > day);
  // The type can be fixed to `prev` because the press is disabled until the day is over.
  const open = () => navigation.navigate('Match Day', { from, type: 'prev', day });
  // The toggle stands outside the `Pressable`. A tap on it therefore does not open the day, and it
  // works for days that are not over yet.
  return (
    <View backgroundColor={backgroundColor} borderRadius={3} overflow="hidden">
      <Pressable
        disabled={!isOver}
        onPress={open}
        {...(isOver && { role: 'button' })}
        testID={`calendar-day-${day}`}
        style={[styles.entry, expandable && styles.joined]}
      >
        <View direction="row" alignItems="center" justify="space-between">
          <Typography variant="h7">
            {translation.t('matchday_label').trim()} {currentDay ?? day}
          </Typography>
          {currentDay === undefined ? null : (
            <Typography color="textSecondary">
              {day}ª {translation.t('serie_a_title')}
            </Typography>
          )}
        </View>
        {entry.map((match) => (
          <MatchLine key={match.match_id} match={match} />
        ))}
        {expandable ? (
          <Transition type="collapse" in={isOpen}>
            <View spacing={1}>
              {entryCollapsed.map((match) => (
                <MatchLine key={match.match_id} match={match} />
              ))}
            </View>
          </Transition>
        ) : null}
      </Pressable>
      {expandable ? (
        <MoreToggle isOpen={isOpen} onClick={() => setOpen(!isOpen)} testID={`calendar-more-${day}`} />
      ) : null}
    </View>
  );
}

function MatchLine({ match }: { match: BRVMatch }) {
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const { result_home, result_away } = match;
  const isOwn = [match.team_home, match.team_away].includes(user_id ?? '');
  // A match of two other managers has no colour, which leaves its result without a ground and in
  // white. On the manager's own matches the text is black on the win and loss colours and white on
  // the grey of a draw.
  const color = isOwn ? resultColor(match, user_id) : undefined;
  return (
    <View direction="row" alignItems="center" spacing={0.5}>
      <Team match={match} side="home" isUser={match.team_home === user_id} />
      <PlatformView style={[styles.result, { backgroundColor: color }]}>
        <Typography variant="h7" align="center" color={color && color !== level ? 'black' : 'white'} noWrap>
          {result_home ?? ''} - {result_away ?? ''}
        </Typography>
      </PlatformView>
      <Team match={match} side="away" isUser={match.team_away === user_id} />
    </View>
  );
}

/**
 * Besides being a colour it marks a draw: `MatchLine` compares the result of `resultColor` with it
 * to choose the text colour. It may stand below its first use because the functions read it only
 * when they run, after the module has loaded.
 */
const level = rgba('white', 0.4);

function resultColor(match: BRVMatch, user_id?: string): string {
  const side = sideOf(match, user_id);
  // At 2 - 1 the away manager has 1 - 2 = -1, a loss. Missing goals count as 0, so an own match
  // without a result gets the grey of a draw.
  const lead = (match[`result_${side}`] ?? 0) - (match[`result_${otherSide(side)}`] ?? 0);
  const { success, error } = theme.palette;
  return lead === 0 ? level : lead > 0 ? success.focus : error.focus;
}

function Team({ match, side, isUser }: { match: BRVMatch; side: Side; isUser: boolean }) {
  const team = match[`team_${side}_info`];
  // The check for a number further down hides the line when there is no value, but keeps it for 0,
  // which is shown in the secondary colour.
  const points = match[`ranking_points_${side}`];
  const badge = badgeOf(team?.userItems);
  const align = side === 'home' ? 'left' : 'right';
  const isNarrow = useIsNarrow();
  return (
    <PlatformView style={[styles.team, side === 'away' && styles.turned]}>
      <BRVBadge size={isNarrow ? 22 : 30} url={badgePicture(badge, 'thumb')} level={badge?.level} />
      <PlatformView style={styles.words}>
        <Typography
          fontSize={isNarrow ? 11 : 13}
          align={align}
          color={isUser ? 'textPrimary' : 'textSecondary'}
          noWrap
        >
          {team?.username}
        </Typography>
        {typeof points === 'number' ? (
          <Typography
            fontSize={10}
            align={align}
            color={points > 0 ? 'contrast' : points < 0 ? 'error' : 'textSecondary'}
            noWrap
          >
            {signed(points)} {translation.t('points_acronym')}
          </Typography>
        ) : null}
      </PlatformView>
    </PlatformView>
  );
}

/**
 * `turned` puts the away badge at the outer right edge, mirroring the home side. Both teams have
 * `flex: 1` and so share the remaining width equally, which keeps the result in the middle however
 * long the names are.
 */
const styles = StyleSheet.create({
  entry: { gap: 8, padding: 12 },
  /** The line below has room enough of its own. */
  joined: { paddingBottom: 0 },
  result: { minWidth: 42, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6 },
  team: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  turned: { flexDirection: 'row-reverse' },
  words: { flex: 1 },
});
