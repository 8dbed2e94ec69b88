/*
 * Draws one statistic as a mirrored row, with both bars growing outwards from the name in the
 * middle. The entry's id is first turned into the record field to read, which then serves both the
 * printed values and the bar lengths. Widths are worked out from the window, so that the values
 * keep enough room on a small phone.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, readableWidth, rgba, Tooltip, Typography, useViewport, View } from '@/components/MD';
import type { StatisticEntry } from '@/players/catalogue/advancedStats';
import { getBarSize } from '@/players/catalogue/getBarSize';
import { serieAPlayers } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import { recordField } from '../player/statistics/statisticTile';
import { type BothSides, getValue } from './comparedSides';

interface StatsRowProps {
  entry: StatisticEntry;
  sides: BothSides;
  isMantra: boolean;
  isOdd: boolean;
}

/** Left value and bar, the statistic's name, right bar and value. */
export function StatsRow({ entry, sides, isMantra, isOdd }: StatsRowProps) {
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const auction = useAppSelector((state) => state.asta.astaPMAInfo);
  const players = useAppSelector(serieAPlayers);
  const width = readableWidth(useViewport().width);
  // A sixth of the width, unless the values would get less than they need. At 360 px that is 60,
  // as the other term allows 64. At 320 px the other term wins with 44: 272 px of row less 100 for
  // the name and 88 for the bars leaves 42 for each value.
  const barRoom = Math.min(width / 6, (width - TABLE_MARGINS - NAME_WIDTH) / 2 - VALUE_WIDTH);

  const field = recordField(entry.id, { isMantra, strategy, auction });
  const [left, right] = sides;
  const seasons = [left.season, right.season] as const;
  // Called bare it measures the left side against the right one; the right bar passes the two
  // swapped. A side without a record is measured as an empty one.
  const barOf = (own = left, other = right) =>
    Math.round(getBarSize(field, own.record ?? {}, other.record, players, seasons, barRoom));
  // Blank while loading, because "-" already says that there is no value.
  const shownOf = ({ record, isLoading }: typeof left) => (isLoading ? '' : getValue(record?.[field], field));
  return (
    <PlatformView style={[styles.row, isOdd && styles.odd]} testID={`compared-${entry.id}`}>
      <Value align="right">{shownOf(left)}</Value>
      <PlatformView style={[styles.left, { width: barRoom }]}>
        <Bar side="left" width={barOf()} />
      </PlatformView>
      <PlatformView style={styles.name}>
        <Tooltip title={entry.name}>
          <Typography fontSize={10} color="textSecondary" align="center" maxLines={1}>
            {entry.name}
          </Typography>
        </Tooltip>
      </PlatformView>
      <PlatformView style={{ width: barRoom }}>
        <Bar side="right" width={barOf(right, left)} />
      </PlatformView>
      <Value align="left">{shownOf(right)}</Value>
    </PlatformView>
  );
}

function Value({ align, children }: { align: 'left' | 'right'; children: string }) {
  return (
    <PlatformView style={styles.value}>
      <Typography variant="body2" align={align} maxLines={1}>
        {children}
      </Typography>
    </PlatformView>
  );
}

function Bar({ side, width }: { side: 'left' | 'right'; width: number }) {
  // Lengths are rounded before they get here, so one below half a pixel is 0 and draws nothing.
  if (!width) return null;
  return (
    <View
      gradient={side === 'left' ? 'green' : 'fuksia'}
      style={[styles.bar, styles[`${side}Bar`], { width }]}
    />
  );
}

/**
 * Used both for the bar room and for the name's style, which have to agree.
 */
const NAME_WIDTH = 100;
/** The least that a value needs, such as "19.62". */
const VALUE_WIDTH = 42;
/** Between the table's rows and the window. */
const TABLE_MARGINS = 48;

/**
 * Bar picks leftBar or rightBar by a name built from its side, so these keys must keep that form.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 30 },
  odd: { backgroundColor: rgba('white', 0.05) },
  value: { flex: 1, paddingHorizontal: 3 },
  name: { width: NAME_WIDTH, paddingHorizontal: 2 },
  left: { alignItems: 'flex-end' },
  bar: { height: 26 },
  leftBar: {
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    borderTopRightRadius: 1,
    borderBottomRightRadius: 1,
  },
  rightBar: {
    borderTopLeftRadius: 1,
    borderBottomLeftRadius: 1,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
  },
});
