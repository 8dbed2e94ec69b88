import type { ViewStyle } from 'react-native';
import { fillUnder, rgba } from '../colors/shades';
import { type ColorName, mainColor, namedColors, type Palette, shadeOf } from '../theme/palette';

export type GroupType = 'toggle' | 'tab' | 'teams';

export interface GroupLookProps {
  type?: GroupType;
  /** Segments with a picture over a small label. */
  iconButtons?: boolean;
  /** A number is the height in px. */
  size?: 'small' | 'medium' | 'large' | number;
  /** Of one segment of the type "toggle", in px. */
  bottomWidth?: number;
  borderColor?: string;
  borderWidth?: number;
  /** In units of 4 px. */
  borderRadius?: number;
  backgroundColor?: string;
  iconButtonsBackground?: string;
  /** What slides under the selected segment. */
  selectorColor?: ColorName;
  /** What `selectorColor` runs to when it names no palette entry. */
  selectorColor2?: string;
}

/** What the segments leave of the control's width, in px. */
const SPARE_WIDTH = 5;
const RADIUS_UNIT = 4;

const heights = { small: 35, medium: 45, large: 50 };
const selectorHeights = { small: 26, medium: 37, large: 41 };
const tabLines = { small: 1, medium: 3, large: 5 };

const fillsWidth = ({ type, iconButtons }: GroupLookProps) => type === 'tab' || Boolean(iconButtons);

const ownWidth = ({ type, bottomWidth = 100 }: GroupLookProps) => (type === 'teams' ? 60 : bottomWidth);

/** Of one segment: its share of the room that the control got, if that is not enough for its own width. */
export function segmentWidth(props: GroupLookProps, segments: number, room: number): number {
  if (segments === 0) return 0;
  if (fillsWidth(props)) return room / segments;
  return Math.min(ownWidth(props), (room - SPARE_WIDTH) / segments);
}

function containerHeight({ type, iconButtons, size = 'medium' }: GroupLookProps): number {
  if (iconButtons) return 80;
  if (type === 'teams') return 58;
  return typeof size === 'number' ? size : heights[size];
}

export function containerLook(props: GroupLookProps, segments: number): ViewStyle {
  const { type, iconButtons, borderRadius = 2, borderWidth = 0.5 } = props;
  const isTab = type === 'tab';
  const border = isTab
    ? { borderTopWidth: iconButtons ? 0 : 1, borderBottomWidth: 1 }
    : { borderWidth, borderTopWidth: iconButtons ? 0 : borderWidth };
  return {
    width: fillsWidth(props) ? '100%' : segments * ownWidth(props) + SPARE_WIDTH,
    height: containerHeight(props),
    ...border,
    borderColor: props.borderColor ?? rgba('white', 0.4),
    borderRadius: isTab ? 0 : borderRadius * RADIUS_UNIT || 12,
    backgroundColor: iconButtons
      ? (props.iconButtonsBackground ?? namedColors.black.main)
      : props.backgroundColor,
  };
}

export function selectorLook({ type, size = 'medium', borderRadius = 2 }: GroupLookProps): ViewStyle {
  const place = type === 'tab' ? { bottom: 0 } : undefined;
  return { height: selectorHeight(type, size), borderRadius: borderRadius * RADIUS_UNIT || 10, ...place };
}

function selectorHeight(type: GroupLookProps['type'], size: NonNullable<GroupLookProps['size']>): number {
  if (type === 'teams') return 50;
  if (type === 'tab') return typeof size === 'number' ? 3 : tabLines[size];
  return typeof size === 'number' ? size - 5 : selectorHeights[size];
}

/** From top to bottom. */
export function selectorFill(palette: Palette, props: GroupLookProps): [string, string] {
  const { type, selectorColor = 'info', selectorColor2 = selectorColor } = props;
  if (type === 'teams') return ['white', 'white'];
  const from = mainColor(palette, selectorColor);
  const to = shadeOf(palette, selectorColor, 'gradient') ?? selectorColor2;
  // Of the type "tab" it is a line under the label.
  return type === 'tab' ? [from, to] : [underLabel(palette, from), underLabel(palette, to)];
}

const underLabel = ({ text }: Palette, fill: string) => fillUnder(text.primary, fill);
