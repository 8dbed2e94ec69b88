/*
 * Draws one tile of the home's grid as a button, filled either with the event's card or with plain
 * content such as a picture, a title or a countdown. `tileSize` gives the measures, which size the
 * button and are passed on to the event's card. Props that the button doesn't use itself travel on
 * to the plain tile as `content`. Label and badge lie over the body, outside the part that is
 * clipped.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import {
  alpha,
  CountDown,
  Image,
  type PictureSource,
  PlatformView,
  readableWidth,
  rgba,
  Typography,
  theme,
  View,
} from '@/components/MD';
import type { BRVEvent } from '@/store/records/game';
import { deadline } from './deadlines';
import { EventTile } from './EventTile';
import { FadingPictures } from './FadingPictures';
import { type TileSpacing, type TileSpan, tileSize } from './tileSize';

interface TileContent {
  title?: string;
  image?: PictureSource;
  /** Shows the time left to the home's deadline. */
  countDown?: boolean;
  /**
   * Ignored as soon as `animatedBackground` is given.
   */
  backgroundImage?: PictureSource;
  /** Fade into each other, in place of `backgroundImage`. */
  animatedBackground?: readonly PictureSource[];
  /** In place of picture, title and countdown. */
  children?: ReactNode;
}

interface SquaredButtonProps extends TileContent, TileSpacing {
  /**
   * Besides the measures, '2x2' marks the place of the event, which stays black while there is
   * none.
   */
  size?: TileSpan;
  onClick?: () => void;
  borderColor?: string;
  /** A glow in the border's colour. */
  shadow?: boolean;
  /** Makes the tile the event's card; null until the event has loaded. */
  event?: BRVEvent | Record<string, never> | null;
  /** A label in the corner. */
  banner?: boolean;
  /**
   * Shown only together with `banner`.
   */
  bannerLabel?: string;
  /**
   * Empty values, 0 and the string '0' show no badge, so a count can be passed as it is.
   */
  badge?: string | number | null;
  testID?: string;
}

/** A tile of the home's grid. */
export function SquaredButton({
  size = '1x1',
  onClick,
  borderColor = rgba('white', 0.2),
  shadow = false,
  event,
  banner = false,
  bannerLabel,
  badge,
  testID,
  externalPadding,
  internalPadding,
  verticalPadding,
  ...content
}: SquaredButtonProps) {
  const { width: windowWidth } = useWindowDimensions();
  // Reckoned from the readable width, not the window's, so tiles stop growing with the column on
  // wide screens.
  const measures = tileSize(size, readableWidth(windowWidth), {
    externalPadding,
    internalPadding,
    verticalPadding,
  });
  // Keeps plain content from flashing up before the event arrives. In a '2x2' tile null draws
  // nothing, an empty object falls back to the plain tile, and a filled one brings the event's
  // card.
  const isPlaceOfEvent = size === '2x2' && !event;
  return (
    <View
      clickable
      onClick={onClick}
      role="button"
      backgroundColor="black"
      borderRadius={5}
      borderWidth={1}
      borderStyle="solid"
      borderColor={borderColor}
      style={{
        ...measures,
        boxShadow: shadow ? `0 0 7px ${alpha(borderColor, 0.8)}` : theme.boxShadows.strong,
      }}
      testID={testID}
    >
      <PlatformView style={styles.body}>
        {isEvent(event) && <EventTile event={event} {...measures} />}
        {!isEvent(event) && !isPlaceOfEvent && <PlainTile {...content} />}
      </PlatformView>
      {banner ? (
        <PlatformView style={styles.corner}>
          <Typography fontSize={10} color="white" align="center">
            {bannerLabel}
          </Typography>
        </PlatformView>
      ) : null}
      {badge && badge !== '0' ? (
        <PlatformView style={styles.badge}>
          <Typography variant="h8" color="white">
            {badge}
          </Typography>
        </PlatformView>
      ) : null}
    </View>
  );
}

/**
 * An object without keys counts as no event. The first check has to stay in front, because
 * `Object.keys` throws on null.
 */
const isEvent = (event: SquaredButtonProps['event']): event is BRVEvent =>
  Boolean(event && Object.keys(event).length > 0);

/**
 * `children` replace picture, title and countdown but still lie over the background; null or
 * undefined brings the usual content back.
 */
function PlainTile({ title, image, countDown, backgroundImage, animatedBackground, children }: TileContent) {
  const { width: windowWidth } = useWindowDimensions();
  // A picture joined by a title or countdown sits in the middle. A title, countdown or picture by
  // itself goes to the bottom.
  const isCentred = Boolean(image && (title || countDown));
  // Spread into the countdown: a dark padded panel in windows wider than 500 px, no padding at 500
  // or less.
  const panel = windowWidth > 500 ? { backgroundColor: rgba('black', 0.85), p: 1 } : { p: 0 };
  return (
    <>
      {animatedBackground ? (
        <FadingPictures pictures={animatedBackground} />
      ) : (
        <PlatformView style={StyleSheet.absoluteFill}>
          <Image src={backgroundImage} width="100%" height="100%" />
        </PlatformView>
      )}
      {children ?? (
        <View
          flex1
          alignItems="center"
          justify={isCentred ? 'center' : 'flex-end'}
          spacing={0.5}
          pb={image || countDown ? 0 : 1}
        >
          {image ? <Image src={image} width={64} height={32} resizeMode="contain" /> : null}
          {title ? (
            <Typography variant="h8" noWrap align="center">
              {title}
            </Typography>
          ) : null}
          {countDown ? <CountDown deadline={deadline} labelVariant="body3" {...panel} /> : null}
        </View>
      )}
    </>
  );
}

const { error } = theme.palette;

/**
 * The body's radius is the button's 5 units of 4 px less its border of 1 px, so 19 follows the
 * inside of the frame. The badge's negative offsets let it stick out of the tile, which works
 * because it isn't a child of the clipping body.
 */
const styles = StyleSheet.create({
  body: { flex: 1, borderRadius: 19, overflow: 'hidden' },
  corner: {
    position: 'absolute',
    top: 2,
    right: 4,
    paddingHorizontal: 4,
    borderRadius: 3.2,
    backgroundColor: error.main,
  },
  badge: {
    position: 'absolute',
    top: -10,
    right: -5,
    minWidth: 20,
    minHeight: 20,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: error.main,
  },
});
