import { Accordion, Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { RoleSwitches } from './RoleSwitches';
import { useSavedRoles } from './useSavedRoles';

interface PlayerOverrideListProps {
  ownerId: string;
  /** On the outside platform, of a league that was imported. */
  lega?: string | null;
  onClose: () => void;
}

export function PlayerOverrideList({ ownerId, lega, onClose }: PlayerOverrideListProps) {
  const roles = useSavedRoles(ownerId, lega);
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('modify_player_role_text')}
      noActions
      paperStyle={{ maxHeight: 500 }}
      testID="player-roles"
    >
      <Accordion summaryText={translation.t('change_player_role_label')} defaultExpanded noBackground>
        <RoleSwitches {...roles} />
      </Accordion>
    </Dialog>
  );
}
