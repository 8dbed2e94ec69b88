/*
 * Draws a division's table as a header and rows that line up because both take their widths from
 * `useCells`. `short` drops the total and change columns and must be the same for both components.
 * Each row gets its ground from `zoneOf` and `rowColors`, and in the long table it opens the
 * team's profile.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import type { BRVLeaderboard, DivisionRankingRow } from '@/api/game/rankings';
import { PlatformView, Typography, type TypographyProps, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import { BRVBadge } from './BRVBadge';
import { BRVPoints } from './BRVPoints';
import { badgeOf } from './badgeOf';
import { zoneOf } from './divisionRules';
import { badgePicture } from './gamePictures';
import { RankingPointsDifference } from './RankingPointsDifference';
import { useIsNarrow } from './useIsNarrow';
import { Ground, rowColors } from './ZoneGround';

/** Widths in px. */
const usual = { place: 30, badge: 50, result: 20, total: 40, change: 50, points: 70 };
/**
 * Needs the same keys as `usual`, since one stands in for the other. The fixed columns of the long
 * table add up to 220 here against 300 there, so the name gains 80 px on a narrow screen.
 */
const tight = { place: 26, badge: 36, result: 16, total: 24, change: 40, points: 46 };

/**
 * Both the header and the rows must ask here for their widths; a width set in only one of them
 * would shift its column against the other.
 */
function useCells() {
  const isNarrow = useIsNarrow();
  return { ...(isNarrow ? tight : usual), isNarrow };
}

/** Names the columns of `BodyRanking`. */
export function HeaderRanking({ short }: { short: boolean }) {
  const cells = useCells();
  // Shared by the titles except the points column, which has a look of its own. The name overrides
  // `align` after the spread.
  const look = { fontSize: 10, color: 'textSecondary', align: 'center', noWrap: true } as const;
  // The empty box at the start spans the place and the badge, 80 px at the usual widths, so that
  // the name's title begins above the names.
  return (
    <PlatformView style={styles.header}>
      <PlatformView style={{ width: cells.place + cells.badge }} />
      <Typography {...look} align="left" style={styles.name}>
        {translation.t('name_cardtable_header')}
      </Typography>
      {[translation.t('v_label'), translation.t('n_label'), 'P'].map((title) => (
        <Typography key={title} {...look} style={{ width: cells.result }}>
          {title}
        </Typography>
      ))}
      {short ? null : (
        <>
          <Typography {...look} style={{ width: cells.total }}>
            {translation.t('point_acronym')}
          </Typography>
          <Typography {...look} style={{ width: cells.change }}>
            +/-
          </Typography>
        </>
      )}
      <Typography
        variant="h8"
        color={theme.palette.warning.focus}
        align="center"
        noWrap
        style={{ width: cells.points }}
      >
        {translation.t('points_acronym')}
      </Typography>
    </PlatformView>
  );
}

interface BodyRankingProps {
  /**
   * Drawn in the order given; nothing is sorted here.
   */
  ranking: readonly DivisionRankingRow[];
  /** What the last match day has brought, by team. */
  lastUpdate: Readonly<Record<string, number>>;
  leaderboard?: BRVLeaderboard;
  /**
   * Also makes the rows deaf to taps.
   */
  short: boolean;
}

/**
 * Returns a bare array of rows without a wrapper, so the parent lays them out. Without a
 * leaderboard, `zoneOf` gets an empty object and has no limits to go by.
 */
export function BodyRanking({
  ranking,
  lastUpdate,
  leaderboard = {} as BRVLeaderboard,
  short,
}: BodyRankingProps) {
  const navigation = useNavigation();
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  const cells = useCells();
  return ranking.map((row) => {
    const { team_id, position, team_info } = row;
    // The manager's own row is found by the user's id, as `team_id` holds the same kind of id. It
    // also serves as the `user_id` of the profile.
    const isOwn = team_id === user_id;
    // Going through text accepts a place that comes as a number or as a string: 3 and "3" both
    // give 3. The row itself prints `position` as received.
    const zone = zoneOf(Number.parseInt(String(position), 10), leaderboard);
    // May yield nothing, in which case the row has no ground.
    const colors = rowColors(zone, isOwn);
    // Can be missing for a team, so `level` is read with optional access below.
    const badge = badgeOf(team_info?.userItems);
    const result: TypographyProps = { align: 'center', color: isOwn ? 'textPrimary' : 'textSecondary' };
    // In the change column, a team with no entry in `lastUpdate` or a gain of 0 is centred, while
    // any other value starts at the left. `append` is switched off on narrow screens, where the
    // points column has only 46 px instead of 70.
    return (
      <Pressable
        key={team_id}
        disabled={short}
        onPress={() => navigation.navigate('BRVUser', { user_id: team_id })}
        {...(!short && { role: 'button' })}
        testID={`division-row-${position}`}
        style={styles.row}
      >
        {colors ? <Ground colors={colors} /> : null}
        <Typography fontSize={12} color="textSecondary" align="center" noWrap style={{ width: cells.place }}>
          {position}º
        </Typography>
        <PlatformView style={[styles.badge, { width: cells.badge }]}>
          <BRVBadge url={badgePicture(badge, 'thumb')} level={badge?.level} />
        </PlatformView>
        <Typography fontSize={12} noWrap style={styles.name}>
          {team_info?.username}
        </Typography>
        <Typography {...result} style={{ width: cells.result }}>
          {row.matches_won}
        </Typography>
        <Typography {...result} style={{ width: cells.result }}>
          {row.matches_drawn}
        </Typography>
        <Typography {...result} style={{ width: cells.result }}>
          {row.matches_lost}
        </Typography>
        {short ? null : (
          <>
            <Typography {...result} style={{ width: cells.total }}>
              {row.total_points}
            </Typography>
            <PlatformView
              style={{ width: cells.change, alignItems: lastUpdate[team_id] ? 'flex-start' : 'center' }}
            >
              <RankingPointsDifference value={lastUpdate[team_id]} fontSize={12} />
            </PlatformView>
          </>
        )}
        <PlatformView style={{ width: cells.points }}>
          <BRVPoints points={row.calculated_ranking_points} size="small" append={!cells.isNarrow} />
        </PlatformView>
      </Pressable>
    );
  });
}

/**
 * `row` and `header` need the same direction and right padding, and `name` takes the space that
 * the fixed widths leave in both. A change to just one of the two would push the columns out of
 * line.
 */
const styles = StyleSheet.create({
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  header: { minHeight: 28, flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  name: { flex: 1 },
  badge: { alignItems: 'center' },
});
