/*
 * Lists players one below the other with role icons, name and deployability. With `isMantra` a
 * player may have several icons, one for each of his `mantra_roles`, and they use a smaller font;
 * otherwise there is the one `role`. Pressing the name opens the player's sheet, while the score
 * beside it lies outside that button.
 */
import { StyleSheet } from 'react-native';
import { TooltipSchierabilita } from '@/browser/TooltipSchierabilita';
import { PlatformView, RoleIcon, View } from '@/components/MD';
import { PlayerName } from '@/players/table/cells/PlayerName';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

interface StatusListProps {
  list: readonly PlayerTableRow[];
  isMantra: boolean;
}

/** Players with their roles and how much it pays to field them. */
export function StatusList({ list, isMantra }: StatusListProps) {
  // The rows keep the order of `list`. `deployability` is a text, so a score of `0.0` is still
  // shown; a player without one gets no score at all.
  return (
    <View spacing={1} divider>
      {list.map((player) => (
        <View key={player.player_id} direction="row" alignItems="center" spacing={1}>
          <PlatformView style={styles.roles}>
            {(isMantra ? player.mantra_roles : [player.role]).map((role) => (
              <RoleIcon key={role} position={role} fontSize={isMantra ? 9 : 13} size={18} />
            ))}
          </PlatformView>
          <View
            flex1
            clickable
            role="button"
            onClick={() => openPlayerSheet(player)}
            minHeight={44}
            justify="center"
          >
            <PlayerName name={player.name} />
          </View>
          {player.deployability ? (
            <TooltipSchierabilita
              data={player}
              value={player.deployability}
              isCreatorValues={player.isCreatorValue}
            />
          ) : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  roles: { flexDirection: 'row', gap: 2 },
});
