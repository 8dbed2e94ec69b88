import { PlayerImage, RoleIcon, View } from '@/components/MD';
import { settings } from '@/settings';
import type { PlayerWithStats } from '@/store/records/players';

interface PlayerPictureProps {
  player: PlayerWithStats;
  isMantra: boolean;
}

/** The player's cartoon with his roles over its corner. */
export function PlayerPicture({ player, isMantra }: PlayerPictureProps) {
  const roles = isMantra ? player.mantra_roles : [player.role];
  const badge = roles.length > 1 ? { size: 22, fontSize: 12 } : { size: 30, fontSize: 14 };
  return (
    <View>
      <PlayerImage src={`${settings.contentUrl}cartoon/${player.player_id}.webp`} />
      <View direction="row" style={{ position: 'absolute', right: 0, bottom: 5 }}>
        {roles.map((role) => (
          <RoleIcon key={role} position={role} {...badge} sx={badgeShadow} />
        ))}
      </View>
    </View>
  );
}

const badgeShadow = { boxShadow: '-1px -1px 6px rgba(0, 0, 0, 0.95)' };
