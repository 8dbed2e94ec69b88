import { useEffect, useRef } from 'react';
import { useAppDispatch } from '@/store/hooks';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { setInputModal } from '@/store/slices/appGeneral';

/** What the app-wide player picker is told, apart from the rows. */
type PickerSettings = Pick<
  PlayerPickerRequest,
  | 'showColumns'
  | 'searchBy'
  | 'isMantra'
  | 'showFilterModal'
  | 'filterOptions'
  | 'fixedFilter'
  | 'bottomSheet'
  | 'animatedContent'
  | 'isAnimatedTableContent'
  | 'showHeader'
  | 'autoFocus'
  | 'fullWidth'
  | 'testID'
>;

export interface PlayerPickerProps<Item> extends PickerSettings {
  options?: readonly Item[] | null;
  optionLabel?: keyof Item & string;
  value?: Item | string | number | null;
  onChange?: (event: { target: { value: Item } } | null, item: Item | null) => void;
  /** Several picks: the picker stays open after each. */
  multiple?: boolean;
  dontCloseAfterSelection?: boolean;
}

/** Returns what opens the app-wide player picker for a control with these properties. */
export function usePlayerPicker<Item>(props: PlayerPickerProps<Item>): () => void {
  const dispatch = useAppDispatch();
  // An open picker outlives many renders of the control that it reports to.
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  function handleRowClick(row: Item) {
    const { onChange, multiple, dontCloseAfterSelection } = latest.current;
    onChange?.({ target: { value: row } }, row);
    if (!multiple && !dontCloseAfterSelection) dispatch(setInputModal(false));
  }

  return () => {
    const request: PlayerPickerRequest<Item> = {
      autoFocus: props.autoFocus,
      multiple: props.multiple,
      options: props.options ?? [],
      handleRowClick,
      showColumns: props.showColumns ?? ['role', 'name'],
      searchBy: props.searchBy ?? 'name',
      isMantra: props.isMantra,
      optionLabel: props.optionLabel,
      showFilterModal: props.showFilterModal ?? true,
      filterOptions: props.filterOptions,
      value: props.value,
      fixedFilter: props.fixedFilter,
      fullWidth: props.fullWidth,
      bottomSheet: props.bottomSheet,
      animatedContent: props.animatedContent,
      isAnimatedTableContent: props.isAnimatedTableContent,
      showHeader: props.showHeader,
      testID: props.testID,
    };
    dispatch(setInputModal(request));
  };
}
