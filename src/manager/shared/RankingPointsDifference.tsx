/*
 * Shows a change in points as an arrow and a number without its sign, or as a dash if there was
 * none.
 */
import { Icon, Typography, View } from '@/components/MD';

interface RankingPointsDifferenceProps {
  value?: number | null;
  /** In px. */
  fontSize?: number;
}

/** How many ranking points were won or lost. */
export function RankingPointsDifference({ value, fontSize }: RankingPointsDifferenceProps) {
  // `null`, `undefined` and NaN all become 0 and end as the dash. -12 becomes a downward arrow and
  // "12".
  const change = Number(value) || 0;
  const color = change > 0 ? 'contrast' : 'error';
  return (
    <View direction="row" centerCenter minWidth={30}>
      {change ? (
        <Icon name={change > 0 ? 'arrow_drop_up' : 'arrow_drop_down'} fontSize={26} color={color} />
      ) : null}
      <Typography
        variant="h7"
        align="center"
        fontSize={fontSize}
        color={change ? color : 'textSecondary'}
        noWrap
      >
        {change ? Math.abs(change) : '-'}
      </Typography>
    </View>
  );
}
