import { useState } from 'react';
import { View as PlatformView, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Inert } from '@/platform/inert';
import { Collapsible } from '../Accordion/Collapsible';
import { appear } from '../styles/appear';
import type { KitStyle } from '../styles/KitStyle';
import { mergeObjects } from '../styles/mergeObjects';
import { scaleStyle } from '../styles/processStyle';
import { useDelay } from './useDelay';

export interface TransitionProps extends Omit<ViewProps, 'style'> {
  /** "slide" draws nothing. */
  type?: 'fade' | 'collapse' | 'slide';
  in?: boolean;
  /** How long the fade takes, in ms. */
  timeout?: number;
  /** How long after their creation the children may come in, in ms. */
  delay?: number;
  sx?: KitStyle<ViewStyle>;
}

/** Brings its children in. Faded-in children stay; unfolded ones fold away again when `in` turns false. */
export function Transition({
  type = 'fade',
  in: wanted = false,
  timeout = 300,
  delay = 0,
  sx,
  children,
  ...boxProps
}: TransitionProps) {
  const delayPassed = useDelay(delay);
  const isIn = delayPassed && wanted;
  // The fade keeps the delay by itself: on a busy phone the timer comes late, after all that the children still draw.
  const [fadeDelay, setFadeDelay] = useState(wanted ? delay : undefined);
  if (isIn && fadeDelay === undefined) setFadeDelay(0);
  if (!wanted && !delayPassed && fadeDelay !== undefined) setFadeDelay(undefined);
  const hasComeIn = delayPassed && fadeDelay !== undefined;
  const style = scaleStyle(mergeObjects(StyleSheet.flatten(sx)));

  if (type === 'slide') return null;
  if (type === 'collapse') {
    return (
      <PlatformView {...boxProps} style={style}>
        <Collapsible open={isIn}>{children}</Collapsible>
      </PlatformView>
    );
  }
  const fade = fadeDelay !== undefined && {
    animationName: appear,
    animationDuration: timeout,
    animationDelay: fadeDelay,
    animationFillMode: 'backwards' as const,
  };
  return (
    <Animated.View {...boxProps} style={[style, fade || styles.hidden, !hasComeIn && styles.untouchable]}>
      <Inert when={!hasComeIn}>{children}</Inert>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  untouchable: { pointerEvents: 'none' },
});
