import { Keyboard } from 'react-native';
import { Button, type ButtonProps, type GlyphName } from '@/components/MD';
import { useAppSelector } from '@/store/hooks';
import { type FooterControl, isFinal } from './footerControls';
import { NewControl, type NewControlProps } from './NewControl';
import { useFooterOperation } from './RoomOperation';

interface RoomButtonProps
  extends Pick<ButtonProps, 'children' | 'color' | 'disabled'>,
    Pick<NewControlProps, 'meaning' | 'timeToSee'> {
  control: FooterControl;
  /** What a press asks of the room; null when there is nothing to ask. */
  onPress: () => Promise<unknown> | null;
  icon?: GlyphName;
  /** In px, as far as the row has room; "rest" is all that the others leave. */
  width?: number | 'rest';
}

/** A button of the footer: busy until the room has answered, and off while it could not. */
export function RoomButton({
  control,
  meaning,
  timeToSee,
  onPress,
  disabled,
  icon,
  width,
  ...look
}: RoomButtonProps) {
  const { waiting, start } = useFooterOperation();
  const connected = useAppSelector(({ auth }) => auth.connected === true);
  const isChecking = useAppSelector(({ asta }) => asta.auctionState === 'checking');

  function press() {
    start(control, onPress);
    Keyboard.dismiss();
  }
  return (
    <NewControl
      meaning={meaning}
      timeToSee={timeToSee}
      isFinal={isFinal(control)}
      style={width !== undefined && widths(width)}
    >
      <Button
        {...look}
        startIcon={icon}
        testID={`asta-${control}`}
        disabled={disabled || !connected}
        loading={isChecking || waiting === control}
        onClick={press}
        gradient={!look.color}
        style={styles.button}
      />
    </NewControl>
  );
}

const widths = (width: number | 'rest') =>
  width === 'rest' ? { flexGrow: 1, flexShrink: 1 } : { flexBasis: width, flexShrink: 1 };

const styles = { button: { paddingLeft: 1, paddingRight: 1 } };
