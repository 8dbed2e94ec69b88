import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, rgba, theme } from '@/components/MD';

export function SheetBackground({ style, pointerEvents }: BottomSheetBackgroundProps) {
  return (
    <PlatformView pointerEvents={pointerEvents} style={[style, styles.surface]}>
      <Image src={assets.background.purpleBackground} width="100%" height="100%" />
      <PlatformView style={styles.shade} />
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  surface: {
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: theme.palette.black.main,
    boxShadow: '0 2px 20px rgba(0, 0, 0, 0.35)',
  },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: rgba('black', 0.3) },
});
