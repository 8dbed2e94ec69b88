import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Numbered, PlayerPickerRequest } from '@/store/records/requests';
import { closeRequest } from '@/store/slices/appGeneral';
import { clubFilter } from '../pickerFilters';
import { CardTableModal } from './CardTableModal';

/** Offers the players that any screen asks for with `setInputModal`. */
export function PlayerPicker() {
  const dispatch = useAppDispatch();
  const request = useAppSelector(({ appGeneral }) => appGeneral.inputModal);
  if (!request) return null;
  const {
    number,
    filterOptions = [clubFilter()],
    ...picker
  } = request as Numbered<PlayerPickerRequest<PlayerTableRow>>;
  return (
    <CardTableModal
      // A sheet that is going down must not take the next request with it.
      key={number}
      {...picker}
      filterOptions={filterOptions}
      onClose={() => dispatch(closeRequest(number))}
    />
  );
}
