import type { ReactNode } from 'react';
import { Modal, View as PlatformView, StyleSheet } from 'react-native';
import { windowRoot } from '@/platform/dialogRoot';
import { KeyboardRoom } from '@/platform/keyboardRoom';
import { WindowRoom } from '@/platform/windowRoom';
import { Backdrop } from '../Dialog/Backdrop';
import { useLeftPage } from '../Dialog/useLeftPage';

interface OverlayProps {
  onClose: () => void;
  'aria-label'?: string;
  /** Of what lies behind. */
  backdrop?: string;
  children: ReactNode;
}

/** Draws over everything else, the whole window wide; a press beside the children closes it. */
export function Overlay({ onClose, backdrop, children, 'aria-label': label }: OverlayProps) {
  useLeftPage(true, onClose);
  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <WindowRoom>
        <PlatformView style={styles.fill} {...windowRoot}>
          <Backdrop color={backdrop} onPress={onClose} />
          <KeyboardRoom pointerEvents="box-none" style={styles.fill}>
            {children}
          </KeyboardRoom>
        </PlatformView>
      </WindowRoom>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
