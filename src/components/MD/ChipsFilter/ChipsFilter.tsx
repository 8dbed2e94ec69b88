import type { Ref, RefObject } from 'react';
import { View as PlatformView, StyleSheet } from 'react-native';
import { GestureScrollView, type ScrollView } from '@/platform/scrollers';
import { Chip, type ChipProps } from '../Chip/Chip';
import type { PictureSource } from '../Image/pictureSource';

export interface ChipsFilterProps<Item extends object> {
  list: readonly Item[];
  /** A record, or a list of them with `multiselect`. */
  selected?: Item | readonly Item[] | null;
  /** Called with the pressed record, whether it was selected or not. */
  onChange?: (item: Item) => void;
  /** The field that tells the records apart. */
  idOption?: string;
  labelOption?: string;
  /** The field that names a record's picture for screen readers; `idOption` unless told otherwise. */
  nameOption?: string;
  type?: ChipProps['type'];
  size?: keyof typeof sizes;
  multiselect?: boolean;
  /** One line that scrolls sideways, in place of as many lines as it takes. */
  scrollable?: boolean;
  /** In units of 8 px. */
  px?: number;
  /** The row, if it scrolls. */
  customRef?: Ref<ScrollView>;
  /** Receives the distance of each chip from the start of the row, in px. */
  elementRefs?: RefObject<number[]>;
  testID?: string;
}

const sizes = {
  small: { fontSize: 10, height: 20 },
  medium: { fontSize: 12, height: 28 },
  large: { fontSize: 14, height: 37 },
};
const PICTURE_HEIGHT = 50;
/** In letters. People give names of any length, and look for another chip behind them. */
const LONGEST_NAME = 20;

export function ChipsFilter<Item extends object>({
  list,
  selected,
  onChange,
  idOption = 'id',
  labelOption = 'label',
  nameOption = idOption,
  type = 'text',
  size = 'medium',
  multiselect = false,
  scrollable = false,
  px = 2,
  customRef,
  elementRefs,
  testID,
}: ChipsFilterProps<Item>) {
  const idOf = (item: object): string | number => Reflect.get(item, idOption);
  const nameOf = (item: object): string | number => Reflect.get(item, nameOption);
  const labelOf = (item: object): PictureSource => Reflect.get(item, labelOption);
  const chosen = (multiselect ? selected : selected && [selected]) as readonly Item[] | null | undefined;
  const chosenIds = new Set(chosen?.map(idOf));
  const { fontSize, height } = sizes[size];

  const chips = list.map((item, index) => (
    <PlatformView
      key={String(idOf(item))}
      onLayout={({ nativeEvent }) => {
        if (elementRefs) elementRefs.current[index] = nativeEvent.layout.x;
      }}
    >
      <Chip
        id={nameOf(item)}
        type={type}
        label={labelOf(item)}
        longest={LONGEST_NAME}
        isSelected={chosenIds.has(idOf(item))}
        onClick={() => onChange?.(item)}
        fontSize={fontSize}
        height={type === 'text' ? height : PICTURE_HEIGHT}
        testID={`${testID ? `${testID}-` : ''}chip-${index}-CF`}
      />
    </PlatformView>
  ));
  const padding = { paddingHorizontal: px * 8 };
  if (!scrollable) return <PlatformView style={[styles.wrapping, padding]}>{chips}</PlatformView>;
  return (
    <GestureScrollView
      ref={customRef}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={[styles.line, padding]}
    >
      {chips}
    </GestureScrollView>
  );
}

/** In px. */
const FINGER_ROOM = 8;

const styles = StyleSheet.create({
  wrapping: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    width: '100%',
    paddingBottom: 4,
    gap: 12,
  },
  /** Cut off at the chips, it would leave fingers no room above and below them. */
  scroller: { width: '100%', flexGrow: 0, marginVertical: -FINGER_ROOM },
  line: { alignItems: 'flex-start', paddingTop: FINGER_ROOM, paddingBottom: FINGER_ROOM + 4, gap: 8 },
});
