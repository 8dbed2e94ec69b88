/*
 * Draws the round X in the upper right corner of its parent and hands each press to the caller. It
 * is positioned absolutely, so it takes no room from the content beside it.
 */
import { Pressable, StyleSheet } from 'react-native';
import { translation } from '@/i18n';
import { rgba } from '../colors/shades';
import { Icon } from '../Icon/Icon';
import { theme } from '../theme/theme';

interface CloseMarkProps {
  onPress: () => void;
  /**
   * Picks the colour of the icon only; the pressed shade is the same on both grounds.
   */
  onLightGround: boolean;
  /** Of the screen's upper edge, in px. */
  inset: number;
  testID: string;
}

export function CloseMark({ onPress, onLightGround, inset, testID }: CloseMarkProps) {
  const { text, background } = theme.palette;
  // The mark sits 2 px below the inset: an inset of 47 puts its top at 49, and 0 puts it at 2.
  return (
    <Pressable
      role="button"
      aria-label={translation.t('close_button')}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.mark, { top: inset + 2 }, pressed && styles.pressed]}
    >
      <Icon name="close" fontSize={25} color={onLightGround ? background.secondary : text.secondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: 2,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { backgroundColor: rgba('white', 0.1) },
});
