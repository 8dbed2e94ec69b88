import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CircularProgress, choicesFirst, Image, mainColor, PlatformView, rgba, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { type GradientColors, type LayerColors, layerColors } from './layerColors';
import { PitchLines } from './PitchLines';
import { usePageTop } from './pageTop';
import { Toolbar, type ToolbarProps } from './Toolbar';

interface MainLayoutProps extends LayerColors, Omit<ToolbarProps, 'title' | 'style' | 'onBackTestID'> {
  children?: ReactNode;
  /** The screen's route; its parameter `from` names the page that the back control leads to. */
  route?: { params?: object };
  /** Leaves the back control without its label. */
  hidePrevPage?: boolean;
  /** Draws the picture as a strip of this height above the content, in px. */
  backgroundImageHeight?: number;
  /** Where the colours of the layer over the picture stand, from 0 to 1. */
  gradientLocations?: LinearGradientProps['locations'];
  /** A line under the toolbar. */
  divider?: boolean;
  /** Covers the page and catches every touch. */
  loading?: unknown;
  withoutTopSafeArea?: boolean;
  withoutBottomSafeArea?: boolean;
  bodyZIndex?: number;
  /** Every page fills the window and spans its width; some say so. */
  flex1?: boolean;
  freeWidth?: boolean;
  onlyNavbar?: boolean;
}

/** How far the toolbar reaches into the status bar's area, in px. */
const TOOLBAR_OVERLAP = 8;

/** The frame of every page: background, safe areas, toolbar with the way back, loading overlay. */
export function MainLayout({
  children,
  route,
  navigation,
  hidePrevPage = false,
  customButtonAction,
  toolbarZIndex = 100,
  backgroundImage,
  backgroundImageHeight,
  gradientLocations,
  divider = true,
  loading,
  withoutTopSafeArea = false,
  withoutBottomSafeArea = false,
  bodyZIndex,
  ...others
}: MainLayoutProps) {
  const { bottom } = useSafeAreaInsets();
  const top = usePageTop();
  const from = route?.params && 'from' in route.params ? String(route.params.from ?? '') : '';
  const title = hidePrevPage ? undefined : from || translation.t('back_button_label');
  const hasToolbar = Boolean(navigation || customButtonAction || from);
  const hasStrip = Boolean(backgroundImageHeight);
  const marginTop = withoutTopSafeArea || hasStrip ? 0 : Math.max(0, top - TOOLBAR_OVERLAP);

  return (
    <PlatformView style={styles.page} {...choicesFirst}>
      {Boolean(backgroundImage) && !hasStrip && (
        <PlatformView style={StyleSheet.absoluteFill}>
          <Image src={backgroundImage} width="100%" height="100%" />
        </PlatformView>
      )}
      {backgroundImageHeight ? (
        <Image src={backgroundImage} width="100%" height={backgroundImageHeight} />
      ) : null}
      <Layer colors={layerColors({ backgroundImage, ...others })} locations={gradientLocations}>
        {!backgroundImage && others.backgroundColor === undefined && <PitchLines />}
        <PlatformView style={[styles.fill, { marginTop, marginBottom: withoutBottomSafeArea ? 0 : bottom }]}>
          {hasToolbar && (
            <Toolbar
              title={title}
              navigation={navigation}
              onBack={others.onBack}
              noText={others.noText}
              customButtonAction={customButtonAction}
              alignCustomButton={others.alignCustomButton}
              toolbarZIndex={toolbarZIndex}
              style={hasStrip && [styles.overPicture, { paddingTop: top }]}
              onBackTestID={`navigationID-${title ?? 'hide-prev-page'}`}
            />
          )}
          {divider && <PlatformView style={styles.divider} />}
          <PlatformView style={[styles.fill, { zIndex: bodyZIndex }]}>{children}</PlatformView>
        </PlatformView>
      </Layer>
      {Boolean(loading) && (
        <PlatformView style={styles.overlay} aria-modal>
          <CircularProgress size="large" />
        </PlatformView>
      )}
    </PlatformView>
  );
}

interface LayerProps {
  colors: GradientColors;
  locations: LinearGradientProps['locations'];
  children: ReactNode;
}

function Layer({ colors, locations, children }: LayerProps) {
  const [first, second, ...others] = colors.map((color) => mainColor(theme.palette, color));
  if (!first || !second) return null;
  if (first === second && others.length === 0) {
    return <PlatformView style={[styles.fill, { backgroundColor: first }]}>{children}</PlatformView>;
  }
  return (
    <LinearGradient colors={[first, second, ...others]} locations={locations} style={styles.fill}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.black.main },
  fill: { flex: 1 },
  divider: { height: 1, backgroundColor: rgba('#eee', 0.2) },
  overPicture: { backgroundColor: rgba('black', 0.6) },
  overlay: {
    position: 'absolute',
    inset: 0,
    zIndex: 200,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rgba('black', 0.6),
  },
});
