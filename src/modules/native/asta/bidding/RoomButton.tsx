import { Keyboard } from 'react-native';
import { Button, type ButtonProps, type GlyphName } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import type { FooterControl } from './footerControls';
import { useFooterOperation } from './RoomOperation';

interface RoomButtonProps extends Pick<ButtonProps, 'children' | 'color' | 'disabled' | 'loading'> {
  control: FooterControl;
  /** What a press asks of the room; null when there is nothing to ask. */
  onPress: () => Promise<unknown> | null;
  icon?: GlyphName;
  /** In px, as far as the row has room; "rest" is all that the others leave. */
  width?: number | 'rest';
}

/** A button of the footer: busy until the room has answered, and off while it could not. */
export function RoomButton({ control, onPress, disabled, loading, icon, width, ...look }: RoomButtonProps) {
  const { waiting, start } = useFooterOperation();
  const connected = useAppSelector(({ auth }) => auth.connected === true);

  function press() {
    start(control, onPress);
    Keyboard.dismiss();
  }
  return (
    <Button
      {...look}
      startIcon={icon}
      testID={`asta-${control}`}
      disabled={disabled || !connected}
      loading={loading || waiting === control}
      onClick={press}
      gradient={!look.color}
      style={[styles.button, width !== undefined && { container: widths(width) }]}
    />
  );
}

const widths = (width: number | 'rest') =>
  width === 'rest' ? { flexGrow: 1, flexShrink: 1 } : { flexBasis: width, flexShrink: 1 };

const styles = { button: { paddingLeft: 1, paddingRight: 1 } };
