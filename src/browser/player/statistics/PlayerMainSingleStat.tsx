import { readableWidth, Tooltip, Typography, useViewport, View } from '@/components/MD';
import { translation } from '@/i18n';
import { fittingLabel } from '@/lineup/card/names';
import { type SingleStatProps, statisticText, tintOf } from './tileLook';

/** A figure of a player, or his place by it; a press explains it. */
export function PlayerMainSingleStat(props: SingleStatProps) {
  const { name = '', title = name, type } = props;
  const width = (readableWidth(useViewport().width) - 64) / 4;
  const tint = tintOf(props);
  return (
    <Tooltip title={type === 'ranking' && name ? translation.t('player_statistic_position_text') : title}>
      <View
        alignItems="center"
        {...(tint && { backgroundColor: tint[0], backgroundColor2: tint[1], gradientDirection: 'bottom' })}
        // The figures of a row stand level, whether their names take one line or two.
        pt={0.75}
        style={{ height: 53, width }}
      >
        <Typography variant="h6">{statisticText(props)}</Typography>
        <Typography
          variant="caption"
          color="textSecondary"
          align="center"
          {...fittingLabel(name, width - 2, 10)}
        >
          {name}
        </Typography>
      </View>
    </Tooltip>
  );
}
