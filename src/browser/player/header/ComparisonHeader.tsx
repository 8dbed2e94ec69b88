import { Pressable, StyleSheet } from 'react-native';
import { Flag, PlatformView, Rating, TeamWithColor, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { PlayerWithStats } from '@/store/records/players';
import { mapTeams } from '@/store/records/teams';
import { PlayerPicture } from './PlayerPicture';
import { playerAge } from './playerAge';
import { useIsNarrow } from './useIsNarrow';

interface ComparisonHeaderProps {
  player: PlayerWithStats;
  isMantra: boolean;
  /** "flex-start" for the left one of two players. */
  justify: 'flex-start' | 'flex-end';
}

/** One of two players: his face at the outer edge, the words towards the middle. Pressed, it opens his sheet. */
export function ComparisonHeader({ player, isMantra, justify }: ComparisonHeaderProps) {
  const { name, team_name_short, rating_mantra, rating_classic, country } = player;
  const isLeft = justify === 'flex-start';
  const age = playerAge(player);
  const isNarrow = useIsNarrow();
  // Beside the picture of a narrow phone long names would lose the initials that tell namesakes apart.
  const shownName = (
    <Typography
      variant={isNarrow || name.length > 9 ? 'h7' : 'h6'}
      align={isLeft ? 'right' : 'left'}
      capitalize
      maxLines={1}
    >
      {name.toLowerCase()}
    </Typography>
  );
  return (
    <Pressable
      role="button"
      aria-label={`${translation.t('open_player_label')} ${name}`}
      onPress={() => openPlayerSheet(player)}
      style={({ pressed }) => [styles.header, pressed && { opacity: 0.8 }]}
    >
      <PlatformView style={[styles.row, !isLeft && styles.mirrored]}>
        <PlayerPicture player={player} isMantra={isMantra} size={isNarrow ? 'small' : 'medium'} />
        <PlatformView
          style={[
            styles.lines,
            {
              alignItems: isLeft ? 'flex-end' : 'flex-start',
              minHeight: isNarrow ? undefined : LINES_HEIGHT,
            },
          ]}
        >
          <Rating value={isMantra ? rating_mantra : rating_classic || 0.5} size={13} />
          <TeamWithColor
            team={mapTeams[team_name_short] ?? team_name_short}
            logo="official"
            logoSize={15}
            shorter
            noBackground
            uppercase={false}
            textColor="textSecondary"
            textProps={{ fontSize: 'md', weight: 300 }}
          />
          {isNarrow ? null : shownName}
          {country ? (
            <PlatformView style={styles.origin}>
              <Flag country={country} type="round" height={10} />
              <Typography variant="body3" capitalize maxLines={1} style={styles.country}>
                {country.toLowerCase()}
              </Typography>
            </PlatformView>
          ) : null}
          {age ? <Typography variant="body3">{`${age} ${translation.t('age_label')}`}</Typography> : null}
        </PlatformView>
      </PlatformView>
      {isNarrow ? shownName : null}
    </Pressable>
  );
}

/** In px. Both players' pitches begin at the same height, however much is known of each. */
const LINES_HEIGHT = 78;

const styles = StyleSheet.create({
  header: { width: '100%', gap: 2, paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  mirrored: { flexDirection: 'row-reverse' },
  lines: { flex: 1, minWidth: 0, justifyContent: 'flex-end', gap: 2 },
  origin: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  country: { flexShrink: 1 },
});
