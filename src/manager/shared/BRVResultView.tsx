/*
 * Shows the score of a match as a framed row of goals and points, optionally under the name of the
 * ground. The figures come from one of two sources, the stored match for a day that is over and
 * the live points otherwise. Both are first brought into the same shape, so the layout below need
 * not know which was used. Figures that are missing appear as a dash.
 */
import { StyleSheet } from 'react-native';
import { Flag, fillUnder, PlatformView, rgba, Typography, theme, View } from '@/components/MD';
import type { BRVMatch, LivePoints, OwnedItem } from '@/store/records/game';
import { itemCity, itemName } from './itemNames';
import type { MatchDayKind } from './matchSides';

interface BRVResultViewProps {
  /** For a day that is over. */
  match?: BRVMatch;
  type?: MatchDayKind;
  /** For any other day. */
  pointsData?: LivePoints;
  /** With it the ground is named above the score. */
  stadium?: OwnedItem['item'];
  /** Points under the goals, without a label. */
  vertical?: boolean;
  size?: 'medium' | 'small' | 'xSmall';
  noCategory?: boolean;
}

const { fuksia } = theme.palette;

/** A match's goals and points. */
export function BRVResultView({
  match,
  type,
  pointsData,
  stadium,
  vertical = false,
  size = 'medium',
  noCategory = false,
}: BRVResultViewProps) {
  // Only `prev` reads from `match`. If `type` is left out, the figures come from `pointsData`, so
  // a finished match passed without its type shows dashes.
  const isOver = type === 'prev';
  // Each side becomes an object with `goals` and `points`, which is spread into both `Goals` and
  // `Points`; each picks the field it needs. The names must therefore match the props of those
  // two.
  const home = isOver
    ? { goals: match?.result_home, points: match?.points_home }
    : { goals: pointsData?.homeScore, points: pointsData?.homePoints };
  const away = isOver
    ? { goals: match?.result_away, points: match?.points_away }
    : { goals: pointsData?.awayScore, points: pointsData?.awayPoints };
  // Side by side the row is mirrored around the goals: 72 points and 2 goals against 66 points and
  // 1 goal read "Pts. 72", 2, 1, "Pts. 66". With `vertical` each side becomes a column with the
  // goals on top.
  return (
    <View alignItems="center" spacing={0.5} fullWidth={size === 'small'}>
      {stadium ? <StadiumLines stadium={stadium} size={size} noCategory={noCategory} /> : null}
      <View
        direction="row"
        centerCenter
        spacing={1}
        py={size === 'medium' ? 1 : 0.5}
        px={size === 'medium' ? 1.5 : 0.75}
        borderRadius={2}
        border={`1px solid ${rgba('white', 0.5)}`}
        backgroundColor={fillUnder('white', fuksia.main)}
        backgroundColor2={fuksia.gradient}
      >
        {vertical ? (
          <>
            <View alignItems="center">
              <Goals {...home} size={size} />
              <Points {...home} />
            </View>
            <View alignItems="center">
              <Goals {...away} size={size} />
              <Points {...away} />
            </View>
          </>
        ) : (
          <>
            <Points {...home} label="Pts. " />
            <Goals {...home} size={size} />
            <Goals {...away} size={size} />
            <Points {...away} label="Pts. " />
          </>
        )}
      </View>
    </View>
  );
}

/**
 * Only a missing value becomes a dash; 0 points are shown as 0.
 */
function Points({ points, label }: { points?: number | null; label?: string }) {
  return (
    <Typography fontSize={13} color="white" noWrap>
      {label}
      {points ?? '-'}
    </Typography>
  );
}

/**
 * The least width in the styles keeps the boxes of both sides equal for narrow figures, such as 1
 * against 4.
 */
function Goals({ goals, size }: { goals?: number | null; size: BRVResultViewProps['size'] }) {
  return (
    <PlatformView style={[styles.goals, size === 'xSmall' && styles.narrow]}>
      <Typography fontSize={size === 'xSmall' ? 24 : 28} weight={700} color="white">
        {goals ?? '-'}
      </Typography>
    </PlatformView>
  );
}

interface StadiumLinesProps {
  stadium: OwnedItem['item'];
  size: BRVResultViewProps['size'];
  noCategory: boolean;
}

/**
 * Builds up to three lines: the city with its flag, the name, and the category.
 */
function StadiumLines({ stadium, size, noCategory }: StadiumLinesProps) {
  const { country, category } = stadium;
  // The flag belongs to the city line, so without a city it is left out even if the country is
  // known.
  const city = itemCity(stadium);
  // Compared with the category's name further down, so that a ground named like its category does
  // not show the same words twice.
  const name = itemName(stadium);
  return (
    <View alignItems="center" maxWidth="100%">
      {city ? (
        <View direction="row" alignItems="center" spacing={0.5}>
          {country ? <Flag country={country} height={8} /> : null}
          <Typography fontSize={11} color="textSecondary" noWrap>
            {city}
          </Typography>
        </View>
      ) : null}
      <Typography fontSize={size === 'small' ? 12 : 14} align="center" maxLines={size === 'small' ? 1 : 2}>
        {name}
      </Typography>
      {noCategory || name === category?.name ? null : (
        <Typography fontSize={11} color="textSecondary" noWrap>
          {category?.name}
        </Typography>
      )}
    </View>
  );
}

/**
 * `narrow` overrides the width and padding of `goals` only because it comes later in the style
 * array.
 */
const styles = StyleSheet.create({
  goals: {
    minWidth: 38,
    alignItems: 'center',
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  narrow: { minWidth: 30, paddingHorizontal: 4 },
});
