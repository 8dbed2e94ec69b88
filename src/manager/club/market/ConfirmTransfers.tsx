/*
 * Puts the last question before transfers are sent, saves them and leaves the page when that has
 * worked. The save and a check of what the server holds go to run together, and its result decides
 * about going back. A problem takes the place of the question in the same modal.
 */
import { useNavigation } from '@react-navigation/native';
import { mixpanel_events, trackEvent } from '@/analytics';
import { readAgain } from '@/api/cachedReply';
import { gameApi } from '@/api/game/gameApi';
import { useSaveTransfers } from '@/api/game/hooks';
import type { BRVTransfers } from '@/api/game/team';
import { assets } from '@/assets';
import { ConfirmModal } from '@/components/MD';
import { translation } from '@/i18n';
import { useGameAction } from '../../shared/useGameAction';

interface ConfirmTransfersProps {
  transfers: BRVTransfers;
  onClose: () => void;
}

/** Asks once more, since nobody who is released comes back soon, and leads back to where the manager came from. */
export function ConfirmTransfers({ transfers, onClose }: ConfirmTransfersProps) {
  const navigation = useNavigation();
  const saveTransfers = useSaveTransfers();
  const { run, problem } = useGameAction();

  // Other transfers may be saved beside these: when D is sent and the server lists C and D, the
  // check passes.
  async function areSaved() {
    const { new_players } = await readAgain(gameApi.endpoints.getCurrentTransfers, undefined);
    return transfers.new_players.every((player_id) => new_players.includes(player_id));
  }
  // The event is tracked before the outcome is known, so it counts failed attempts too.
  async function save() {
    trackEvent(mixpanel_events.gioco_transfer_saved);
    // unwrap makes a failed request reject; without it the promise would resolve with an error
    // object.
    const isSaved = await run(() => saveTransfers(transfers).unwrap(), areSaved);
    // Whoever has gone elsewhere meanwhile stays there.
    if (isSaved && navigation.isFocused()) navigation.goBack();
  }

  // Without buttons nothing can be sent again from here, and onClose is what remains.
  if (problem) {
    const title = translation.t('error_label');
    return <ConfirmModal open title={title} body={problem} showButtons={false} onClose={onClose} />;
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
