import { StyleSheet, useWindowDimensions } from 'react-native';
import { PlatformView, rgba } from '@/components/MD';

/** Half a pitch seen from above, its goal at the foot of the page: what a short page leaves free is not bare. */
export function PitchLines() {
  const isWhole = useWindowDimensions().width > WIDEST;
  return (
    <PlatformView
      style={[styles.half, isWhole && styles.whole]}
      pointerEvents="none"
      aria-hidden
      testID="pitch-lines"
    >
      <PlatformView style={[styles.line, styles.centre]} />
      <PlatformView style={styles.aboveArea}>
        <PlatformView style={[styles.line, styles.arc]} />
      </PlatformView>
      <PlatformView style={[styles.line, styles.penaltyArea]} />
      <PlatformView style={[styles.line, styles.goalArea]} />
    </PlatformView>
  );
}

/** In px. On a narrower page the touchlines are its edges. */
const WIDEST = 600;

/** In metres, as everything below. */
const WIDTH = 68;
const LENGTH = 52.5;
const across = (metres: number) => `${(metres / WIDTH) * 100}%` as const;
const along = (metres: number) => `${(metres / LENGTH) * 100}%` as const;
const boxOf = (width: number, length: number) => ({
  left: across((WIDTH - width) / 2),
  width: across(width),
  height: along(length),
});

const styles = StyleSheet.create({
  half: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST,
    aspectRatio: WIDTH / LENGTH,
    borderTopWidth: 2,
    borderColor: rgba('white', 0.04),
    overflow: 'hidden',
  },
  whole: { borderLeftWidth: 2, borderRightWidth: 2 },
  line: { position: 'absolute', borderWidth: 2, borderColor: rgba('white', 0.04) },
  centre: { ...boxOf(18.3, 18.3), top: along(-9.15), borderRadius: 999 },
  /** Only what reaches out of the penalty area is to be seen of the circle around its spot. */
  aboveArea: { ...boxOf(18.3, 3.65), position: 'absolute', bottom: along(16.5), overflow: 'hidden' },
  arc: { width: '100%', aspectRatio: 1, borderRadius: 999 },
  penaltyArea: { ...boxOf(40.3, 16.5), bottom: 0, borderBottomWidth: 0 },
  goalArea: { ...boxOf(18.3, 5.5), bottom: 0, borderBottomWidth: 0 },
});
