import { Pressable } from 'react-native';
import type { Picture } from '@/assets';
import {
  type GlyphName,
  Icon,
  type NamedColor,
  RoleIcon,
  rgba,
  Transition,
  Typography,
  View,
} from '@/components/MD';
import type { PlayerWithStats } from '@/store/records/players';
import type { GuideComment } from '@/store/records/strategies';
import type { PlayersById } from './clubPlayers';
import { playerName } from './playerName';

export interface GuidaSectionProps {
  title: string;
  icon: { name: GlyphName } | { src: Picture };
  gradient: NamedColor;
  players: readonly GuideComment[];
  playersById: PlayersById;
  isOpen: boolean;
  onToggle: () => void;
  testID: string;
}

/** Players of one kind, each with the guide's reason. They unfold at a press. */
export function GuidaSection({
  title,
  icon,
  gradient,
  players,
  playersById,
  isOpen,
  onToggle,
  testID,
}: GuidaSectionProps) {
  return (
    <View>
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={isOpen}
        onPress={onToggle}
        testID={testID}
        style={({ pressed }) => pressed && { opacity: 0.8 }}
      >
        <View
          gradient={gradient}
          direction="row"
          alignItems="center"
          spacing={1}
          minHeight={44}
          px={2}
          borderRadius={100}
        >
          <Icon {...icon} fontSize={22} />
          <View flex1>
            <Typography variant="h7" uppercase>
              {title}
            </Typography>
          </View>
          <Icon name={isOpen ? 'expand_less' : 'expand_more'} />
        </View>
      </Pressable>
      <Transition type="collapse" in={isOpen}>
        <View spacing={1} pt={1}>
          {players.map(({ player_id, comment }) => (
            <CommentedPlayer key={player_id} player={playersById[player_id]} comment={comment} />
          ))}
        </View>
      </Transition>
    </View>
  );
}

interface CommentedPlayerProps {
  player?: PlayerWithStats;
  comment: string;
}

function CommentedPlayer({ player, comment }: CommentedPlayerProps) {
  return (
    <View backgroundColor={rgba('white', 0.08)} borderRadius={4} p={1.5} spacing={1}>
      {player ? (
        <View direction="row" alignItems="center" spacing={1}>
          <RoleIcon position={player.role} />
          <Typography variant="h8" noWrap>
            {playerName(player)}
          </Typography>
        </View>
      ) : null}
      <Typography variant="body1">{comment}</Typography>
    </View>
  );
}
