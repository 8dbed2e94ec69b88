import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, View, type ViewProps } from 'react-native';

/** iOS tells before the keyboard moves, so that both move together. */
const events = Platform.select({
  ios: ['keyboardWillShow', 'keyboardWillHide'] as const,
  default: ['keyboardDidShow', 'keyboardDidHide'] as const,
});

interface KeyboardRoomProps extends ViewProps {
  /** Whether it makes room for a keyboard that is up. */
  enabled?: boolean;
}

/**
 * Makes room below its content for as much of it as the keyboard covers, wherever in the window it stands. What lies
 * `absolute` in it keeps its place.
 */
export function KeyboardRoom({ enabled = true, style, ...view }: KeyboardRoomProps) {
  const box = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    /** `top` is the keyboard's upper edge, or 0 where an iPhone fades it in and doesn't say. */
    function makeRoom(top: number) {
      // On Android `measureInWindow` counts from below the status bar, and the keyboard from above it.
      box.current?.measure((_x, _y, _width, height, _pageX, y) =>
        setCovered(top > 0 ? Math.max(0, y + height - top) : 0),
      );
    }
    const [show, hide] = events;
    const listeners = [
      Keyboard.addListener(show, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        makeRoom(event.endCoordinates.screenY);
      }),
      // Where it goes to is no measure: Android counts the system's bars as covered.
      Keyboard.addListener(hide, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setCovered(0);
      }),
    ];
    if (Keyboard.isVisible()) makeRoom(Keyboard.metrics()?.screenY ?? 0);
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);

  return (
    <View
      {...view}
      ref={box}
      collapsable={false}
      style={[style, enabled && covered > 0 && { paddingBottom: covered }]}
    />
  );
}
