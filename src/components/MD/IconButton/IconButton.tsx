/*
 * A round press target drawn through View, where `disabled` takes the press away, halves the
 * opacity and is told to screen readers.
 */
import { touchRoom } from '@/platform/touchRoom';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

export interface IconButtonProps extends Omit<ViewProps, 'clickable'> {
  disabled?: boolean;
}

/** A round button around an icon. Its padding is the caller's. */
export function IconButton({ disabled = false, style, ...box }: IconButtonProps) {
  // Props after `box` cannot be overridden by it: `clickable` follows `disabled` alone.
  return (
    <View
      role="button"
      aria-disabled={disabled}
      {...touchRoom(28, 28)}
      centerCenter
      backgroundColor="secondary"
      borderRadius={100}
      {...box}
      clickable={!disabled}
      style={[disabled && styles.disabled, style]}
    />
  );
}

const styles = { disabled: { opacity: 0.5 } };
