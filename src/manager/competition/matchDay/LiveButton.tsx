/*
 * Draws a pill-shaped button with a pulsing dot, a translated label and a logo; a press opens the
 * MatchTimeline screen. The pulse is a Reanimated CSS animation declared among the styles, so no
 * state or effect drives it.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { assets } from '@/assets';
import { Icon, PlatformView, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';

/** Leads to the Serie A matches whose votes count. */
export function LiveButton() {
  // Navigation comes from the context, so the button needs no props but has to be drawn within a
  // navigator.
  const { navigate } = useNavigation();
  return (
    <Pressable
      onPress={() => navigate('MatchTimeline')}
      role="button"
      testID="serie-a-live"
      hitSlop={8}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Animated.View style={[styles.dot, styles.pulse]} />
      <Typography variant="h8" color={theme.palette.text.opposite.secondary}>
        {translation.t('serie_a_live_live')}
      </Typography>
      <PlatformView style={styles.logo}>
        <Icon src={assets.icons.light.serie_a_logo} fontSize={15} resizeMode="contain" />
      </PlatformView>
    </Pressable>
  );
}

/**
 * The last frame equals the first, so the endless repetition shows no jump: the 6 px dot grows to
 * 6.9 px and is back after 1600 ms.
 */
const pulse = css.keyframes({
  '0%': { transform: [{ scale: 1 }] },
  '50%': { transform: [{ scale: 1.15 }] },
  '100%': { transform: [{ scale: 1 }] },
});

/**
 * The animation properties belong to Reanimated and stand outside StyleSheet.create.
 */
const styles = {
  ...StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: 6,
      paddingHorizontal: 12,
      minHeight: 30,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: theme.palette.primary.main,
      backgroundColor: 'white',
    },
    /** The picture is white. */
    logo: { padding: 3, borderRadius: 12, backgroundColor: theme.palette.background.secondary },
    pressed: { opacity: 0.6 },
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.palette.error.main },
  }),
  pulse: { animationName: pulse, animationDuration: 1600, animationIterationCount: 'infinite' },
} as const;
