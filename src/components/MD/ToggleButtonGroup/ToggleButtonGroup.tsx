/*
 * Draws a row of pressable boxes around its buttons and reports the new selection after a press.
 * It holds no selection of its own: the caller's value becomes a list in which each button's value
 * is looked up, and nothing looks different until the caller passes the reported selection back.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { choiceKeys } from '@/platform/choiceKeys';
import { rgba } from '../colors/shades';
import { View } from '../View/View';
import type { ToggleButtonProps } from './ToggleButton';

export interface ToggleButtonGroupProps<Selection> {
  /** `ToggleButton`s. */
  children?: ReactNode;
  /** One value when `exclusive`, else a list. */
  value?: Selection | null;
  onChange?: (event: undefined, selection: Selection) => void;
  exclusive?: boolean;
  wrap?: boolean;
  /** Of each box, like the paddings. */
  border?: string;
  p?: number;
  px?: number;
  py?: number;
}

const LIGHT_LINE = `1px solid ${rgba('#eee', 0.2)}`;

export function ToggleButtonGroup<Selection>({
  children,
  value,
  onChange,
  exclusive = false,
  wrap = false,
  border = LIGHT_LINE,
  p = 1,
  px,
  py,
}: ToggleButtonGroupProps<Selection>) {
  // Both modes share one list for the lookup below. Without exclusive, a value that is not an
  // array counts as an empty selection.
  const selection: readonly unknown[] = exclusive ? [value] : Array.isArray(value) ? value : [];

  function press(pressed: unknown) {
    // An exclusive group reports the pressed value even if it is already chosen, so a press cannot
    // empty it.
    const next = exclusive ? pressed : toggled(selection, pressed);
    onChange?.(undefined, next as Selection);
  }
  return (
    <View
      direction="row"
      spacing={0.8}
      overflowHidden
      wrap={wrap}
      role={exclusive ? 'radiogroup' : 'group'}
      {...choiceKeys}
    >
      {Children.toArray(children)
        .filter((child) => isValidElement<ToggleButtonProps>(child))
        .map((button) => {
          // Objects match by reference, not by content.
          const isSelected = selection.includes(button.props.value);
          return (
            <View
              key={button.key}
              clickable
              onClick={() => press(button.props.value)}
              role={exclusive ? 'radio' : 'checkbox'}
              aria-checked={isSelected}
              centerCenter
              minHeight={44}
              p={p}
              px={px}
              py={py}
              borderRadius={2}
              border={border}
              backgroundColor={isSelected ? 'white' : 'secondary'}
            >
              {button}
            </View>
          );
        })}
    </View>
  );
}

/**
 * Gives a new list and leaves the caller's untouched. A new value goes to the end, so ['P'] and D
 * give ['P', 'D']; of duplicates only the first is removed.
 */
function toggled(selection: readonly unknown[], value: unknown): unknown[] {
  const index = selection.indexOf(value);
  return index < 0 ? [...selection, value] : selection.filter((_, place) => place !== index);
}
