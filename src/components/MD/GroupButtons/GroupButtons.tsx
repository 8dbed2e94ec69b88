import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Platform, View as PlatformView, StyleSheet, useWindowDimensions } from 'react-native';
import { choiceKeys } from '@/platform/choiceKeys';
import type { PictureSource } from '../Image/pictureSource';
import { theme } from '../theme/theme';
import { GroupButton, type SegmentTextProps } from './GroupButton';
import { containerLook, type GroupLookProps, segmentWidth, selectorFill, selectorLook } from './groupLook';
import { reportLater } from './lateReports';
import { type Keyed, keyOf, useSelectedIndex } from './useSelectedIndex';

export interface ButtonEntry extends Keyed {
  /** Drawn over the label. */
  icon?: PictureSource;
  /** A count beside a club's logo. */
  badge?: number;
  testID?: string;
}

/** What a press reports: the entry's id, else its value. */
type KeyOf<Entry> = Entry extends { id: infer Id }
  ? Id
  : Entry extends { value: infer Value }
    ? Value
    : unknown;

export interface GroupButtonsProps<Entry extends ButtonEntry> extends GroupLookProps, SegmentTextProps {
  buttons?: readonly Entry[];
  /** The key of the selected entry, or a record with that `id`. */
  value?: unknown;
  onChange?: (key: KeyOf<Entry>) => void;
  /** The field that holds the labels. */
  labelValue?: string;
  /** Lets the selector jump. */
  noAnim?: boolean;
  /** From the middle of the control, in px, in place of the selector's own place. */
  translateXOverride?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
}

const SLIDE_MS = 300;

/** A row of segments of which one is selected. */
export function GroupButtons<const Entry extends ButtonEntry>(props: GroupButtonsProps<Entry>) {
  const { buttons = [], onChange, labelValue = 'label', type = 'toggle', noAnim = false } = props;
  const [selected, select] = useSelectedIndex(buttons, props.value);
  const window = useWindowDimensions();
  const [room, setRoom] = useState(window.width);
  const width = segmentWidth(props, buttons.length, room);
  const position = usePosition(selected, noAnim);
  const ownPlace = Animated.multiply(Animated.subtract(position, (buttons.length - 1) / 2), width);

  function press(entry: Entry) {
    select(entry);
    reportLater(() => onChange?.(keyOf(entry) as KeyOf<Entry>));
  }
  return (
    <PlatformView
      role={type === 'tab' ? 'tablist' : 'radiogroup'}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
      style={[styles.container, containerLook(props, buttons.length)]}
      {...choiceKeys}
    >
      <Animated.View
        style={[
          styles.selector,
          selectorLook(props),
          { width, transform: [{ translateX: props.translateXOverride ?? ownPlace }] },
        ]}
      >
        {selected >= 0 ? (
          <LinearGradient colors={selectorFill(theme.palette, props)} style={StyleSheet.absoluteFill} />
        ) : null}
      </Animated.View>
      {buttons.map((entry, index) => (
        <GroupButton
          key={String(keyOf(entry) ?? index)}
          id={entry.id}
          label={String(Reflect.get(entry, labelValue) ?? '')}
          icon={entry.icon}
          badge={entry.badge}
          testID={entry.testID}
          type={type}
          iconButtons={props.iconButtons}
          size={width}
          selected={index === selected}
          isLast={index === buttons.length - 1}
          onPress={() => press(entry)}
          fontSize={props.fontSize}
          weight={props.weight}
          maxLines={props.maxLines}
          textColor={props.textColor}
          selectedTextColor={props.selectedTextColor}
        />
      ))}
    </PlatformView>
  );
}

/** Runs to the index of the selected segment, from the first one when the control appears. */
function usePosition(index: number, noAnim: boolean): Animated.Value {
  const [position] = useState(() => new Animated.Value(noAnim ? index : 0));
  useEffect(() => {
    if (noAnim) {
      position.setValue(index);
      return;
    }
    const useNativeDriver = Platform.OS !== 'web';
    Animated.timing(position, { toValue: index, duration: SLIDE_MS, useNativeDriver }).start();
  }, [position, index, noAnim]);
  return position;
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    overflow: 'hidden',
  },
  selector: { position: 'absolute', overflow: 'hidden' },
});
