import { type ImageContentFit, Image as Picture } from 'expo-image';
import { type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  type ImageStyle,
  View as PlatformView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { appear } from '../styles/appear';
import { type PictureSource, remoteUri } from './pictureSource';

export interface ImageProps {
  src?: PictureSource;
  /** Takes the place of `src`. */
  source?: PictureSource;
  width?: DimensionValue;
  /** Phones may give a box without one the height of the whole page, for the picture that fills it. */
  height: DimensionValue;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  /** A remote picture that appears by itself, without the fade, and that `grayscale` can turn grey. */
  newLibrary?: boolean;
  /** Shown when the picture cannot be loaded. */
  placeholder?: PictureSource;
  grayscale?: 0 | 1;
  /** Whether a remote picture fades in. */
  animated?: boolean;
  /** Pixels throughout, unlike the styles of the other controls. */
  style?: StyleProp<ImageStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
  testID?: string;
}

/** Without a text of its own, a browser may read the file's name out. What a picture says is in its control's name. */
const decorative = { accessibilityLabel: '' };

export function Image({
  src,
  source = src,
  height,
  width = height,
  resizeMode = 'cover',
  newLibrary = false,
  placeholder,
  grayscale,
  animated = true,
  style,
  children,
  testID,
}: ImageProps) {
  const wantedUri = remoteUri(source);
  const [failedUri, setFailedUri] = useState<string>();
  if (failedUri !== undefined && failedUri !== wantedUri) setFailedUri(undefined);
  const failed = failedUri !== undefined && failedUri === wantedUri;

  const shown = failed ? placeholder : source;
  const uri = remoteUri(shown);
  const contentFit: ImageContentFit = resizeMode === 'stretch' ? 'fill' : resizeMode;
  const handleError = () => setFailedUri(wantedUri);

  if (newLibrary && uri) {
    return (
      <Picture
        key={uri}
        {...decorative}
        source={uri}
        contentFit={contentFit}
        transition={300}
        onError={handleError}
        testID={testID}
        style={[{ width: width ?? '100%', height: height ?? '100%' }, grayscale ? styles.grey : null, style]}
      />
    );
  }

  const picture = { contentFit, testID, style, children };
  const frame = children && height === '100%' ? [styles.around, { width }] : { width, height };
  if (!uri) {
    return (
      <PlatformView style={frame}>
        <FilledPicture {...picture} source={shown} />
      </PlatformView>
    );
  }
  const remotePicture = <FilledPicture {...picture} source={uri} onError={handleError} />;
  const fade = typeof shown === 'string' ? styles.shortFade : styles.longFade;
  return (
    <PlatformView style={frame}>
      {animated ? (
        <Animated.View style={[children ? styles.around : styles.fill, fade]}>{remotePicture}</Animated.View>
      ) : (
        remotePicture
      )}
    </PlatformView>
  );
}

interface FilledPictureProps extends Pick<ImageProps, 'style' | 'children' | 'testID'> {
  source: PictureSource;
  contentFit: ImageContentFit;
  onError?: () => void;
}

/** A picture as large as its surroundings, or as its children where the surroundings set no size. */
function FilledPicture({ source, contentFit, onError, style, children, testID }: FilledPictureProps) {
  const picture = { ...decorative, source, contentFit, onError, recyclingKey: remoteUri(source) };
  if (!children) return <Picture {...picture} testID={testID} style={[styles.fill, style]} />;
  return (
    <PlatformView testID={testID} style={[styles.behind, style as StyleProp<ViewStyle>]}>
      <Picture {...picture} style={StyleSheet.absoluteFill} />
      {children}
    </PlatformView>
  );
}

const styles = {
  ...StyleSheet.create({
    fill: { width: '100%', height: '100%' },
    /** As high as what is drawn over the picture, where the surroundings set no height. */
    around: { width: '100%', flexGrow: 1 },
    behind: { flexGrow: 1, overflow: 'hidden' },
    grey: { filter: 'grayscale(1)' } as ImageStyle,
  }),
  /** For an address given as a text; one in a record takes the long fade. */
  shortFade: { animationName: appear, animationDuration: 300 },
  longFade: { animationName: appear, animationDuration: 500 },
};
