/*
 * Draws a column of rows that act as a radio group and tells the caller which one was pressed.
 * Texts and records take the same path: recordOf reads the optional fields, and the value to
 * report falls back to the element itself. No choice is kept here, so a press shows as selected
 * only once the caller passes it back as selectedFromList.
 */
import { Pressable, StyleSheet, type TextStyle } from 'react-native';
import { translation } from '@/i18n';
import { choiceKeys } from '@/platform/choiceKeys';
import { rgba } from '../colors/shades';
import type { KitStyle } from '../styles/KitStyle';
import { Typography } from '../Typography/Typography';
import { View } from '../View/View';
import type { BoxStyle } from '../View/ViewProps';

/** What is reported of an element: its `id`, or the element where it has none. */
type Picked<Element> = Element extends { id: infer Id } ? Id : Element;

export interface ChoiceListProps<Element> {
  /** Texts, or records with the text as their `value`. */
  list?: readonly Element[] | null;
  /**
   * Compared by identity with what a press would report, so it has to be an id where the elements
   * have ids.
   */
  selectedFromList?: Picked<Element> | null;
  onListElementClicked?: (picked: Picked<Element>) => void;
  listStyle?: BoxStyle;
  elementStyle?: KitStyle<TextStyle>;
}

interface ElementRecord {
  id?: unknown;
  value?: unknown;
  testID?: string;
}

/**
 * Anything that is not an object gives an empty record, so a text like 'due' has no id or value
 * and stands for itself.
 */
const recordOf = (element: unknown): ElementRecord =>
  typeof element === 'object' && element !== null ? element : {};

export function ChoiceList<Element>({
  list,
  selectedFromList,
  onListElementClicked,
  listStyle,
  elementStyle,
}: ChoiceListProps<Element>) {
  // A missing list draws nothing at all, while an empty one still draws the frame with a notice in
  // it.
  if (!list) return null;
  return (
    <View
      fullWidth
      my={2}
      divider
      borderRadius={2}
      overflowHidden
      role="radiogroup"
      style={[styles.list, listStyle]}
      {...choiceKeys}
    >
      {list.length === 0 ? (
        <View p={2} backgroundColor={unlit}>
          <Typography align="center">{translation.t('no_option_label')}</Typography>
        </View>
      ) : null}
      {list.map((element, index) => {
        const { id, value, testID } = recordOf(element);
        // Only null and undefined fall through to the element: { id: 0, value: 'Top' } reports 0,
        // and { value: 'Buono' } reports the whole record.
        const picked = (id ?? element) as Picked<Element>;
        const selected = picked === selectedFromList;
        return (
          <Pressable
            // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
            key={index}
            role="radio"
            aria-checked={selected}
            disabled={selected}
            testID={testID}
            onPress={() => onListElementClicked?.(picked)}
            style={({ pressed }) => [styles.row, (selected || pressed) && styles.lit]}
          >
            <Typography align="center" style={elementStyle}>
              {String(value ?? element)}
            </Typography>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Both colours have to stand above the styles, which read them as soon as the module loads.
 */
const edge = rgba('#333', 0.7);
const unlit = rgba('black', 0.3);

const styles = StyleSheet.create({
  list: { borderTopWidth: 1, borderBottomWidth: 1, borderTopColor: edge, borderBottomColor: edge },
  row: { padding: 16, backgroundColor: unlit },
  lit: { backgroundColor: rgba('white', 0.1) },
});
