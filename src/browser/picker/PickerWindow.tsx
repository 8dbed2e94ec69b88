import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, Platform, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { windowRoot } from '@/platform/dialogRoot';
import { TopLayer } from '@/platform/topLayer';

interface PickerWindowProps {
  /** Whether a dialog is open below. */
  inDialog: boolean;
  onBack: () => void;
  children: ReactNode;
}

/**
 * The room above the keyboard, over the page or over a dialog. Over the page there is no window, so that the
 * sheets and dialogs that the picker opens lie on top of it.
 */
export function PickerWindow({ inDialog, onBack, children }: PickerWindowProps) {
  const room = (
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {children}
    </KeyboardAvoidingView>
  );
  if (!inDialog) return room;
  const root = (
    // Gestures stop at a window's edge: each needs its own root.
    <GestureHandlerRootView {...windowRoot} style={styles.fill}>
      {room}
    </GestureHandlerRootView>
  );
  // There a page shows one modal at a time.
  if (Platform.OS === 'ios') return <TopLayer>{root}</TopLayer>;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {root}
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
