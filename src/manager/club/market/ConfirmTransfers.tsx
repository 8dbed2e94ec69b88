import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { carriedOut } from '@/api/carriedOut';
import { gameApi } from '@/api/game/gameApi';
import { useSaveTransfers } from '@/api/game/hooks';
import { refusalOf } from '@/api/game/refusal';
import type { BRVTransfers } from '@/api/game/team';
import { assets } from '@/assets';
import { ConfirmModal, Typography } from '@/components/MD';
import { translation } from '@/i18n';

interface ConfirmTransfersProps {
  transfers: BRVTransfers;
  onClose: () => void;
}

/** Asks once more, since nobody who is released comes back soon, and leads back to where the manager came from. */
export function ConfirmTransfers({ transfers, onClose }: ConfirmTransfersProps) {
  const navigation = useNavigation();
  const saveTransfers = useSaveTransfers();
  const [refusal, setRefusal] = useState<string>();

  async function areSaved() {
    const { new_players } = await readAgain(gameApi.endpoints.getCurrentTransfers, undefined);
    return transfers.new_players.every((player_id) => new_players.includes(player_id));
  }
  async function save() {
    trackEvent(mixpanel_events.gioco_transfer_saved);
    const problem = refusalOf(await carriedOut(saveTransfers(transfers).unwrap(), areSaved));
    if (problem) setRefusal(problem);
    else navigation.goBack();
  }

  if (refusal) {
    return (
      <ConfirmModal open title={translation.t('error_label')} showButtons={false} onClose={onClose}>
        <Typography align="center">{refusal}</Typography>
      </ConfirmModal>
    );
  }
  return (
    <ConfirmModal
      open
      image={assets.general.transfer_confirm}
      title={translation.t('confirm_purchases')}
      body={translation.t('drop_warning_text')}
      onClose={onClose}
      onConfirm={save}
    />
  );
}
