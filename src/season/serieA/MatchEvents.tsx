import { useWindowDimensions } from 'react-native';
import { assets, pictureAt } from '@/assets';
import { Icon, PlayerImage, readableWidth, Typography, View } from '@/components/MD';
import { settings } from '@/settings';
import type { TimelineEvent } from '@/store/records/matches';

interface MatchEventsProps {
  events: readonly TimelineEvent[];
  side: 'home' | 'away';
}

/** What the other side's goal tells already. */
const unseen = ['goal_conceived', 'penalty_saved'];

/** What one side did in a minute, the latest first. */
export function MatchEvents({ events, side }: MatchEventsProps) {
  const isAway = side === 'away';
  return (
    <View flex1 spacing={1}>
      {events
        .map((event, place) => ({ ...event, place }))
        .filter(({ type }) => !unseen.includes(type))
        .reverse()
        .map(({ player_name, player_id, bonus, place }) => (
          <PlayerEvent
            key={place}
            playerName={player_name}
            playerId={player_id}
            bonusIcon={bonus}
            align={isAway ? 'right' : 'left'}
            reverseOrder={isAway}
          />
        ))}
    </View>
  );
}

interface PlayerEventProps {
  playerName: string;
  playerId?: string;
  bonusIcon: string;
  align: 'left' | 'right';
  reverseOrder: boolean;
}

/** The icon stands on the side of the minute. */
function PlayerEvent({ playerName, playerId, bonusIcon, align, reverseOrder }: PlayerEventProps) {
  const nameWidth = readableWidth(useWindowDimensions().width) / 5;
  return (
    <View
      direction="row"
      alignItems="center"
      justify="space-between"
      spacing={0.75}
      style={reverseOrder && styles.reversed}
    >
      <PlayerImage
        src={playerId ? `${settings.contentUrl}cartoon/${playerId}.webp` : assets.general.empty_player}
        size={30}
      />
      <Typography variant="h7" align={align} maxLines={1} style={[styles.name, { minWidth: nameWidth }]}>
        {playerName.toLowerCase()}
      </Typography>
      <Icon src={pictureAt(assets.icons.colored, bonusIcon)} fontSize={20} resizeMode="contain" />
    </View>
  );
}

const styles = {
  reversed: { flexDirection: 'row-reverse' },
  /** The feed writes names in capitals. */
  name: { flex: 1, textTransform: 'capitalize' },
} as const;
