/*
 * Shows a row of chips and the chart of the chosen one. The list of charts depends on whether the
 * player is a goalkeeper, and each chart names the place in the series from which its data is
 * taken. Charts with bars bring their own settings, the other kind is a line with its own
 * tooltips.
 */
import { memo, useState } from 'react';
import { Chip, compare, View } from '@/components/MD';
import { Chart } from '@/components/MD/Chart/Chart';
import type { PlayerSeries } from '@/players/charts/createPlayerSeries';
import type { PlayerWithStats } from '@/store/records/players';
import { performanceCharts } from './performanceCharts';

interface PlayerMainChartsProps {
  player: PlayerWithStats;
  series: readonly PlayerSeries[];
}

/**
 * Taken from the list itself, so a chart added there is a valid choice here.
 */
type ChartId = ReturnType<typeof performanceCharts>[number]['id'];

/** A player's season match day by match day, one chart at a time. */
export const PlayerMainCharts = memo(function PlayerMainCharts({ player, series }: PlayerMainChartsProps) {
  const [selected, setSelected] = useState<ChartId>('fmv');
  const charts = performanceCharts(player.role === 'P');
  // A choice that the list for this role lacks falls back to the first chart. The chips therefore
  // compare with the chart found, not with the choice.
  const chart = charts.find(({ id }) => id === selected) ?? charts[0];
  // A missing series leaves all three undefined instead of throwing.
  const { data, matches, matches_quotazione } = series[chart.series] ?? {};
  return (
    <View fullWidth spacing={1}>
      <View direction="row" overflow="auto" spacing={1} px={1} py={0.75}>
        {charts.map(({ id, label }) => (
          <Chip
            key={id}
            label={label}
            isSelected={id === chart.id}
            onClick={() => setSelected(id)}
            height={32}
            px={1.5}
            fontSize={12}
            testID={`chart-${id}`}
          />
        ))}
      </View>
      <View direction="row" overflow="auto">
        {'bars' in chart ? (
          <Chart key={chart.id} {...chart.bars} data={data} tooltip={matches} height={200} />
        ) : (
          <Chart type="line" color="info" data={data} tooltip={matches_quotazione} height={200} />
        )}
      </View>
    </View>
  );
}, compare);
