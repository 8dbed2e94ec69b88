/*
 * Tells in a word and on a bar how good the trades are together. The same rating feeds both:
 * labelOf turns it into a text key, and its value is the filled percentage of the track. Without a
 * rating the word is "-" and the bar stands at the middle.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, Typography, theme } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';

/** From 0 to 100; absent when nobody can tell. */
export function TradeRating({ rating }: { rating: number | undefined }) {
  const label = labelOf(rating);
  const tradeType = label ? translation.t(label) : '-';
  return (
    <PlatformView style={styles.panel} testID="trade-rating">
      <Typography variant="h7" align="center">
        {translation.t('trade_label', { tradeType })}
      </Typography>
      <PlatformView style={styles.track}>
        <PlatformView style={[styles.fill, { width: `${rating ?? EVEN}%` }]}>
          <Image src={assets.background.purpleBackground} width="100%" height="100%" />
        </PlatformView>
        <PlatformView style={styles.middle} />
      </PlatformView>
    </PlatformView>
  );
}

/**
 * The dotted line's "50%" in the styles marks the same point and has to move with it.
 */
const EVEN = 50;

function labelOf(rating: number | undefined): TextKey | undefined {
  // Compared with undefined because 0 is a real rating, the worst one.
  if (rating === undefined) return undefined;
  // Just 50 is balanced, with no margin around it: 51 is already advantageous and 49
  // disadvantageous.
  if (rating === EVEN) return 'balanced_label';
  return rating > EVEN ? 'advantageous_label' : 'disadvantageous_label';
}

const styles = StyleSheet.create({
  panel: { padding: 8, gap: 8, alignItems: 'center', backgroundColor: theme.palette.black.main },
  track: {
    width: '90%',
    height: 29,
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: theme.palette.colors.grey[800],
  },
  fill: { height: 27, borderRadius: 10, overflow: 'hidden' },
  middle: {
    position: 'absolute',
    left: '50%',
    width: 0,
    height: 29,
    borderLeftWidth: 1,
    borderStyle: 'dotted',
    borderColor: theme.palette.error.main,
  },
});
