import { useAppSelector } from '@/store/hooks';
import { ActionBarModal } from '../dialogs/ActionBarModal';
import { AveragePriceSettings } from './AveragePriceSettings';
import { LeagueDeletionDialog, LeagueNameDialog } from './LeagueDialogs';
import { PlayerOverrideList } from './roles/PlayerOverrideList';
import type { SettingsDialogId, SettingsElement } from './settingsElement';
import { OverrideTiersName } from './tiers/OverrideTiersName';

interface ChosenSettingDialogProps {
  id: SettingsDialogId;
  target: SettingsElement;
  /** Leaves the list open. */
  closeDialog: () => void;
  closeAll: () => void;
}

/** Tier names and average prices are those of the open strategy, whatever the list is about. */
export function ChosenSettingDialog({ id, target, closeDialog, closeAll }: ChosenSettingDialogProps) {
  const strategy = useAppSelector((state) => state.strategy.strategy);

  switch (id) {
    case 'update_fasce':
      return strategy ? <OverrideTiersName strategy={strategy} onClose={closeDialog} /> : null;
    case 'update_pmal':
      return strategy ? <AveragePriceSettings strategy={strategy} onClose={closeDialog} /> : null;
    case 'update_roles': {
      const lega = target.elementType === 'season' ? target.element.revidazurid_lega_id : undefined;
      return <PlayerOverrideList ownerId={target.ownerId} lega={lega} onClose={closeAll} />;
    }
    case 'update_lega_name':
      if (target.elementType !== 'season') return null;
      return <LeagueNameDialog league={target.element} onCancel={closeDialog} onDone={closeAll} />;
    case 'delete_lega':
      if (target.elementType !== 'season') return null;
      return (
        <LeagueDeletionDialog
          onCancel={closeAll}
          onConfirm={() => target.onActionComplete('delete_season')}
        />
      );
    default:
      if (target.elementType === 'season') return null;
      return <ActionBarModal {...target} type={id} onClose={closeDialog} />;
  }
}
