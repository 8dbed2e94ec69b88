import { carriedOut } from '@/api/carriedOut';
import { useDeletePurchase as useDeleteSaved } from '@/api/main/hooks';
import { ifConnectWrite } from '@/modules/shared/asta/line/ifConnectWrite';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';

/**
 * Takes a purchase back: the player can be called again and his team has its credits. The services' copy goes first,
 * and neither goes without a connection, so that the two cannot drift apart. Rejects unless both are gone.
 */
export function useDeletePurchase() {
  const deleteSaved = useDeleteSaved();
  const { line } = useRoom();
  const auth = useAppSelector((state) => state.auth);
  const fantaleague_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id) ?? '';

  return async (purchase_id: string): Promise<void> => {
    async function deleteBoth() {
      const my_user_id = auth.user?.uid;
      const remove = () =>
        deleteSaved({ purchase_id, fantaleague_id, my_user_id, type: 'purchase' }).unwrap();
      // What is gone already can be deleted again.
      await carriedOut(remove(), () => remove().then(() => true));
      return line.deletePurchase(purchase_id);
    }
    const outcome = await (ifConnectWrite(deleteBoth, 'deletion of a purchase', { auth }) ?? 'dropped');
    if (outcome !== 'written') throw new Error(`The room has kept a purchase: ${outcome}`);
  };
}
