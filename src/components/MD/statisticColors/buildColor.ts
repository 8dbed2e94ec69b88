import { darken } from '../colors/shades';
import { theme } from '../theme/theme';

/** Which end of a statistic's scale says something about a player. */
export type StatisticSign = 'positive' | 'negative' | 'both' | 'none';

/** "isText" takes a raw score from 0 to 10, every other type a value from 0 to 1. */
export type StatisticColorType = 'allStats' | 'ranking' | 'stats' | 'textStats' | 'isText';

type Tiers = readonly [low: string, middle: string, high: string];

/** Pastels, from bad to good. */
export const cellTiers: Tiers = ['#DFB8B8', '#DFDBB8', '#C3E2C6'];
const textTiers: Tiers = ['#7C3D3D', '#7C573D', '#36574E'];

/**
 * The colour of a statistic by its place on the scale of the role's players. Both null and false mean no
 * colour. A tile that runs between two colours asks twice, with and without `gradient`.
 */
export function buildColor(
  value: number | null | undefined,
  gradient?: boolean,
  type?: StatisticColorType | (string & Record<never, never>),
  disabled?: boolean,
  min?: number | null,
  max?: number | null,
  darker = false,
  sign: StatisticSign = 'none',
): string | null | false {
  if (value == null || disabled) return false;
  const variant = (name: 'success' | 'error') => {
    const { main, gradient: partner } = theme.palette[name];
    if (gradient) return darken(partner, 0);
    return darker ? darken(main, 0.3) : main;
  };

  switch (type) {
    case 'allStats':
    case 'ranking': {
      if (min === max) return false;
      const tier = tierOf(value, 0.35, 0.7);
      if (tier === 2 && (sign === 'positive' || sign === 'both')) return variant('success');
      if (tier === 0 && (sign === 'negative' || sign === 'both')) return variant('error');
      return false;
    }
    case 'stats':
      return colorOf(cellTiers, tierOf(value, 0.35, 0.7));
    case 'textStats':
      return colorOf(textTiers, tierOf(value, 0.35, 0.7));
    case 'isText':
      return colorOf(textTiers, tierOf(Math.max(0, value), 6, 7));
    default: {
      const tier = tierOf(value, 0.6, 0.9);
      if (tier === undefined) return false;
      return tier === 1 ? null : variant(tier === 2 ? 'success' : 'error');
    }
  }
}

/** Undefined for a value below the scale and for what is no number. */
function tierOf(value: number, middle: number, high: number): 0 | 1 | 2 | undefined {
  if (value >= high) return 2;
  if (value >= middle) return 1;
  return value >= 0 ? 0 : undefined;
}

function colorOf(tiers: Tiers, tier: 0 | 1 | 2 | undefined): string | false {
  return tier === undefined ? false : tiers[tier];
}
