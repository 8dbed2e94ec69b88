/*
 * Leads a user without a strategy to the page that creates one, from a dialog or straight through
 * the hook that the dialog uses too. The button hands the navigation to `closeThen`, and `onGone`
 * from that same hook call must reach the dialog for the two to work together.
 */
import { useNavigation } from '@react-navigation/native';
import { Dialog, useCloseThen } from '@/components/MD';
import { translation } from '@/i18n';

interface NoStrategyDialogProps {
  open: boolean;
  onClose: () => void;
}

/** Leads whoever has no strategy yet to the page that makes one. */
export function NoStrategyDialog({ open, onClose }: NoStrategyDialogProps) {
  const { closeThen, onGone } = useCloseThen(onClose);
  const createStrategy = useCreateFirstStrategy();
  return (
    <Dialog
      open={open}
      onClose={onClose}
      onGone={onGone}
      title={translation.t('no_strategy_text')}
      text={translation.t('auction_strategy_info_text')}
      hideCloseButton
      actionButtonText={translation.t('go_to_create_strategy_label')}
      actionClick={() => closeThen(createStrategy)}
      testID="no-strategy"
    />
  );
}

export function useCreateFirstStrategy() {
  const { navigate } = useNavigation();
  return () =>
    navigate('Crea Nuova Strategia', { from: 'Asta', createStrategyBtn: true, importFromCreator: true });
}
