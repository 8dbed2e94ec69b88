import { type Picture, pictureAt } from '@/assets';
import type { FilterOption } from '@/store/records/requests';
import { chosenIn, type FilterStates } from './getDataForFilters';

type Choice = string | readonly string[];

interface FilterToggle {
  value: string;
  /** Stands for the value. */
  iconImage?: Picture;
  /** What the picture shows. */
  iconName?: string;
}

export interface FilterControl {
  id: string;
  /** One value at a time. */
  exclusive: boolean;
  chosen: Choice;
  toggles: FilterToggle[];
  /** Takes the pressed value, or with several at a time the values that are on now. */
  onChange(event: unknown, pressed: Choice): void;
}

/** The controls with which the person changes what is chosen. */
export function getFilters2(
  filterOptions: readonly FilterOption[],
  setFilterStates: (update: (states: FilterStates) => FilterStates) => void,
  filterStates: FilterStates,
): FilterControl[] {
  return filterOptions.map((option) => {
    const { filterId, allLabel, selectionParams, iconsNames, iconImages = {} } = option;
    const chosen = chosenIn(option, filterStates);
    return {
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
      onChange(_event, pressed) {
        const next = nextChoice(option, chosen, pressed);
        setFilterStates((states) => ({ ...states, [filterId]: next }));
      },
    };
  });
}

function nextChoice({ filterType, allLabel, defaultValue }: FilterOption, before: Choice, pressed: Choice) {
  if (filterType === 'singleSelection') return pressed === before ? defaultValue : pressed;
  if (pressed.includes(allLabel) && !before.includes(allLabel)) return [allLabel];
  const single = [pressed].flat().filter((value) => value !== allLabel);
  // The last value stays on: the choice for all is the way back.
  return single.length > 0 ? single : before;
}
