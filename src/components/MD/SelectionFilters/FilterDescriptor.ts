export interface FilterToggle {
  value: string;
  label: string;
  /** Shown as the logo of the club that has this value as its code. */
  type?: 'team';
  testID?: string;
}

interface ToggleFilterBase {
  type: 'toggle';
  /** Where the selection holds the filter's value. */
  id: string;
  toggles: readonly FilterToggle[];
  /** Counts by value, drawn above 0. */
  badges?: Readonly<Record<string, number | undefined>>;
}

/** Both arguments are the values of all toggles that are now on. */
export interface ToggleFilter extends ToggleFilterBase {
  exclusive?: false;
  onChange(event: unknown, chosen: readonly string[]): void;
}

/** Both arguments are the value that was pressed, also when it was on. */
export interface ExclusiveFilter extends ToggleFilterBase {
  exclusive: true;
  onChange(event: unknown, chosen: string): void;
}

export interface SliderFilter {
  type: 'slider';
  id: string;
  label: string;
  min: number;
  max: number;
  step: number;
  /** Shown while the selection has none, or 0. */
  default?: number;
  testID?: string;
  /** Takes the value at which the slider was let go. */
  onChange(event: unknown, value: number | null | undefined): void;
}

export type FilterDescriptor = ToggleFilter | ExclusiveFilter | SliderFilter;
