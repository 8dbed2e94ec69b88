import { StyleSheet } from 'react-native';
import { PlatformView, PlayerImage, RoleIcon } from '@/components/MD';
import { playerPicture } from '@/players/pictures';
import type { PlayerWithStats } from '@/store/records/players';

interface PlayerImageWithRoleProps {
  player?: PlayerWithStats;
  /** Of the picture, in px. */
  size: number;
  isMantra: boolean;
  /** Of the badges, in px; mantra's are a little smaller, since there may be three. */
  roleSize?: number;
}

export function PlayerImageWithRole({ player, size, isMantra, roleSize = 15 }: PlayerImageWithRoleProps) {
  const badge = { fontSize: 8, weight: 600 } as const;
  return (
    <PlatformView>
      <PlayerImage src={playerPicture(player?.player_id)} size={size} backgroundColor="" />
      <PlatformView style={styles.roles}>
        {isMantra
          ? player?.mantra_roles.map((role) => (
              <RoleIcon key={role} position={role} size={roleSize - 4} {...badge} />
            ))
          : player && <RoleIcon position={player.role} size={roleSize} {...badge} />}
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  roles: { position: 'absolute', right: -3, bottom: 0, gap: 1.6 },
});
