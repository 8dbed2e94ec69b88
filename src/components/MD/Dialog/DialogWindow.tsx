import { type ReactNode, useContext } from 'react';
import { View as PlatformView, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { dialogRoot } from '@/platform/dialogRoot';
import { KeyboardRoom } from '@/platform/keyboardRoom';
import { rgba } from '../colors/shades';
import { choicesFirst } from '../GroupButtons/lateReports';
import { appear } from '../styles/appear';
import { Backdrop } from './Backdrop';

interface DialogWindowProps {
  onClose?: () => void;
  /** What the Enter key does. */
  onConfirm?: () => void;
  avoidKeyboard: boolean;
  /** In px, between the content and the part of the screen that is free of notches and bars. */
  margin: number;
  /** Lets the content lie under notches and bars. */
  edgeToEdge: boolean;
  /** Covers the whole screen behind the content, so that nothing is beside it to press. */
  background: ReactNode;
  children: ReactNode;
}

/** Dims everything else and holds its content in the middle of what the keyboard leaves free. */
export function DialogWindow({
  onClose,
  onConfirm,
  avoidKeyboard,
  margin,
  edgeToEdge,
  background,
  children,
}: DialogWindowProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const free = edgeToEdge ? null : insets;
  return (
    <PlatformView style={styles.root} {...dialogRoot(onConfirm)} {...choicesFirst}>
      {/* Gestures stop at a window's edge: each needs its own root. */}
      <GestureHandlerRootView style={styles.fill}>
        <Animated.View style={[styles.fill, styles.appearing]}>
          <Backdrop color={rgba('black', 0.7)} onPress={background ? undefined : onClose}>
            {background}
          </Backdrop>
          <KeyboardRoom enabled={avoidKeyboard} pointerEvents="box-none" style={styles.fill}>
            <PlatformView
              pointerEvents="box-none"
              style={[
                styles.middle,
                {
                  paddingTop: margin + (free?.top ?? 0),
                  paddingRight: margin + (free?.right ?? 0),
                  paddingBottom: margin + (free?.bottom ?? 0),
                  paddingLeft: margin + (free?.left ?? 0),
                },
              ]}
            >
              {children}
            </PlatformView>
          </KeyboardRoom>
        </Animated.View>
      </GestureHandlerRootView>
    </PlatformView>
  );
}

const styles = {
  ...StyleSheet.create({
    /** Has the focus only so that it hears keys. */
    root: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
    fill: { flex: 1 },
    middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  }),
  appearing: { animationName: appear, animationDuration: 150 },
};
