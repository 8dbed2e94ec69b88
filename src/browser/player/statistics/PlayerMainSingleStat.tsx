import { readableWidth, Tooltip, Typography, useViewport, View } from '@/components/MD';
import { translation } from '@/i18n';
import { type SingleStatProps, statisticText, tintOf } from './tileLook';

/** A figure of a player, or his place by it; a press explains it. */
export function PlayerMainSingleStat(props: SingleStatProps) {
  const { name, title = name, type } = props;
  const width = readableWidth(useViewport().width);
  const tint = tintOf(props);
  return (
    <Tooltip title={type === 'ranking' && name ? translation.t('player_statistic_position_text') : title}>
      <View
        centerCenter
        px={0.5}
        {...(tint && { backgroundColor: tint[0], backgroundColor2: tint[1], gradientDirection: 'bottom' })}
        style={{ height: 53, width: (width - 64) / 4 }}
      >
        <Typography variant="h6">{statisticText(props)}</Typography>
        <Typography variant="caption" color="textSecondary" align="center" maxLines={1}>
          {name}
        </Typography>
      </View>
    </Tooltip>
  );
}
