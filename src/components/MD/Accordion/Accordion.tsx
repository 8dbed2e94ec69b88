/*
 * Draws a header that shows and hides the content below it. The open state lives here, and
 * `defaultExpanded` only seeds it, so a later change of that prop does nothing. A press runs
 * `toggle`, and the new state then turns the arrow, `aria-expanded` and `Collapsible` together.
 * Props that `Accordion` doesn't take out itself go to `SummaryViewHeader`.
 */
import { type ReactNode, useState } from 'react';
import { Icon } from '../Icon/Icon';
import { SummaryViewHeader } from '../SummaryViewHeader/SummaryViewHeader';
import type { ColorName } from '../theme/palette';
import { theme } from '../theme/theme';
import { View } from '../View/View';
import type { HeaderIconProps } from '../ViewHeader/HeaderIcon';
import type { HeaderSize } from '../ViewHeader/HeaderRow';
import { Collapsible } from './Collapsible';

/** 1 when a press on the header opens the section, -1 when it closes it. */
type Step = 1 | -1;

export type AccordionProps = HeaderIconProps & {
  iconSize?: HeaderSize;
  /** In place of upper case. */
  capitalizeSummaryText?: boolean;
  summaryText?: string;
  children?: ReactNode;
  defaultExpanded?: boolean;
  /** Called for a disabled section too, so that the caller can offer something else. */
  onChange?: (event: { target: { value: Step } }, step: Step) => void;
  disabled?: boolean;
  backgroundColor?: ColorName;
  noBackground?: boolean;
  /** In units of 4 px. */
  borderRadius?: number;
  border?: string;
  testID?: string;
};

export function Accordion({
  summaryText,
  children,
  defaultExpanded = false,
  onChange,
  disabled = false,
  backgroundColor = 'black',
  noBackground = false,
  borderRadius = theme.borders.borderRadius.xs,
  border,
  testID,
  ...header
}: AccordionProps) {
  const [open, setOpen] = useState(defaultExpanded);

  function toggle() {
    // Taken from the state before the press: a closed section reports 1, an open one -1.
    const step = open ? -1 : 1;
    onChange?.({ target: { value: step } }, step);
    // The caller has been told by now, whether or not the state changes. A disabled section with
    // `defaultExpanded` therefore stays open and reports -1 on each press.
    if (!disabled) setOpen(!open);
  }
  return (
    <View
      backgroundColor={noBackground ? 'transparent' : backgroundColor}
      p={1}
      borderRadius={borderRadius}
      border={border}
    >
      <View
        clickable
        onClick={toggle}
        role="button"
        aria-label={summaryText}
        aria-expanded={open}
        testID={testID}
        direction="row"
        alignItems="center"
        minHeight={44}
        pl={1}
      >
        <SummaryViewHeader {...header} flex1 title={summaryText} />
        <Icon name={open ? 'expand_less' : 'expand_more'} fontSize={30} />
      </View>
      <Collapsible open={open}>{children}</Collapsible>
    </View>
  );
}
