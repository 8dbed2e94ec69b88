import { NotPublishedDialog } from '@/creators/NotPublishedDialog';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setNotAvailableModal } from '@/store/slices/appGeneral';

/** Shows the creator that a page has asked for with `setNotAvailableModal`. */
export function NotAvailableDialog() {
  const dispatch = useAppDispatch();
  const creator = useAppSelector(({ appGeneral }) => appGeneral.notAvailableModal);
  if (!creator) return null;
  return <NotPublishedDialog creator={creator} onClose={() => dispatch(setNotAvailableModal(false))} />;
}
