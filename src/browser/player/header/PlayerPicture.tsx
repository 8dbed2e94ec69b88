/*
 * Puts role badges over the lower right corner of a player's picture. The mode decides which roles
 * are shown, the size decides the measures of picture and badges, and the number of roles picks
 * between the two badge measures.
 */
import { PlayerImage, RoleIcon, View } from '@/components/MD';
import { playerPicture } from '@/players/pictures';
import type { PlayerWithStats } from '@/store/records/players';

/** In px. One role's badge is larger than each of several. */
const sizes = {
  large: { picture: 100, badge: { size: 30, fontSize: 14 }, badges: { size: 22, fontSize: 12 } },
  medium: { picture: 70, badge: { size: 30, fontSize: 14 }, badges: { size: 22, fontSize: 12 } },
  small: { picture: 60, badge: { size: 22, fontSize: 12 }, badges: { size: 18, fontSize: 10 } },
};

interface PlayerPictureProps {
  player: PlayerWithStats;
  isMantra: boolean;
  size?: keyof typeof sizes;
}

/** The player's cartoon with his roles over its corner. */
export function PlayerPicture({ player, isMantra, size = 'large' }: PlayerPictureProps) {
  // The single classic role is wrapped in a list, so that one loop draws both modes.
  const roles = isMantra ? player.mantra_roles : [player.role];
  // With 'large', one role gets a badge of 30 px, two or more get 22 px each.
  const { picture, badge, badges } = sizes[size];
  return (
    <View>
      <PlayerImage size={picture} src={playerPicture(player.player_id)} />
      <View direction="row" style={{ position: 'absolute', right: 0, bottom: 5 }}>
        {roles.map((role) => (
          <RoleIcon key={role} position={role} {...(roles.length > 1 ? badges : badge)} sx={badgeShadow} />
        ))}
      </View>
    </View>
  );
}

const badgeShadow = { boxShadow: '-1px -1px 6px rgba(0, 0, 0, 0.95)' };
