/*
 * Draws a season as a row of circles, one for each match day, and on request a legend below. The
 * colour of a day and the entries of the legend come from the presence functions; both parts are
 * drawn with the same Dot.
 */
import type { ReactNode } from 'react';
import { radiusOf, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import type { GamestatsRow } from '@/store/records/playerFile';
import { type PresenceColor, presenceColor, presenceLegend } from './presence';

interface IconsFillProps {
  series?: readonly GamestatsRow[];
  /** The last match day shown. */
  max?: number;
  /** Of the circles, in px. */
  size?: number;
  /**
   * Of the match day, and so without effect unless numbers are shown.
   */
  fontSize?: number;
  /** Whether the circles hold their match day. */
  showNumber?: boolean;
  /**
   * Whether the colours are explained and counted below; the whole series goes into that, whatever
   * the last day shown is.
   */
  legend?: boolean;
}

/** One circle for each match day, coloured by how the player took part. */
export function IconsFill({
  series = [],
  max = 0,
  size = 22,
  fontSize = theme.typography.size.xs,
  showNumber = false,
  legend = false,
}: IconsFillProps) {
  // With a max of 3 the days are 1, 2 and 3; with the default of 0 no circle is drawn. Days are
  // counted rather than taken from the series, so one without a row keeps its circle, and its
  // colour is chosen for undefined.
  const days = Array.from({ length: max }, (_, index) => index + 1);
  return (
    <View spacing={2}>
      <View direction="row" wrap spacing={0.5}>
        {days.map((day) => (
          <Dot key={day} color={presenceColor(series.find((row) => row.day === day))} size={size}>
            {showNumber ? (
              <Typography color="white" weight={600} fontSize={fontSize}>
                {day}
              </Typography>
            ) : null}
          </Dot>
        ))}
      </View>
      {legend ? <Legend series={series} /> : null}
    </View>
  );
}

/**
 * The label serves as key, so presenceLegend must give each label once.
 */
function Legend({ series }: { series: readonly GamestatsRow[] }) {
  return (
    <View direction="row" wrap spacing={1.5}>
      {presenceLegend(series).map(({ color, label, count }) => (
        <View key={label} direction="row" alignItems="center" spacing={0.5}>
          <Dot color={color} size={12} />
          <Typography variant="body2">{`${count} ${startCase(translation.t(label))}`}</Typography>
        </View>
      ))}
    </View>
  );
}

interface DotProps {
  color: PresenceColor;
  size: number;
  /**
   * Left out in the legend, where the circle is a mere sample of its colour.
   */
  children?: ReactNode;
}

function Dot({ color, size, children }: DotProps) {
  // Grey is a plain background from the palette; any other colour is handed on as the name of a
  // gradient.
  const fill = color === 'grey' ? { backgroundColor: theme.palette.colors.grey[500] } : { gradient: color };
  return (
    <View {...fill} centerCenter borderRadius={radiusOf(size / 2)} style={{ width: size, height: size }}>
      {children}
    </View>
  );
}
