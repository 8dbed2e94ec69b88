/*
 * Draws a picture 140 px high across the full width, under a gradient that is clear down to 60% of
 * the height and opaque at the lower edge.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Image, type PictureSource, PlatformView, rgba, theme } from '@/components/MD';

/**
 * Must match the background of the dialogs, which is secondary in both; otherwise the fade would
 * end in a visible edge.
 */
const ground = theme.palette.background.secondary;

/** On top of a dialog, into whose colour it fades. */
export function QuestPicture({ src }: { src: PictureSource }) {
  return (
    <PlatformView style={{ width: '100%', height: 140 }}>
      <Image src={src} newLibrary width="100%" height={140} />
      <LinearGradient
        colors={[rgba(ground, 0), ground]}
        locations={[0.6, 1]}
        style={StyleSheet.absoluteFill}
      />
    </PlatformView>
  );
}
