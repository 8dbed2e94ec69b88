import type BottomSheet from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import { BottomModal } from '@/components/MD';
import { FollowPlayers } from './FollowPlayers';

/** Comes up when it is mounted; `onClose` is told when it has gone down again. */
export function FollowSheet({ onClose }: { onClose: () => void }) {
  const sheet = useRef<BottomSheet>(null);
  const isStill = useReducedMotion();
  return (
    <BottomModal
      ref={sheet}
      snapPoints={['95%']}
      enablePanDownToClose
      animateOnMount={!isStill}
      handleComponent={null}
      onClose={onClose}
    >
      <FollowPlayers onClose={() => sheet.current?.close()} />
    </BottomModal>
  );
}
