import { View } from '../View/View';
import type { ViewProps } from '../View/ViewProps';

export interface ToggleButtonProps extends ViewProps {
  /** What the group reports of it. */
  value: unknown;
}

/** The label of one box of a `ToggleButtonGroup`. */
export function ToggleButton({ value: _, ...box }: ToggleButtonProps) {
  return <View {...box} />;
}
