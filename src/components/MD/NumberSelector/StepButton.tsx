import { View as PlatformView, Pressable, StyleSheet } from 'react-native';
import { touchRoom } from '@/platform/touchRoom';
import { rgba } from '../colors/shades';
import { Icon } from '../Icon/Icon';

interface StepButtonProps {
  direction: 'add' | 'remove';
  label: string;
  disabled: boolean;
  /** Looks as if it were disabled, for the number being typed is not taken over yet. */
  dimmed: boolean;
  onPress: () => void;
  testID?: string;
}

export function StepButton({ direction, label, disabled, dimmed, onPress, testID }: StepButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      {...touchRoom(34)}
      testID={testID}
      style={direction === 'add' ? styles.right : styles.left}
    >
      {({ pressed }) => (
        <PlatformView style={[styles.box, pressed && styles.pressed, (disabled || dimmed) && styles.dimmed]}>
          <Icon name={direction} fontSize={18} />
        </PlatformView>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  left: { paddingRight: 16 },
  right: { paddingLeft: 16 },
  box: { padding: 8, borderRadius: 12, backgroundColor: rgba('white', 0.2) },
  pressed: { backgroundColor: rgba('white', 0.35) },
  dimmed: { opacity: 0.3 },
});
