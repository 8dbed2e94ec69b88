import { Pressable, StyleSheet } from 'react-native';
import { Flag, PlatformView, Rating, TeamWithColor, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerWithStats } from '@/store/records/players';
import { mapTeams } from '@/store/records/teams';
import { PlayerPicture } from './PlayerPicture';
import { playerAge } from './playerAge';
import { useIsNarrow } from './useIsNarrow';

interface HeaderProps {
  player: PlayerWithStats;
  isMantra: boolean;
}

/** Who the player in play is. Pressed, it opens his sheet. */
export function CalledPlayerHeader({ player, isMantra }: HeaderProps) {
  const { name, team_name_short, rating_mantra, rating_classic, country } = player;
  const age = playerAge(player);
  const isLong = useIsNarrow() && name.length > 9;
  return (
    <Pressable
      role="button"
      aria-label={`${translation.t('open_player_label')} ${name}`}
      onPress={() => openPlayerSheet(player, isMantra)}
      style={({ pressed }) => [styles.row, pressed && { opacity: 0.8 }]}
    >
      <PlayerPicture player={player} isMantra={isMantra} size="small" />
      <PlatformView style={styles.lines}>
        <TeamWithColor
          team={mapTeams[team_name_short] ?? team_name_short}
          logo="official"
          logoSize={16}
          shorter
          noBackground
          uppercase={false}
          textColor="textSecondary"
          textProps={{ fontSize: 'sm' }}
        />
        <Typography {...(isLong ? smallName : largeName)} capitalize>
          {name.toLowerCase()}
        </Typography>
        <Rating value={isMantra ? rating_mantra : rating_classic || 0.5} size={13} />
        <PlatformView style={styles.origin}>
          <Flag country={country} type="round" height={12} />
          {age ? <Typography variant="body3">{`${age} ${translation.t('age_label')}`}</Typography> : null}
        </PlatformView>
      </PlatformView>
    </Pressable>
  );
}

const largeName = { variant: 'h6', maxLines: 1 } as const;
/** Namesakes differ only in the initial behind their name, which a narrow phone must not cut off. */
const smallName = { variant: 'h8', fontSize: 11, maxLines: 2 } as const;

const styles = StyleSheet.create({
  row: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  lines: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  origin: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
