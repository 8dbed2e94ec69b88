import { useWindowDimensions } from 'react-native';
import { assets, pictureAt } from '@/assets';
import { Icon, PlayerImage, readableWidth, Typography, theme, View } from '@/components/MD';
import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import { fittingFontSize } from '@/lineup/card/names';
import { playerPicture } from '@/players/pictures';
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
  const width = readableWidth(useWindowDimensions().width);
  const { face, gap } = width < 360 ? narrow : usual;
  const nameWidth = (width - MIDDLE_AND_EDGES) / 2 - face - ICON - 2 * gap;
  // The feed writes names in capitals.
  const name = capitalizeFirstLetter(playerName.toLowerCase());
  return (
    <View
      direction="row"
      alignItems="center"
      justify="space-between"
      spacing={gap / 8}
      style={reverseOrder && styles.reversed}
    >
      <PlayerImage src={playerPicture(playerId)} size={face} />
      <Typography
        variant="h7"
        align={align}
        maxLines={1}
        fontSize={fittingFontSize(name, nameWidth, theme.typography.size.md)}
        style={styles.name}
      >
        {name}
      </Typography>
      <Icon src={pictureAt(assets.icons.colored, bonusIcon)} fontSize={ICON} resizeMode="contain" />
    </View>
  );
}

/** In px. On the smallest phones names need some of the pictures' room. */
const usual = { face: 30, gap: 6 };
const narrow = { face: 22, gap: 4 };
const ICON = 20;
/** The minute between both sides with its gaps, and the page's edges, in px. */
const MIDDLE_AND_EDGES = 88;

const styles = {
  reversed: { flexDirection: 'row-reverse' },
  name: { flex: 1 },
} as const;
