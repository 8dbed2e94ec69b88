/*
 * A small cross at the right end of a field, in a press area wider than its glyph.
 */
import { Pressable, StyleSheet } from 'react-native';
import { translation } from '@/i18n';
import { Icon } from '../Icon/Icon';
import { theme } from '../theme/theme';

interface ClearMarkProps {
  /** What stands above the field, in px. */
  top: number;
  fontSize: number;
  onPress: () => void;
  testID?: string;
}

/** Lies over the right end of a field. */
export function ClearMark({ top, fontSize, onPress, testID }: ClearMarkProps) {
  return (
    <Pressable
      role="button"
      aria-label={translation.t('clear_button_label')}
      testID={testID}
      onPress={onPress}
      style={[styles.mark, { top }]}
    >
      <Icon name="close" fontSize={fontSize} color={theme.palette.text.secondary} />
    </Pressable>
  );
}

/**
 * `top` and `bottom` together stretch the area: below a caption of 19 px it starts at 19 and ends
 * with the field, leaving the caption uncovered.
 */
const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    paddingRight: 9,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
});
