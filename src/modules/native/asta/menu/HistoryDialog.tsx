import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { StoricoPurchases } from '../history/StoricoPurchases';
import type { MenuDialogProps } from './menuEntries';

export const HistoryDialog = ({ onClose }: MenuDialogProps) => (
  <Dialog
    open
    onClose={onClose}
    title={translation.t('auction_history_btn')}
    closeButtonText={translation.t('close_button_lowC')}
    minWidth="sm"
    fullHeight
    flexChildren
    testID="auction-history"
  >
    <StoricoPurchases />
  </Dialog>
);
