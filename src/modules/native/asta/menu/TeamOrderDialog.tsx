import { use } from 'react';
import { Dialog } from '@/components/MD';
import { DraggableList } from '@/components/MD/DraggableList/DraggableList';
import { translation } from '@/i18n';
import { updateOrder } from '@/modules/shared/asta/league/saveTeams';
import { selectTeamsById } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { MenuDialogProps } from './menuEntries';
import { OrderDraft } from './OrderDraft';

/** The administrator drags the teams into the order in which they call players. */
export function TeamOrderDialog({ onClose }: MenuDialogProps) {
  const league_id = useAppSelector(({ asta }) => asta.asta?.fantaleague_id) ?? '';
  const teams = useAppSelector(selectTeamsById);
  const { draft, setDraft } = use(OrderDraft);
  const order = [...new Set([...draft, ...Object.keys(teams)])];
  const rows = order.flatMap((id) => {
    const team = teams[id];
    return team ? { id, name: team.team_name } : [];
  });

  async function save() {
    await updateOrder(league_id, order);
    // Not what has been moved since.
    setDraft((current) => (current === draft ? [] : current));
    onClose();
  }
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('modify_order_label')}
      minWidth="sm"
      hideCloseButton
      actionClick={save}
      actionButtonText={translation.t('save_btn')}
      actionButtonDisabled={rows.length === 0}
      testID="call-order"
    >
      <DraggableList rows={rows} onReorder={setDraft} />
    </Dialog>
  );
}
