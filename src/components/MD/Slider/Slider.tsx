import { useState } from 'react';
import {
  type AccessibilityActionEvent,
  Platform,
  View as PlatformView,
  type ViewProps as PlatformViewProps,
  StyleSheet,
} from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import { rgba } from '../colors/shades';
import type { PictureSource } from '../Image/pictureSource';
import { SummaryViewHeader } from '../SummaryViewHeader/SummaryViewHeader';
import type { KitTextStyle } from '../styles/KitStyle';
import { Typography } from '../Typography/Typography';
import { type ColorName, mainColor } from '../theme/palette';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';
import { type Scale, shareOf, stepsOfKey, toStep } from './scale';

/** The empty first argument stands where other controls pass an event. */
type ChangeHandler = (event: null, value: number) => void;

export interface SliderProps {
  value?: number | null;
  min?: number;
  max?: number;
  step?: number;
  /** Called on every move. */
  onChange?: ChangeHandler;
  /** Called when the thumb is let go. */
  onChangeCommitted?: ChangeHandler;
  color?: ColorName;
  title?: string;
  icon?: PictureSource;
  /** Of the track without the number. */
  maxWidth?: ViewProps['maxWidth'];
  testID?: string;
}

const THUMB = 28;
/** The width of a digit at the figure's size, in px. */
const FIGURE_CHARACTER = 9;

export function Slider({
  value,
  min = 0,
  max = 100,
  step = 1,
  onChange,
  onChangeCommitted,
  color = theme.palette.info.main,
  title,
  icon,
  maxWidth,
  testID,
}: SliderProps) {
  const scale = { min, max, step };
  const given = value ?? min;
  const [lastGiven, setLastGiven] = useState(given);
  const [shown, setShown] = useState(given);
  if (given !== lastGiven) {
    setLastGiven(given);
    setShown(given);
  }
  const [trackWidth, setTrackWidth] = useState(0);

  function moveTo(wanted: number): number {
    const next = toStep(wanted, scale);
    if (next !== shown) {
      setShown(next);
      onChange?.(null, next);
    }
    return next;
  }

  /** `x` counts from the left end of the track, in px. */
  const valueAt = (x: number) => min + ((x - THUMB / 2) / (trackWidth - THUMB)) * (max - min);

  function moveBySteps(steps: number) {
    onChangeCommitted?.(null, moveTo(shown + steps * (step || 1)));
  }

  // Moving up or down scrolls the page underneath.
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-4, 4])
    .failOffsetY([-12, 12])
    .onUpdate(({ x }) => moveTo(valueAt(x)))
    .onEnd(({ x }) => onChangeCommitted?.(null, moveTo(valueAt(x))));
  const tap = Gesture.Tap()
    .runOnJS(true)
    .onEnd(({ x }) => onChangeCommitted?.(null, moveTo(valueAt(x))));

  const share = shareOf(shown, scale);
  const fill = mainColor(theme.palette, color);
  return (
    <View py={2}>
      {title ? <SummaryViewHeader size="small" title={title} icon={icon} /> : null}
      <View direction="row" fullWidth alignItems="center">
        <View flex1 maxWidth={maxWidth} mr={2}>
          <GestureHandlerRootView style={styles.gestureRoot}>
            <GestureDetector gesture={Gesture.Race(drag, tap)}>
              <PlatformView
                {...keyboardProps((key) => stepsOfKey(key, scale), moveBySteps)}
                // iPhones offer to move nothing else. Browsers call it a slider.
                accessibilityRole="adjustable"
                accessible
                aria-label={title}
                aria-valuemin={min}
                aria-valuemax={max}
                aria-valuenow={shown}
                // iPhones would tell percents. Android tells no change of a text.
                aria-valuetext={Platform.OS === 'ios' ? String(shown) : undefined}
                accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
                onAccessibilityAction={({ nativeEvent }: AccessibilityActionEvent) =>
                  moveBySteps(nativeEvent.actionName === 'increment' ? 1 : -1)
                }
                onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
                testID={testID}
                style={styles.touchArea}
              >
                <PlatformView style={styles.track}>
                  <PlatformView
                    style={[styles.filled, { width: `${share * 100}%`, backgroundColor: fill }]}
                  />
                </PlatformView>
                <PlatformView
                  style={[styles.thumb, { borderColor: fill, left: share * (trackWidth - THUMB) }]}
                />
              </PlatformView>
            </GestureDetector>
          </GestureHandlerRootView>
        </View>
        <Typography variant="body1" fontSize={16} color="textStrong" align="right" style={figureStyle(scale)}>
          {shown}
        </Typography>
      </View>
    </View>
  );
}

/** In the browser the track takes the focus and hears the keys; phones have actions for that. */
function keyboardProps(
  stepsOf: (key: string) => number | undefined,
  move: (steps: number) => void,
): PlatformViewProps {
  const handlers = {
    tabIndex: 0 as const,
    onKeyDown(event: { key: string; preventDefault(): void }) {
      const steps = stepsOf(event.key);
      if (steps === undefined) return;
      event.preventDefault();
      move(steps);
    },
  };
  return handlers;
}

/** As wide as the longest figure: the track must not change under the finger. */
function figureStyle({ min, max, step }: Scale): KitTextStyle {
  const characters = [min, max, toStep(max - step, { min, max, step })].map((value) => String(value).length);
  return { minWidth: Math.max(...characters) * FIGURE_CHARACTER, fontVariant: ['tabular-nums'] };
}

const styles = StyleSheet.create({
  /** Filters stand in modal windows, which Android keeps outside the app's own root. */
  gestureRoot: { width: '100%' },
  touchArea: { height: 44, justifyContent: 'center', cursor: 'pointer' },
  track: { height: 6, borderRadius: 4, overflow: 'hidden', backgroundColor: rgba('#787880', 0.2) },
  filled: { height: '100%' },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: 14,
    borderWidth: 2,
    backgroundColor: '#fff',
  },
});
