/*
 * Shows the advisor's picture with the text in a speech bubble beside it, or the picture alone
 * while there is no text.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, PlayerImage } from '@/components/MD';
import { scoutPicture } from '../../shared/gamePictures';
import { HighlightedTypography } from '../../shared/HighlightedTypography';
import { Triangle } from '../../shared/Triangle';

/** The club's advisor says how things stand. */
export function AdvisorSpeech({ text }: { text: string | undefined }) {
  // The row is at least 140 high even without a bubble, so a short text can arrive without moving
  // what stands below.
  return (
    <PlatformView style={styles.row}>
      <PlayerImage src={scoutPicture} size={100} backgroundColor="" />
      {text ? (
        <PlatformView style={styles.bubble}>
          <Triangle style={styles.tail} />
          <HighlightedTypography text={text} color="black" />
        </PlatformView>
      ) : null}
    </PlatformView>
  );
}

/**
 * The tail hangs 18 px out of the bubble, within the gap of 24.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 24, minHeight: 140 },
  bubble: {
    flex: 1,
    minHeight: 80,
    justifyContent: 'center',
    padding: 16,
    marginBottom: 16,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  tail: { position: 'absolute', left: -18, bottom: 8 },
});
