import { useState } from 'react';
import { Dialog, Icon, rgba, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { deleteOneStrategy } from '../strategies/strategyActions';

interface StrategyDeletionProps {
  strategy_id: string;
  /** In place of the question whether to delete. */
  onPress?: () => void;
  closeSettings: () => void;
}

export function StrategyDeletion({ strategy_id, onPress, closeSettings }: StrategyDeletionProps) {
  const [isAsking, setIsAsking] = useState(false);

  /** The list drops the strategy at once, so nothing is left to wait for here. */
  function remove() {
    closeSettings();
    return deleteOneStrategy(strategy_id);
  }

  return (
    <>
      <View
        clickable
        onClick={onPress ?? (() => setIsAsking(true))}
        role="button"
        direction="row"
        centerCenter
        spacing={1}
        minHeight={44}
        borderTop={`1px solid ${rgba('white', 0.2)}`}
        testID="delete-strategy-row"
      >
        <Icon name="delete" fontSize={20} color={theme.palette.error.focus} />
        <Typography color={theme.palette.error.focus} capitalize>
          {translation.t('delete_strategy_label')}
        </Typography>
      </View>
      <Dialog
        open={isAsking}
        onClose={() => setIsAsking(false)}
        title={translation.t('are_you_sure_label')}
        actionClick={remove}
        actionButtonText={translation.t('delete_strategy_label')}
        actionButtonColor="error"
        iconPosition="none"
        pxContent={0}
        closeButtonText={translation.t('cancel_dialog_action_btn')}
        testID="strategy-deletion"
      />
    </>
  );
}
