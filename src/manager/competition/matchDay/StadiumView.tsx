/*
 * Lays the stadium picture behind the match header and fades it downwards into the page's ground
 * colour. The gradient goes from a 0.1 tint at the top to the solid colour at the bottom edge, so
 * the picture ends without a visible seam.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Image, PlatformView, rgba, theme } from '@/components/MD';
import { stadiumPicture } from '../../shared/gamePictures';
import { useIsNarrow } from '../../shared/useIsNarrow';

const ground = theme.palette.background.general_color;

/** Where the match is played. What follows stands on the picture's lower half. */
export function StadiumView({ stadium_id }: { stadium_id?: string | null }) {
  const isNarrow = useIsNarrow();
  return (
    <PlatformView style={{ minHeight: isNarrow ? 76 : 86 }} pointerEvents="none">
      <PlatformView style={styles.layer}>
        <Image src={stadiumPicture(stadium_id)} newLibrary width="100%" height="100%" resizeMode="contain" />
        <LinearGradient
          colors={[rgba(ground, 0.1), rgba(ground, 0.6), ground]}
          locations={[0, 0.7, 1]}
          style={StyleSheet.absoluteFill}
        />
      </PlatformView>
    </PlatformView>
  );
}

/**
 * Being absolute, the 188 px layer adds nothing to the parent's height of 76 or 86 px, so later
 * content overlaps it.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: -20, left: 0, right: 0, height: 188 },
});
