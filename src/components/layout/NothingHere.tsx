import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, Typography, useViewport } from '@/components/MD';

const { matches, draft, support, friends } = assets.general;
const pictures = { match: matches, auction: draft, words: support, people: friends };

interface NothingHereProps {
  /** What there could be: somebody's words are messages, questions and news. */
  of: keyof typeof pictures;
  text: string;
  /** In px above the picture: less where the page has something else there. */
  top?: number;
  /** Half the page stands above: low windows show the text alone, or it would be out of sight. */
  isFarDown?: boolean;
  /** What to do about it. */
  children?: ReactNode;
}

/** In px. */
const LOW_WINDOW = 760;

/**
 * For a page without content, once that is certain: what is still read, or could not be, has `Loaded`. In a box of its
 * own that gets low, as over a keyboard, the text stays and the picture gives way.
 */
export function NothingHere({ of, text, top = 96, isFarDown = false, children }: NothingHereProps) {
  const { height } = useViewport();
  const hasPicture = !isFarDown || height >= LOW_WINDOW;
  return (
    <PlatformView style={styles.column}>
      <PlatformView style={[styles.above, { height: hasPicture ? top : 8 }]} />
      {hasPicture ? (
        <PlatformView style={styles.picture}>
          <Image src={pictures[of]} width="100%" height="100%" resizeMode="contain" />
        </PlatformView>
      ) : null}
      <PlatformView style={[styles.text, hasPicture && styles.belowPicture]}>
        <Typography align="center" color="textSecondary">
          {text}
        </Typography>
        {children}
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, alignItems: 'center' },
  above: { flexShrink: 4 },
  picture: { width: 160, height: 120, flexShrink: 1 },
  belowPicture: { paddingTop: 24 },
  text: { paddingHorizontal: 16, paddingBottom: 16, alignItems: 'center', gap: 16 },
});
