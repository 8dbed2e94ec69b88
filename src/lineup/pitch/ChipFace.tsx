import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Icon, PlatformView, PlayerImage, TeamWithColor, Tooltip, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { playersInAfrica } from '@/players/file/playersInAfrica';
import { playerPicture } from '@/players/pictures';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { mapTeams } from '@/store/records/teams';

interface ChipFaceProps {
  player?: PlayerTableRow;
  /** In px. */
  size: number;
  /** Without the round frame. */
  frameless: boolean;
  /** Puts the club's logo beside the face. */
  teamsLogo: boolean;
  showBadge?: 'africa';
  /** Lies over the face's lower left. */
  children?: ReactNode;
}

export function ChipFace({ player, size, frameless, teamsLogo, showBadge, children }: ChipFaceProps) {
  const isAway = showBadge === 'africa' && player && playersInAfrica.includes(player.player_id);
  return (
    <PlatformView style={{ width: size, height: size }}>
      <PlatformView style={[{ width: size, height: size }, frameless ? null : styles.frame]}>
        <PlayerImage
          src={playerPicture(player?.player_id)}
          size={frameless ? size : size - 4}
          backgroundColor={frameless ? '' : undefined}
        />
      </PlatformView>
      <PlatformView style={styles.left}>{children}</PlatformView>
      <PlatformView style={styles.right}>
        {player && teamsLogo ? (
          <TeamWithColor
            team={mapTeams[player.team ?? player.team_name_short]}
            logo="official"
            logoSize={26}
            noText
            noBackground
          />
        ) : null}
        {isAway ? (
          <Tooltip title={translation.t('africa_cup_label')}>
            <PlatformView style={styles.africa}>
              <Icon src={assets.icons.light.africa} fontSize={12} />
            </PlatformView>
          </Tooltip>
        ) : null}
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  frame: { borderWidth: 2, borderColor: 'white', borderRadius: 100 },
  left: { position: 'absolute', left: -10, bottom: -2 },
  right: { position: 'absolute', right: -10, bottom: -2, flexDirection: 'row' },
  africa: { padding: 4, borderRadius: 100, backgroundColor: theme.palette.error.gradient },
});
