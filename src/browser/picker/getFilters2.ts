import { type Picture, pictureAt } from '@/assets';
import type { ChoiceFilter, FilterOption, RangeFilter } from '@/store/records/requests';
import { chosenIn, type FilterStates } from './getDataForFilters';

type Toggles = string | readonly string[];

interface FilterToggle {
  value: string;
  /** Stands for the value. */
  iconImage?: Picture;
  /** What the picture shows. */
  iconName?: string;
}

export interface ToggleControl {
  type: 'toggles';
  id: string;
  /** One value at a time. */
  exclusive: boolean;
  chosen: Toggles;
  toggles: FilterToggle[];
  /** Takes the pressed value, or with several at a time the values that are on now. */
  onChange(event: unknown, pressed: Toggles): void;
}

export interface SliderControl extends Pick<RangeFilter, 'label' | 'min' | 'max'> {
  type: 'slider';
  id: string;
  chosen: number;
  onChange(event: unknown, figure: number): void;
}

export type FilterControl = ToggleControl | SliderControl;

/** The controls with which the person changes what is chosen. */
export function getFilters2(
  filterOptions: readonly FilterOption[],
  setFilterStates: (update: (states: FilterStates) => FilterStates) => void,
  filterStates: FilterStates,
): FilterControl[] {
  return filterOptions.map((option) => {
    const { filterId } = option;
    const choose = (choice: Toggles | number) =>
      setFilterStates((states) => ({ ...states, [filterId]: choice }));
    if (option.filterType === 'rangeSelection') {
      const { label, min, max } = option;
      const chosen = Number(chosenIn(option, filterStates));
      return {
        type: 'slider',
        id: filterId,
        label,
        min,
        max,
        chosen,
        onChange: (_event, figure) => choose(figure),
      };
    }
    const { allLabel, selectionParams, iconsNames, iconImages = {} } = option;
    const chosen = chosenIn(option, filterStates) as Toggles;
    return {
      type: 'toggles',
      id: filterId,
      exclusive: option.filterType === 'singleSelection',
      chosen,
      toggles: [
        { value: allLabel },
        ...selectionParams.map((value) => {
          const iconName = iconsNames?.[value];
          return { value, iconName, iconImage: pictureAt(iconImages, iconName?.toLowerCase()) };
        }),
      ],
      onChange: (_event, pressed) => choose(nextChoice(option, chosen, pressed)),
    };
  });
}

function nextChoice({ filterType, allLabel, defaultValue }: ChoiceFilter, before: Toggles, pressed: Toggles) {
  if (filterType === 'singleSelection') return pressed === before ? defaultValue : pressed;
  if (pressed.includes(allLabel) && !before.includes(allLabel)) return [allLabel];
  const single = [pressed].flat().filter((value) => value !== allLabel);
  // The last value stays on: the choice for all is the way back.
  return single.length > 0 ? single : before;
}
