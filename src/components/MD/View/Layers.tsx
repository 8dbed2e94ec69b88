/*
 * Builds a box that a single platform view cannot draw, by nesting one component for each thing
 * that the box asks for: keyboard room, animated height, blur, press, picture, gradient or
 * scrolling. `layersOf` picks the layers and fixes their order, and `Layers` wraps the children
 * from the inside out. The layers share one set of props, and each takes from `look` the part that
 * suits its element. `needsLayers` tells whether any of this is called for.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  View as PlatformView,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';
import { KeyboardRoom } from '@/platform/keyboardRoom';
import { GestureScrollView, tapsWhileTyping } from '@/platform/scrollers';
import { Image } from '../Image/Image';
import { transformStringDirectionGradientIntoArray } from '../styles/gradientDirection';
import type { BoxLook } from './boxLook';
import { touchableRole } from './semantics';
import type { BehaviourProps, LookProps, PassedOnProps } from './ViewProps';

/**
 * What each layer is given; `passed` is empty for all but the one that receives the caller's
 * platform props.
 */
interface LayerProps {
  box: LookProps & BehaviourProps;
  look: BoxLook;
  passed: PassedOnProps;
  children: ReactNode;
}

type Layer = ComponentType<LayerProps>;

const scrolls = ({ scrollable, overflow }: LookProps) => scrollable || overflow === 'auto';
const hasGradient = ({ gradient, backgroundColor2 }: LookProps) => Boolean(gradient || backgroundColor2);

/** Whether the box is more than one plain platform view. */
export function needsLayers(box: LayerProps['box']): boolean {
  return Boolean(
    box.clickable ||
      hasGradient(box) ||
      scrolls(box) ||
      box.backgroundImage ||
      box.blur ||
      box.animated ||
      box.avoidKeyboard,
  );
}

/** Outermost first. */
function layersOf(box: LayerProps['box']): Layer[] {
  // The picture, the keyboard room and the animated height do not count here. The first two leave
  // the box's look undrawn, so a plain view has to carry it.
  const isPlain = !(box.blur || box.clickable || hasGradient(box) || scrolls(box));
  // A picture in an animated box is left to `HeightLayer`, which lets it follow the height. The
  // list never comes out empty: a box that is not plain has blur, press, gradient or one of the
  // two scrollers.
  const layers: [Layer, unknown][] = [
    [KeyboardLayer, box.avoidKeyboard],
    [HeightLayer, box.animated],
    [PlainLayer, isPlain],
    [BlurLayer, box.blur],
    [TouchableLayer, box.clickable],
    [PictureLayer, box.backgroundImage && !box.animated],
    [GradientLayer, hasGradient(box)],
    [ScrollLayer, scrolls(box) && !box.bottomModal],
    [SheetScrollLayer, scrolls(box) && box.bottomModal],
  ];
  return layers.filter(([, wanted]) => wanted).map(([layer]) => layer);
}

const nothing: PassedOnProps = {};

/**
 * A box of several platform elements, each inside the one before and each with the whole style. What the
 * caller means for the platform (`testID`, `onLayout`) goes to one: what can be pressed, else the outermost.
 */
export function Layers({ box, look, passed, children }: LayerProps) {
  const layers = layersOf(box);
  // Has to be chosen before the loop, because `reverse()` turns `layers` itself round and
  // `layers[0]` would then be the innermost.
  const receiver = box.clickable ? TouchableLayer : layers[0];
  let content = children;
  // Starts with the innermost layer. A clickable box with a gradient has [TouchableLayer,
  // GradientLayer]: the children are put into the gradient first, then that into the touchable,
  // which gets `passed`.
  for (const Layer of layers.reverse()) {
    content = (
      <Layer box={box} look={look} passed={Layer === receiver ? passed : nothing}>
        {content}
      </Layer>
    );
  }
  return content;
}

/**
 * Moves the height between `startHeight` and `endHeight` whenever `animationStarter` turns on or
 * off.
 */
function HeightLayer({ box, look, passed, children }: LayerProps) {
  const { animationSpeed = 300, startHeight = 0, endHeight = 0, backgroundImage } = box;
  const opened = Boolean(box.animationStarter);
  // Created once and kept across renders. It starts at 0, so a box that is open from the beginning
  // still unfolds when it mounts.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver cannot animate `height`, hence `useNativeDriver: false`.
    Animated.timing(progress, {
      toValue: opened ? 1 : 0,
      duration: animationSpeed,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    }).start();
  }, [progress, opened, animationSpeed]);

  // With heights of 40 and 200, a progress of 0.5 gives 120.
  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [startHeight, endHeight] });
  // The look comes after the animated height, so a `height` in the look would override it.
  return (
    <Animated.View {...passed} style={[{ height }, look.style]}>
      {backgroundImage ? (
        <Animated.View style={[styles.heightPicture, { height }]}>
          <Image src={backgroundImage} width="100%" height="100%" />
        </Animated.View>
      ) : null}
      {children}
    </Animated.View>
  );
}

function PlainLayer({ look, passed, children }: LayerProps) {
  return (
    <PlatformView {...passed} style={look.style}>
      {children}
    </PlatformView>
  );
}

/** The platforms' blur runs from 1 to 100; in the browser a fifth of it is the radius in px. */
const BLUR_STEP = 5;

function BlurLayer({ box, look, passed, children }: LayerProps) {
  // Without `blurAmount` the intensity is 7 * 5 = 35, which is a radius of 7 px in the browser.
  return (
    <BlurView {...passed} tint="dark" intensity={(box.blurAmount ?? 7) * BLUR_STEP} style={look.style}>
      {children}
    </BlurView>
  );
}

function TouchableLayer({ box, look, passed, children }: LayerProps) {
  // `passed` is spread first, so the role, the press handler and the style set below win over
  // anything of the same name in it.
  return (
    <TouchableOpacity
      {...(passed as TouchableOpacityProps)}
      accessibilityRole={touchableRole(passed.role)}
      activeOpacity={box.activeOpacity ?? 0.8}
      onPress={box.onClick}
      style={look.style}
    >
      {children}
    </TouchableOpacity>
  );
}

/**
 * Takes neither the look nor the platform props; the layers around it carry those.
 */
function PictureLayer({ box, children }: LayerProps) {
  return (
    <Image
      src={box.backgroundImage}
      width="100%"
      height="100%"
      resizeMode={box.resizeMode}
      style={box.imageStyle}
    >
      {children}
    </Image>
  );
}

function GradientLayer({ box, look, passed, children }: LayerProps) {
  const { start, end } = transformStringDirectionGradientIntoArray(box.gradientDirection ?? 'bottom right');
  return (
    <LinearGradient {...passed} colors={look.gradientColors} start={start} end={end} style={look.style}>
      {children}
    </LinearGradient>
  );
}

/**
 * The look is split in two: limits such as `maxHeight` belong to the scroller, padding to the
 * content that moves in it. Bouncing follows the scrolling direction, and `blockScroll` turns it
 * off. A throttle of 16 ms lets `onScroll` report about once a frame at 60 frames a second.
 */
function scrollProps({ box, look, passed }: LayerProps) {
  const horizontal = box.direction === 'row';
  return {
    ...passed,
    horizontal,
    alwaysBounceHorizontal: horizontal && !box.blockScroll,
    alwaysBounceVertical: !horizontal && !box.blockScroll,
    bounces: !box.blockScroll,
    showsHorizontalScrollIndicator: false,
    showsVerticalScrollIndicator: false,
    style: look.scrollerStyle,
    contentContainerStyle: look.scrolledStyle,
    onScroll: box.handleScroll,
    scrollEventThrottle: 16,
  };
}

function ScrollLayer(layer: LayerProps) {
  return <GestureScrollView {...scrollProps(layer)}>{layer.children}</GestureScrollView>;
}

/**
 * Inside a bottom sheet the library's own scroller is needed, which settles between scrolling the
 * content and dragging the sheet.
 */
function SheetScrollLayer({ box, look, passed, children }: LayerProps) {
  return (
    <BottomSheetScrollView
      {...tapsWhileTyping}
      {...passed}
      horizontal={box.direction === 'row'}
      style={look.scrollerStyle}
      contentContainerStyle={look.scrolledStyle}
    >
      {children}
    </BottomSheetScrollView>
  );
}

/** Of the box's look it has nothing: a style of its own would move the one inside. */
const KeyboardLayer = ({ passed, children }: LayerProps) => (
  <KeyboardRoom {...passed}>{children}</KeyboardRoom>
);

/**
 * Taken out of the flow, so that the picture lies behind the children and does not push them down.
 */
const styles = StyleSheet.create({
  heightPicture: { position: 'absolute', top: 0, width: '100%' },
});
