import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { CircularProgress } from '../CircularProgress/CircularProgress';
import { appear } from '../styles/appear';
import { Transition, type TransitionProps } from '../Transition/Transition';
import { useDelay } from '../Transition/useDelay';
import { theme } from '../theme/theme';
import { View } from '../View/View';

export interface LazyLoadingProps extends Pick<TransitionProps, 'type' | 'sx'> {
  children?: ReactNode;
  /** Whether what the children show is there. */
  ready?: boolean;
  /** In ms. */
  delay?: number;
  /** Draws the children unseen while the delay runs, so that they stand there when it has passed. */
  drawAhead?: boolean;
  /** What stands in the children's place meanwhile; only "circular" draws anything. */
  loading?: 'none' | 'circular' | 'skeleton';
  /** Of the spinner's box, in px. */
  minHeight?: number;
  flex?: boolean;
  flex1?: boolean;
  flexGrow?: boolean;
  flexShrink?: boolean;
  onDelayComplete?: () => void;
}

/** Holds back a page's body until its data is there and the delay has passed. */
export function LazyLoading({
  children,
  ready = false,
  delay = 0,
  drawAhead = false,
  loading = 'none',
  minHeight = 400,
  type,
  flex,
  flex1,
  flexGrow,
  flexShrink,
  sx,
  onDelayComplete,
}: LazyLoadingProps) {
  const delayPassed = useDelay(delay, onDelayComplete);

  // Nothing then waits for a timer, which would run late while the children are being drawn.
  const [comesInAlone, setComesInAlone] = useState(ready && drawAhead);
  if (comesInAlone && !ready) setComesInAlone(false);

  const isShown = ready && delayPassed;
  const isDrawn = isShown || (ready && drawAhead);
  const { layout } = theme;
  const box = [
    { maxWidth: '100%' as const },
    flex && layout.flex,
    flex1 && layout.flex1,
    flexGrow && layout.flexGrow,
    flexShrink && layout.flexShrink,
    sx,
  ];
  return (
    <>
      {isDrawn ? (
        <Transition type={type} in={isShown || comesInAlone} delay={comesInAlone ? delay : 0} sx={box}>
          {children}
        </Transition>
      ) : null}
      {loading === 'circular' && !isShown ? (
        <View flex1 centerCenter minHeight={minHeight} style={isDrawn && StyleSheet.absoluteFill}>
          <Animated.View style={comesInAlone && { ...disappear, animationDelay: delay }}>
            <CircularProgress />
          </Animated.View>
        </View>
      ) : null}
    </>
  );
}

const disappear = {
  animationName: appear,
  animationDirection: 'reverse',
  animationDuration: 100,
  animationFillMode: 'forwards',
} as const;
