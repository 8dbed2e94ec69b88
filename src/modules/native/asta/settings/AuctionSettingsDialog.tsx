import { useState } from 'react';
import { GameRefusal } from '@/api/game/refusal';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { settingsOf } from '@/modules/shared/asta/league/settings';
import { useAppSelector } from '@/store/hooks';
import type { AuctionLeague } from '@/store/records/auctions';
import { useRoleChoices } from '@/strategy/playerRoles';
import { handleUpdateAsta } from '../room/handleUpdateAsta';
import { AstaSettings } from './AstaSettings';
import { rosterProblem } from './rosterDraft';
import { changesIn, draftOf, editsOf, type SettingsDraft } from './settingsDraft';

interface AuctionSettingsProps {
  onClose: () => void;
}

/** The administrator changes the rules of the open auction, between two calls. */
export function AuctionSettingsDialog({ onClose }: AuctionSettingsProps) {
  const league = useAppSelector(({ asta }) => asta.asta);
  const isInPlay = useAppSelector(({ auction }) => Boolean(auction.auction?.player_id));
  // A call that begins later leaves the form open: what was typed can be saved after it.
  const [isRefused] = useState(isInPlay);
  if (!league) return null;
  if (isRefused) {
    return (
      <Dialog
        open
        onClose={onClose}
        title={translation.t('auction_in_progress_label')}
        text={translation.t('modify_settings_inactive_auction_text')}
        closeButtonText={translation.t('close_button')}
        testID="settings-refused"
      />
    );
  }
  return <SettingsForm league={league} onClose={onClose} />;
}

function SettingsForm({ league, onClose }: AuctionSettingsProps & { league: AuctionLeague }) {
  const { fantaleague_id, revidazurid_lega_id, asta_type } = league;
  // Whatever is not edited follows the league: another phone may change it meanwhile.
  const [edits, setEdits] = useState<Partial<SettingsDraft>>({});
  const roles = useRoleChoices(fantaleague_id, revidazurid_lega_id);
  const [isSaving, setIsSaving] = useState(false);

  const stored = draftOf(settingsOf(league));
  const draft = { ...stored, ...edits };
  const changes = changesIn(edits, stored);
  const hasChosenRoles = Object.keys(roles.chosen).length > 0;
  const isChanged = hasChosenRoles || Object.keys(changes).length > 0;

  async function save() {
    const problem = rosterProblem(draft.roster);
    if (problem) throw new GameRefusal(problem.text);
    if (isChanged) {
      setIsSaving(true);
      await handleUpdateAsta(league, { ...editsOf(changes), roles: roles.chosen }).finally(() =>
        setIsSaving(false),
      );
    }
    onClose();
  }
  return (
    <Dialog
      open
      onClose={isSaving ? undefined : onClose}
      isChanged={isChanged}
      saveChanges={save}
      title={translation.t('auction_settings_label')}
      minWidth="sm"
      hideCloseButton
      actionClick={save}
      actionButtonText={translation.t('save_btn')}
      loading={isSaving}
      testID="auction-settings"
    >
      <AstaSettings
        fantaleague_id={fantaleague_id}
        asta_type={asta_type}
        draft={draft}
        onChange={(edit) => setEdits((earlier) => ({ ...earlier, ...edit }))}
        roles={roles}
      />
    </Dialog>
  );
}
