import { Button, View } from '@/components/MD';
import { translation } from '@/i18n';
import { type OverridablePlayer, playerOverridable } from '@/store/records/playerOverridable';
import { PlayerOverride } from './PlayerOverride';

export interface RoleSwitchesProps {
  /** Nothing can be chosen before the stored choices are known. */
  isLoaded: boolean;
  hasFailed?: boolean;
  reload?: () => void;
  isChanged: (player: OverridablePlayer) => boolean;
  toggle: (player: OverridablePlayer) => void;
}

const players = Object.values(playerOverridable);

export function RoleSwitches({ isLoaded, hasFailed, reload, isChanged, toggle }: RoleSwitchesProps) {
  return (
    <>
      {hasFailed ? (
        <View alignItems="center" pb={1}>
          <Button onClick={reload}>{translation.t('retry_button_label')}</Button>
        </View>
      ) : null}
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
    </>
  );
}
