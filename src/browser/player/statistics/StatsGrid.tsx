/*
 * Lays out a titled card of statistic tiles, four to a row. The ids in `stats` are looked up in
 * the catalogue, statisticTile turns each entry found into the props of a tile, and
 * PlayerMainSingleStat draws it. The strategy and the open auction come from the store, since they
 * decide which field of the record holds a price.
 */
import { alpha, type ImageProps, readableWidth, theme, useViewport, View, ViewHeader } from '@/components/MD';
import { advancedStats, type StatisticId } from '@/players/catalogue/advancedStats';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats, StatisticBounds } from '@/store/records/players';
import { PlayerMainSingleStat } from './PlayerMainSingleStat';
import { type GridType, peersOf, statisticTile } from './statisticTile';

interface StatsGridProps {
  /** In display order; an empty text keeps a place free. */
  stats: readonly (StatisticId | '')[];
  title: string;
  icon?: ImageProps['src'];
  player: PlayerWithStats;
  /** The bounds of the player's role in the season. */
  minMax: StatisticBounds | undefined;
  /** Everybody in the season. */
  players: readonly PlayerWithStats[];
  type: GridType;
  isMantra: boolean;
}

const COLUMNS = 4;

export function StatsGrid({ stats, title, icon, players, ...shown }: StatsGridProps) {
  const width = readableWidth(useViewport().width);
  const strategy = useAppSelector((state) => state.strategy.strategy);
  const auction = useAppSelector((state) => state.asta.astaPMAInfo);

  // Only places need the others; values never look at the peers, so the filtering of a whole
  // season is spared there.
  const peers = shown.type === 'ranking' ? peersOf(shown.player, players) : [];
  const context = { ...shown, peers, strategy, auction };
  const entries = Object.values(advancedStats()).flat();
  // An id that the catalogue lacks becomes a tile without props. It still takes its width, so the
  // tiles after it keep their columns.
  const tiles = stats.map((statistic) => {
    const entry = entries.find(({ id }) => id === statistic);
    return entry ? statisticTile(entry, context) : {};
  });
  // Ten tiles make Math.ceil(10 / 4) = 3 rows: places 0 to 3, 4 to 7, and a last row with 8 and 9
  // alone.
  const rows = Array.from({ length: Math.ceil(tiles.length / COLUMNS) }, (_, row) =>
    tiles.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );

  return (
    <View
      fullWidth
      pb={1}
      alignItems="center"
      overflowHidden
      borderRadius={theme.borders.borderRadius.card}
      backgroundColor={alpha('black', 0.7)}
    >
      <ViewHeader size="small" title={title} icon={icon} divider={false} />
      {rows.map((row, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
          key={index}
          direction="row"
          divider={alpha('white', 0.1)}
          maxWidth={width - 32}
        >
          {row.map((tile, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place
            <PlayerMainSingleStat key={place} {...tile} />
          ))}
        </View>
      ))}
    </View>
  );
}
