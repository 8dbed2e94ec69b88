/*
 * Draws a pressable pill with the current statistic's label and a down arrow, and hands each press
 * to `onClick`, keeping no state of its own.
 */
import { Icon, rgba, Typography, theme, View } from '@/components/MD';
import type { StatisticChoice } from '@/store/records/requests';

interface StatisticButtonProps {
  /**
   * Its `name` wins over its `title`, which steps in when the name is null or undefined. Without a
   * statistic, the pill stays pressable and has just the arrow.
   */
  statistic?: StatisticChoice;
  onClick: () => void;
}

/** By what the ranking goes. A press lets one choose. */
export function StatisticButton({ statistic, onClick }: StatisticButtonProps) {
  return (
    <View
      clickable="highlight"
      role="button"
      onClick={onClick}
      direction="row"
      alignItems="center"
      justify="space-between"
      spacing={1}
      minHeight={44}
      px={1.5}
      borderRadius={theme.borders.borderRadius.lg}
      backgroundColor={rgba('black', 0.5)}
      style={{ minWidth: 150, flexShrink: 1 }}
      testID="ranking-statistic"
    >
      <Typography noWrap weight={600} style={{ flexShrink: 1 }}>
        {statistic?.name ?? statistic?.title}
      </Typography>
      <Icon name="expand_more" fontSize={20} color={theme.palette.text.secondary} />
    </View>
  );
}
