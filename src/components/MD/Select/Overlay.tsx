import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, View as PlatformView, StyleSheet } from 'react-native';

interface OverlayProps {
  onClose: () => void;
  /** Of what lies behind. */
  backdrop?: string;
  children: ReactNode;
}

/** Draws over everything else, the whole window wide; a press beside the children closes it. */
export function Overlay({ onClose, backdrop, children }: OverlayProps) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onClose}>
      <PlatformView
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
        style={[StyleSheet.absoluteFill, { backgroundColor: backdrop }]}
      />
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.content}>
        {children}
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
