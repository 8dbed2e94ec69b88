/*
 * Draws a short text in the middle of a rounded hexagon, coloured by the state of the day. The
 * flags go through colours(), which settles fill and letters as a pair, while the outline is
 * picked apart from them. The hexagon is laid out absolutely behind the text, so it takes no room
 * and the box centres the text alone.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, Typography, type TypographyProps, theme } from '@/components/MD';
import { Hexagon } from './Hexagon';

interface GameWeekBadgeProps {
  /**
   * Up to three letters keep the size of their variant. A longer text is set at 0.28 of the
   * badge's size, about 15.7 px in a badge of 56 px.
   */
  text: string;
  /** In px. */
  size?: number;
  backgroundColor?: string;
  strokeColor?: string;
  textColor?: string;
  textVariant?: TypographyProps['variant'];
  selected?: boolean;
  disabled?: boolean;
  completed?: boolean;
}

export const DARK = '#211C3E';
/** In px. */
export const BADGE_SIZE = 56;

const { success, contrast } = theme.palette;

/** How many letters have room at their usual size. */
const ROOM = 3;

/** A match day in a hexagon. */
export function GameWeekBadge({
  text,
  size = BADGE_SIZE,
  backgroundColor = DARK,
  strokeColor = contrast.main,
  textColor = contrast.main,
  textVariant = 'h5',
  selected = false,
  disabled = false,
  completed = false,
}: GameWeekBadgeProps) {
  // A completed day keeps this outline when it is selected too; a disabled one gets the background
  // colour instead, so that no edge stands out.
  const stroke = completed ? success.main : strokeColor;
  // The order of the tests is the precedence: disabled beats selected, and selected beats
  // completed. Selecting swaps the colours, so the outline's colour fills the hexagon and the
  // background's colour writes the text.
  function colours(): [fill: string, color: string] {
    if (disabled) return [backgroundColor, 'textSecondary'];
    if (selected) return [strokeColor, backgroundColor];
    return completed ? [success.main, 'white'] : [backgroundColor, textColor];
  }
  const [fill, color] = colours();
  return (
    <PlatformView style={[styles.badge, { width: size, height: size }]}>
      <Hexagon
        width={size}
        height={size}
        strokeWidth={1}
        fill={fill}
        strokeColor={disabled ? backgroundColor : stroke}
        style={StyleSheet.absoluteFill}
      />
      <Typography
        variant={textVariant}
        fontSize={text.length > ROOM ? 0.28 * size : undefined}
        weight={700}
        color={color}
        style={selected ? undefined : styles.text}
      >
        {text}
      </Typography>
    </PlatformView>
  );
}

const styles = {
  badge: { alignItems: 'center', justifyContent: 'center' },
  text: { textShadowColor: 'black', textShadowRadius: 3 },
} as const;
