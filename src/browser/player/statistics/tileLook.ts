import { buildColor, darken } from '@/components/MD';
import { normalize, roundTo } from '@/plain/numbers';
import { getWitchColor } from '@/players/bounds/getWitchColor';

export interface SingleStatProps {
  /** The field of the player's record. */
  id?: string;
  /** Without one the tile is an empty place. */
  name?: string;
  /** Explains the value when the tile is pressed; the name by default. */
  title?: string;
  /** Or, with the type "ranking", the player's place. */
  value?: number | string | null;
  append?: string;
  preappend?: string;
  type?: 'allStats' | 'ranking';
  /** Between these the colour runs from bad to good. */
  min?: number | null;
  max?: number | null;
  skipColor?: boolean;
}

/** Both ends of the tile's gradient, dark enough for the text on it. */
export function tintOf({ id = '', value, type = 'allStats', min, max, skipColor }: SingleStatProps) {
  const place = typeof value === 'number' ? normalize(value, min, max, 2) : undefined;
  const color = (isPartner: boolean) =>
    buildColor(place, isPartner, type, skipColor, min, max, false, getWitchColor(id));
  const [main, partner] = [color(false), color(true)];
  return main && partner ? ([darken(main, 0.6), darken(partner, 0.6)] as const) : undefined;
}

export function statisticText(props: SingleStatProps): string {
  const { name, value, type, min, max, preappend = '', append = '' } = props;
  const isAlone = type === 'ranking' && min === max;
  if (value == null || isAlone) return name ? '-' : '';
  return `${preappend}${typeof value === 'number' ? roundTo(value, 2) : value}${append}`;
}
