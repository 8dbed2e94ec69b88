import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppSelector } from '@/store/hooks';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { setInputModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { CardTableModal } from './CardTableModal';
import { clubFilter } from './clubFilter';

const forget = () => store.dispatch(setInputModal(false));

/** Offers the players that any screen asks for with `setInputModal`. */
export function PlayerPicker() {
  const request = useAppSelector(({ appGeneral }) => appGeneral.inputModal);
  if (!request) return null;
  const { filterOptions = [clubFilter()], ...picker } = request as PlayerPickerRequest<PlayerTableRow>;
  return <CardTableModal {...picker} filterOptions={filterOptions} onClose={forget} />;
}
