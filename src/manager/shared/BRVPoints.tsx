/*
 * Shows a manager's ranking points beside a gem, with a default figure where there are none yet.
 */
import { assets } from '@/assets';
import { Icon, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';

interface BRVPointsProps {
  /**
   * Both null and undefined show 1000, while a real 0 stays 0.
   */
  points?: number | null;
  /** Names the unit behind the figure. */
  append?: boolean;
  /**
   * Changes the text variant only; the gem keeps its 12 px.
   */
  size?: 'medium' | 'small';
  /** For light grounds. */
  oppositeColor?: boolean;
}

/** What everybody starts with. */
const FIRST_POINTS = 1000;

/** Points of the general ranking. */
export function BRVPoints({ points, append = true, size = 'medium', oppositeColor = false }: BRVPointsProps) {
  const { colors, text } = theme.palette;
  return (
    <View direction="row" centerCenter spacing={0.5}>
      <Icon src={assets.icons.colored.gem} fontSize={12} resizeMode="contain" />
      <Typography
        variant={size === 'medium' ? 'h7' : 'h8'}
        color={oppositeColor ? text.opposite.secondary : colors.amber[500]}
        noWrap
      >
        {points ?? FIRST_POINTS}
        {append ? ` ${translation.t('point_acronym')}` : ''}
      </Typography>
    </View>
  );
}
