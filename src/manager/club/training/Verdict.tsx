/*
 * Shows a bonus or malus sign that overlaps the top of a box with the sentence inside. The value
 * picks the picture, and a value of 0 leaves the box without text.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, rgba, Typography } from '@/components/MD';

interface VerdictProps {
  /** Below 0 for a malus. */
  value: number;
  sentence?: string;
  /** Of the sign, in px. */
  signHeight: number;
}

/** How a player trained, and why. */
export function Verdict({ value, sentence, signHeight }: VerdictProps) {
  const sign = assets.icons.colored[value > 0 ? 'bonus_sign' : 'malus_sign'];
  // A third of the sign lies over the box, and the padding makes room for it: a height of 45 gives
  // a margin of -15 and a padding of 19, so the text starts 4 px below the sign.
  return (
    <PlatformView style={styles.verdict}>
      <PlatformView style={[styles.sign, { marginBottom: -signHeight / 3 }]}>
        <Image src={sign} height={signHeight} width={signHeight * 2} resizeMode="contain" />
      </PlatformView>
      <PlatformView style={[styles.box, { paddingTop: signHeight / 3 + 4 }]}>
        {value ? (
          <Typography align="center" testID="verdict">
            {sentence}
          </Typography>
        ) : null}
      </PlatformView>
    </PlatformView>
  );
}

/**
 * The zIndex keeps the sign in front of the box, which comes later and would otherwise be drawn
 * over its lower third.
 */
const styles = StyleSheet.create({
  verdict: { flexShrink: 1, alignSelf: 'stretch' },
  sign: { alignItems: 'center', zIndex: 1 },
  box: { padding: 12, borderRadius: 12, backgroundColor: rgba('white', 0.15) },
});
