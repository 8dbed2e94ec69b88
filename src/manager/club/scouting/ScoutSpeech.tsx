/*
 * Draws a white speech bubble with the given text beside the scout's picture.
 */
import { StyleSheet } from 'react-native';
import { PlatformView, PlayerImage, Typography } from '@/components/MD';
import { scoutPicture } from '../../shared/gamePictures';
import { Triangle } from '../../shared/Triangle';

/** The scout says how things stand. */
export function ScoutSpeech({ text }: { text: string }) {
  return (
    <PlatformView style={styles.row}>
      <PlatformView style={styles.bubble}>
        <Typography color="black" testID="scout-speech">
          {text}
        </Typography>
        <Triangle style={styles.tail} />
      </PlatformView>
      <PlayerImage src={scoutPicture} size={100} />
    </PlatformView>
  );
}

/**
 * The tail lies outside the flow and reaches 18 px past the bubble's right edge. The row's gap of
 * 24 leaves 6 px before the picture, so changing one of these numbers affects the other.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingTop: 40 },
  bubble: { flex: 1, padding: 16, borderRadius: 16, backgroundColor: 'white' },
  tail: { position: 'absolute', right: -18, bottom: 6, transform: [{ rotate: '180deg' }] },
});
