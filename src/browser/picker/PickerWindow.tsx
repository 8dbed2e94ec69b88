import type { ReactNode } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { PlatformView } from '@/components/MD';
import { windowRoot } from '@/platform/dialogRoot';
import { KeyboardRoom } from '@/platform/keyboardRoom';
import { WindowRoom } from '@/platform/windowRoom';

interface PickerWindowProps {
  /** Whether a dialog is open below. */
  inDialog: boolean;
  onBack: () => void;
  children: ReactNode;
}

/** The room above the keyboard, over the page or over a dialog. */
export const PickerWindow = ({ children, ...place }: PickerWindowProps) => (
  <OverDialog {...place}>
    <KeyboardRoom pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {/* The sheet lies in the whole of the view around it, its padding too. */}
      <PlatformView pointerEvents="box-none" style={styles.fill}>
        {children}
      </PlatformView>
    </KeyboardRoom>
  </OverDialog>
);

/**
 * Over the page there is no window, so that the sheets and dialogs that its content opens lie on top of it. A dialog
 * would hide that.
 */
export function OverDialog({ inDialog, onBack, children }: PickerWindowProps) {
  if (!inDialog) return children;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      <WindowRoom>
        {/* Gestures stop at a window's edge: each needs its own root. In browsers it takes the focus, which would else
            pull a rising sheet too far up. */}
        <GestureHandlerRootView {...windowRoot} tabIndex={-1} style={styles.fill}>
          {children}
        </GestureHandlerRootView>
      </WindowRoom>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
