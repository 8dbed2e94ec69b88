import { Accordion, Button, Dialog, View } from '@/components/MD';
import { translation } from '@/i18n';
import { playerOverridable } from '@/store/records/playerOverridable';
import { PlayerOverride } from './PlayerOverride';
import { useChosenRoles } from './useChosenRoles';

interface PlayerOverrideListProps {
  ownerId: string;
  onClose: () => void;
}

const players = Object.values(playerOverridable);

export function PlayerOverrideList({ ownerId, onClose }: PlayerOverrideListProps) {
  const { isLoaded, hasFailed, reload, isChanged, toggle } = useChosenRoles(ownerId);
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t('modify_player_role_text')}
      noActions
      paperStyle={{ maxHeight: 500 }}
      testID="player-roles"
    >
      {hasFailed ? (
        <View alignItems="center">
          <Button onClick={reload}>{translation.t('retry_button_label')}</Button>
        </View>
      ) : null}
      <Accordion summaryText={translation.t('change_player_role_label')} defaultExpanded noBackground>
        <View scrollable maxHeight={350}>
          {players.map((player) => (
            <PlayerOverride
              key={player.player_id}
              player={player}
              isChanged={isChanged(player)}
              disabled={!isLoaded}
              onToggle={() => toggle(player)}
            />
          ))}
        </View>
      </Accordion>
    </Dialog>
  );
}
