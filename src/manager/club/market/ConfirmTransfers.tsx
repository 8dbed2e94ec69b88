import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetCurrentTransfers, useSaveTransfers } from '@/api/game/hooks';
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
  const [, , reread] = useGetCurrentTransfers();
  const [refusal, setRefusal] = useState<string>();

  /** Without a reply only the game knows whether it has carried them out. */
  async function areSaved() {
    const { data } = (await reread()) as { data?: BRVTransfers };
    return transfers.new_players.every((player_id) => data?.new_players.includes(player_id));
  }
  async function save() {
    trackEvent(mixpanel_events.gioco_transfer_saved);
    try {
      const problem = refusalOf(await saveTransfers(transfers).unwrap());
      if (problem) return setRefusal(problem);
    } catch (error) {
      if (!(await areSaved())) throw error;
    }
    navigation.goBack();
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
