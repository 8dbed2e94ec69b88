/*
 * Stacks an optional `Glow` and the medal's picture in one square box. `height` sizes all three
 * alike, and `level` affects only the glow. The glow is rendered first so that the picture is
 * painted over it.
 */
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { Image, type ImageProps, PlatformView } from '@/components/MD';
import { settings } from '@/settings';
import { Glow } from './Glow';

interface CreatorBadgeProps extends Pick<ImageProps, 'grayscale' | 'resizeMode'> {
  src?: string;
  /** In px. */
  height?: number;
  /** Out of the flow of what holds it. */
  absolute?: boolean;
  /** The glow in the colour of the level. */
  shadow?: boolean;
  /** 1 to 4: how good the creator is. */
  level?: number;
  /**
   * Fades the whole box, glow included.
   */
  opacity?: number;
  /**
   * Applied after the box's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
}

/**
 * Level 4 has no entry and falls back to `BEST`. So does a missing level, which is looked up as 0;
 * it keeps the full opacity, while an explicit 0 gets half.
 */
const glows: Readonly<Record<number, string | undefined>> = { 1: '#54EC1F', 2: '#541FEC', 3: '#EC1F1F' };
const BEST = '#EC8D1F';
/** The easiest creators shine less. */
const faint = [0, 1];

/** A creator's medal. */
export function CreatorBadge({
  src = settings.usualMedalUrl,
  height = 164,
  absolute = true,
  shadow = true,
  level,
  opacity,
  grayscale,
  resizeMode,
  style,
  'aria-label': label,
}: CreatorBadgeProps) {
  const box: ViewStyle = {
    minWidth: height,
    minHeight: height,
    opacity,
    alignItems: 'center',
    ...(absolute && { position: 'absolute' }),
  };
  // Keeps flex layout from squeezing the picture below its `height`.
  const picture: StyleProp<ImageStyle> = { flexShrink: 0 };
  return (
    <PlatformView style={[box, style]} {...(label && { accessible: true, role: 'img', 'aria-label': label })}>
      {shadow ? (
        <Glow
          size={height}
          color={glows[level ?? 0] ?? BEST}
          opacity={level !== undefined && faint.includes(level) ? 0.5 : 1}
        />
      ) : null}
      <Image
        src={src}
        newLibrary
        width={height}
        height={height}
        grayscale={grayscale}
        resizeMode={resizeMode}
        style={picture}
      />
    </PlatformView>
  );
}
