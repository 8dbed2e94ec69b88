/*
 * Lays out one row of a ranking, from the stripe and the place over badge and name to the points.
 * The row's data come as a tuple, but the signed-in user's own row takes its name and badge from
 * `brvInfo` and has its own background. Handing in `onClick` turns the row into a button. A narrow
 * screen or a reward makes the last two columns smaller, so that the name keeps some room.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { RankingRow } from '@/api/game/rankings';
import { Image, type PictureSource, PlatformView, rgba, Typography } from '@/components/MD';
import type { BRVInfo } from '@/store/records/game';
import { BRVBadge } from './BRVBadge';
import { BRVPoints } from './BRVPoints';
import { badgeOf } from './badgeOf';
import { CreatorBadge } from './CreatorBadge';
import { badgePicture, medalPicture } from './gamePictures';
import { RankingPointsDifference } from './RankingPointsDifference';
import { useIsNarrow } from './useIsNarrow';

interface RankingPositionProps {
  item: RankingRow;
  /** The place to show. */
  index: number;
  /** The signed-in user's. */
  userId?: string;
  /** His own record, which is fresher than his row. */
  brvInfo?: BRVInfo | null;
  /**
   * `creatorId` is left undefined for a row whose creator id is empty.
   */
  onClick?: (userId: string, creatorId?: string) => void;
  showPosition?: boolean;
  /** In px. */
  positionMinWidth?: number;
  /** Begins the row with a stripe, in this colour if there is one. */
  showColor?: boolean;
  stripeColor?: string;
  /** Of everybody else's row. */
  backgroundColor?: string;
  /** Puts the picture of what this place wins before it. */
  reward?: unknown;
  /**
   * Drawn only if `reward` is set as well.
   */
  reward_image?: PictureSource;
  testID?: string;
}

/**
 * Sizes the box and the pictures in it, so names line up whether a creator's medal or a badge
 * stands before them.
 */
const BADGE = 40;

/** One manager's place in a ranking. */
export function RankingPosition({
  item,
  index,
  userId,
  brvInfo,
  onClick,
  showPosition = true,
  positionMinWidth = 22,
  showColor = false,
  stripeColor,
  backgroundColor,
  reward,
  reward_image,
  testID,
}: RankingPositionProps) {
  // Names go by position, so their order must remain that of `RankingRow`.
  const [user_id, points, change, username, badge_id, badge_level, creator_id] = item;
  // The hook has to come first: after the `||` it would be skipped for a row with a reward, and
  // the order of hooks could change between renders.
  const isNarrow = useIsNarrow() || Boolean(reward);
  const isOwn = user_id === userId;
  // The own row does not fall back on the tuple: until `brvInfo` is there, its badge and its name
  // are undefined.
  const badge = isOwn ? badgeOf(brvInfo?.items) : { item_id: badge_id, level: badge_level ?? 0 };
  const name = isOwn ? brvInfo?.username : username;
  return (
    <Pressable
      disabled={!onClick}
      onPress={() => onClick?.(user_id, creator_id || undefined)}
      {...(onClick && { role: 'button' })}
      aria-current={isOwn || undefined}
      testID={testID}
      style={[styles.row, { backgroundColor: isOwn ? own : backgroundColor }]}
    >
      {showColor ? (
        <PlatformView style={[styles.stripe, { backgroundColor: stripeColor }]} />
      ) : (
        <PlatformView style={styles.margin} />
      )}
      {reward ? <Image src={reward_image} width={30} height={30} resizeMode="contain" /> : null}
      {showPosition ? (
        <PlatformView style={{ minWidth: positionMinWidth }}>
          <Typography variant="h8" align="center" noWrap>
            {index}
          </Typography>
        </PlatformView>
      ) : null}
      <PlatformView style={styles.badge}>
        {creator_id ? (
          <CreatorBadge src={medalPicture(creator_id)} height={BADGE} absolute={false} shadow={false} />
        ) : (
          <BRVBadge url={badgePicture(badge, 'thumb')} size={BADGE} level={badge?.level} />
        )}
      </PlatformView>
      <Typography noWrap style={styles.name}>
        {name}
      </Typography>
      <PlatformView style={[styles.change, isNarrow && styles.tight]}>
        <RankingPointsDifference value={change} />
      </PlatformView>
      <PlatformView style={[styles.points, isNarrow && styles.tight]}>
        <BRVPoints points={points} append={!isNarrow} />
      </PlatformView>
    </Pressable>
  );
}

/**
 * Wins over `backgroundColor`. It may stand below the component because it is read only on
 * rendering, after the module has run.
 */
const own = rgba('#776CFF', 0.5);

/**
 * `tight` comes last where it is used and so overrides the minimum widths of 80 and 90 with 44
 * each, which frees up to 82 px for the name.
 */
const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 4 },
  stripe: { width: 5, height: 48 },
  margin: { width: 2 },
  badge: { width: BADGE, height: BADGE, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
  change: { minWidth: 80, alignItems: 'flex-end' },
  points: { minWidth: 90, alignItems: 'flex-start' },
  tight: { minWidth: 44 },
});
