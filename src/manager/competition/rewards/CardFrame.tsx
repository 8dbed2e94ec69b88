/*
 * Draws the golden rim and the rounded face that the cards share, with a background picture
 * beneath whatever children are given. The rim is a gradient filling the whole frame, of which the
 * face leaves only the padding uncovered.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { type PictureSource, PlatformView, theme } from '@/components/MD';
import { BackPicture } from '../../shared/BackPicture';

/**
 * Both ends have the same dark tone, so the light falls in the middle.
 */
export const gold = ['#9C6410', '#FFF0CB', '#9C6410'] as const;
/**
 * Points in fractions of the box: from left to right at half height.
 */
export const across = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };

/** One face of a card, in the middle of the room that there is. */
export function CardFrame({ background, children }: { background: PictureSource; children: ReactNode }) {
  return (
    <PlatformView style={styles.room}>
      <LinearGradient colors={gold} {...across} style={styles.frame}>
        <PlatformView style={styles.face}>
          <BackPicture src={background} />
          {children}
        </PlatformView>
      </LinearGradient>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: '92%',
    maxWidth: 460,
    height: '71%',
    minHeight: 380,
    padding: 5,
    borderRadius: 20,
    borderWidth: 3,
    borderColor: theme.palette.black.main,
  },
  face: { flex: 1, borderRadius: 12, overflow: 'hidden' },
});
