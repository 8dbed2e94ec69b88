/*
 * Draws one tab of a bar, either flat in the width it is given or raised as a round disc with a
 * gradient behind its content. It keeps no state: the caller says whether the tab is focused and
 * receives the press. Focus shows in the colour of the name on a flat tab, and in the opacity of
 * the whole disc on a raised one.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { darken, Typography, theme } from '@/components/MD';

interface TabButtonProps {
  name: string;
  focused: boolean;
  /** Stands out of the bar as a disc. */
  raised: boolean;
  /**
   * Hides the visible text only: the name stays the button's `aria-label`.
   */
  hideName: boolean;
  width: number;
  onPress: () => void;
  testID: string;
  /** The icon. */
  children: ReactNode;
}

/** On a wide window the disc would outgrow the bar. */
const LARGEST_DISC = 72;

export function TabButton({
  name,
  focused,
  raised,
  hideName,
  width,
  onPress,
  testID,
  children,
}: TabButtonProps) {
  // Serves as width and height alike, so the disc stays round: a width of 60 gives 60, one of 120
  // gives 72.
  const disc = Math.min(width, LARGEST_DISC);
  return (
    <Pressable
      onPress={onPress}
      role="tab"
      aria-label={name}
      aria-selected={focused}
      testID={testID}
      style={[
        styles.button,
        raised ? [styles.raised, { width: disc, height: disc, opacity: focused ? 1 : 0.5 }] : { width },
      ]}
    >
      {raised && (
        <LinearGradient
          colors={['#44069B', '#170862']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      {children}
      {!hideName && (
        <Typography
          fontSize={11}
          noWrap
          color={focused || raised ? 'textPrimary' : darken(theme.palette.text.secondary, 0.3)}
        >
          {name}
        </Typography>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 4 },
  raised: { top: -12, borderRadius: 1000, borderWidth: 1, borderColor: 'white', overflow: 'hidden' },
});
