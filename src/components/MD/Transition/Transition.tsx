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
  const isIn = useDelay(delay) && wanted;
  const [hasComeIn, setHasComeIn] = useState(isIn);
  if (isIn && !hasComeIn) setHasComeIn(true);
  const style = scaleStyle(mergeObjects(StyleSheet.flatten(sx)));

  if (type === 'slide') return null;
  if (type === 'collapse') {
    return (
      <PlatformView {...boxProps} style={style}>
        <Collapsible open={isIn}>{children}</Collapsible>
      </PlatformView>
    );
  }
  const fade = hasComeIn ? { animationName: appear, animationDuration: timeout } : hidden;
  return (
    <Animated.View {...boxProps} style={[style, fade]}>
      <Inert when={!hasComeIn}>{children}</Inert>
    </Animated.View>
  );
}

const hidden = { opacity: 0, pointerEvents: 'none' } as const;
