import { useEffect, useRef } from 'react';
import { useIsInWindow } from '@/platform/windowRoom';
import { useAppDispatch } from '@/store/hooks';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { closeRequest, renewPickerOptions, setInputModal } from '@/store/slices/appGeneral';

/** What the app-wide player picker is told, apart from the rows. */
type PickerSettings = Pick<
  PlayerPickerRequest,
  | 'showColumns'
  | 'searchBy'
  | 'isMantra'
  | 'showFilterModal'
  | 'filterOptions'
  | 'showHeader'
  | 'autoFocus'
  | 'fullWidth'
  | 'testID'
>;

export interface PlayerPickerProps<Item> extends PickerSettings {
  options?: readonly Item[] | null;
  /** What the control shows of an item; rows of players go by their ids, since two may share a name. */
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
  const inDialog = useIsInWindow();
  // An open picker outlives many renders of the control that it reports to.
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  const asked = useRef<number>(undefined);
  const { options } = props;
  // The players may still be loading when the picker opens.
  useEffect(() => {
    if (asked.current) dispatch(renewPickerOptions({ number: asked.current, options: options ?? undefined }));
  }, [dispatch, options]);

  function handleRowClick(row: Item) {
    const { onChange, multiple, dontCloseAfterSelection } = latest.current;
    const answered = asked.current;
    onChange?.({ target: { value: row } }, row);
    if (answered && !multiple && !dontCloseAfterSelection) dispatch(closeRequest(answered));
  }

  return () => {
    const request: PlayerPickerRequest<Item> = {
      inDialog,
      autoFocus: props.autoFocus,
      options: options ?? undefined,
      handleRowClick,
      showColumns: props.showColumns ?? ['role', 'name'],
      searchBy: props.searchBy ?? 'name',
      isMantra: props.isMantra,
      showFilterModal: props.showFilterModal ?? true,
      filterOptions: props.filterOptions,
      fullWidth: props.fullWidth,
      showHeader: props.showHeader,
      testID: props.testID,
    };
    const { payload } = dispatch(setInputModal(request));
    if (payload) asked.current = payload.number;
  };
}
