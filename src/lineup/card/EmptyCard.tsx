/*
 * Draws a free place in one of three ways: a large plus on a picture, a label in a dashed frame,
 * or an empty shirt with a small plus on it. `emptyType` is checked first and `showLabel` second,
 * so the props of the other looks have no effect.
 */
import { StyleSheet } from 'react-native';
import { assets, teams } from '@/assets';
import {
  Icon,
  Image,
  mainColor,
  PlatformView,
  rgba,
  Typography,
  type TypographyProps,
  theme,
} from '@/components/MD';
import { cardShadow } from './cardShadow';

/** All sizes are in px. */
export interface EmptyCardProps {
  /** A large plus on a frame, in place of a shirt. */
  emptyType?: 'PLUS';
  /**
   * Side of the square, used for width and height in each look.
   */
  emptySize?: number;
  /** Of the shirt. */
  emptyImageHeight?: number;
  emptyImageWidth?: number;
  /** Of the large plus. */
  iconSize?: number;
  /** Writes the label in place of the shirt. */
  showLabel?: boolean;
  /**
   * Written only with `showLabel` and without the large plus.
   */
  label?: string;
  textColor?: TypographyProps['color'];
  /**
   * Resolved through the palette by `mainColor`; the large plus ignores it.
   */
  backgroundColor?: string;
}

/** A place that is still free. */
export function EmptyCard({
  emptyType,
  emptySize = 75,
  emptyImageHeight = 53,
  emptyImageWidth,
  iconSize = 40,
  showLabel = false,
  label,
  textColor,
  backgroundColor = rgba('white', 0.2),
}: EmptyCardProps) {
  // Depends on a prop, so it cannot stand in the static styles.
  const square = { width: emptySize, height: emptySize };
  // Returns before label and colours are looked at.
  if (emptyType === 'PLUS') {
    return (
      <PlatformView style={[styles.square, square]}>
        <PlatformView style={StyleSheet.absoluteFill}>
          <Image src={assets.general.empty_slot} width="100%" height="100%" />
        </PlatformView>
        <Icon name="add_circle" fontSize={iconSize} color="white" sx={styles.plus} />
      </PlatformView>
    );
  }
  return (
    <PlatformView
      style={[
        styles.square,
        showLabel && styles.framed,
        square,
        { backgroundColor: mainColor(theme.palette, backgroundColor) },
      ]}
    >
      {showLabel ? (
        <Typography variant="h8" align="center" color={textColor}>
          {label}
        </Typography>
      ) : (
        <>
          <Image
            src={teams.shirts.empty_full}
            width={emptyImageWidth}
            height={emptyImageHeight}
            resizeMode="contain"
          />
          <PlatformView style={styles.add}>
            <Icon src={assets.icons.dark.add} fontSize={28} opacity={0.7} />
          </PlatformView>
        </>
      )}
    </PlatformView>
  );
}

/**
 * `add` takes the small plus out of the layout, so that it lies over the shirt, centred by
 * `square`, and does not push it aside.
 */
const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    boxShadow: cardShadow,
  },
  /** As the picture of an empty place is. */
  framed: { borderWidth: 2, borderStyle: 'dashed', borderColor: theme.palette.primary.focus },
  plus: {
    textShadowColor: 'rgba(0, 0, 0, 0.8)',
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 3,
  },
  add: { position: 'absolute' },
});
