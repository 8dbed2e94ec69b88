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
  /** Takes its share of the width that the row has left. */
  grows?: boolean;
}

/** A button of the footer: busy until the room has answered, and off while it could not. */
export function RoomButton({ control, onPress, disabled, loading, icon, grows, ...look }: RoomButtonProps) {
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
      style={[styles.button, grows && styles.growing]}
    />
  );
}

const styles = {
  button: { paddingLeft: 1, paddingRight: 1 },
  growing: { container: { flexGrow: 1, flexShrink: 1 } },
};
