/*
 * Draws one player's half of a lineup row: picture and role, then texts, then two figures. What is
 * shown depends on whether his match is still to come, whose side he is on and whether he counts.
 * An opponent's player stays covered while his match is to come; otherwise his name appears, with
 * a countdown before the match and the bonuses from voteRules later. The away side uses the same
 * markup with its direction reversed.
 */
import { StyleSheet } from 'react-native';
import { assets, pictureAt } from '@/assets';
import {
  Icon,
  MatchCountDown,
  PlatformView,
  PlayerImage,
  RoleIcon,
  rgba,
  TeamWithColor,
  Tooltip,
  Typography,
  theme,
} from '@/components/MD';
import { translation } from '@/i18n';
import { playerPicture } from '@/players/pictures';
import type { Side } from '../../shared/matchSides';
import { useIsNarrow } from '../../shared/useIsNarrow';
import type { MatchDayPlayer } from './matchDayPlayers';
import { getBonuses, getBonusVote, getOpacity, getVote } from './voteRules';

interface MatchVotesHalfProps {
  side: Side;
  player?: MatchDayPlayer;
  isMyTeam: boolean;
  /** He counts for his side. */
  isPlaying: boolean;
  /** Of a day that is over. */
  day?: number;
  /**
   * Adds a border and a tint around the figures of a player whose match is running.
   */
  isLive: boolean;
}

/** A lineup's place on one side of the table: the picture outside, the votes towards the middle. */
export function MatchVotesHalf(props: MatchVotesHalfProps) {
  const { side, player, isMyTeam, isPlaying, day } = props;
  // Nobody sees whom his opponent has fielded before they play.
  const isToCome = day === undefined && player?.match?.phase === 'toCome';
  // A past day covers nobody, as isToCome needs an undefined day. A player without a match has no
  // phase and is not covered either.
  const isCovered = isToCome && !isMyTeam;
  // Set on picture, texts and votes one by one instead of on the whole half, so that the tint of
  // the manager's own side keeps its strength.
  const opacity = getOpacity(isPlaying);
  const isNarrow = useIsNarrow();
  // For a covered player the picture is asked for without his id, so it does not give him away,
  // while his role and his figures are still drawn. An empty place gets a plain dot for the role
  // and neither texts nor figures.
  return (
    <PlatformView style={[styles.half, side === 'away' && styles.mirrored, isMyTeam && styles.own]}>
      <PlatformView style={{ opacity }}>
        <PlayerImage size={30} src={playerPicture(isCovered ? undefined : player?.player_id)} />
        <PlatformView style={[styles.role, side === 'home' ? { left: -4 } : { right: -4 }]}>
          {player ? (
            <RoleIcon position={player.role} size={14} fontSize={8} weight={600} />
          ) : (
            <PlatformView style={styles.noRole} />
          )}
        </PlatformView>
      </PlatformView>
      <PlatformView style={[styles.texts, side === 'away' && styles.atEnd, { opacity }]}>
        {isCovered ? <CoveredMatch player={player} /> : null}
        {player && !isCovered ? (
          <>
            <Typography variant="h8" fontSize={isNarrow ? 11 : undefined} noWrap style={styles.name}>
              {player.name.toLowerCase()}
            </Typography>
            {isToCome ? <TimeLeft player={player} /> : <BonusIcons bonuses={getBonuses(player, side, day)} />}
          </>
        ) : null}
      </PlatformView>
      {player ? <Votes {...props} player={player} isToCome={isToCome} /> : null}
    </PlatformView>
  );
}

const TimeLeft = ({ player }: { player: MatchDayPlayer }) => (
  <MatchCountDown date={player.match?.match_date} variant="body3" minWidth={10} containerMinWidth={0} />
);

/**
 * Tells of a covered player only which clubs meet in his match and how long it is until then.
 */
function CoveredMatch({ player }: { player: MatchDayPlayer }) {
  const logo = { logo: 'official', logoSize: 15, noText: true, noBackground: true } as const;
  return (
    <>
      <PlatformView style={styles.clubs}>
        <TeamWithColor team={player.match?.home_team} {...logo} />
        <Typography variant="body3">-</Typography>
        <TeamWithColor team={player.match?.away_team} {...logo} />
      </PlatformView>
      <TimeLeft player={player} />
    </>
  );
}

/**
 * Names other than these two find no label here, so their Tooltip gets no title.
 */
const training: Partial<Record<string, 'training_bonus_label' | 'training_malus_label'>> = {
  bonus: 'training_bonus_label',
  malus: 'training_malus_label',
};

function BonusIcons({ bonuses }: { bonuses: ReturnType<typeof getBonuses> }) {
  const isNarrow = useIsNarrow();
  // getBonuses gives either a list of names or this single word, which has to be dealt with first
  // because a text has no map().
  if (bonuses === 'politico') {
    return <Typography variant="body3">{translation.t('political_vote_label')}</Typography>;
  }
  // The minimum height holds the line open when there are no bonuses, so the name does not move
  // once the first one arrives.
  return (
    <PlatformView style={[styles.icons, { minHeight: isNarrow ? 15 : 20 }]}>
      {bonuses.map((name, place) => {
        // The bonus's name is also the key of its picture among the coloured icons.
        const icon = <Icon src={pictureAt(assets.icons.colored, name)} fontSize={isNarrow ? 12 : 14} />;
        const label = training[name];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same event may come again
          <Tooltip key={place} title={label && translation.t(label)} inRow>
            {icon}
          </Tooltip>
        );
      })}
    </PlatformView>
  );
}

interface VotesProps extends Pick<MatchVotesHalfProps, 'side' | 'isPlaying' | 'day' | 'isLive'> {
  player: MatchDayPlayer;
  isToCome: boolean;
}

function Votes({ side, player, isPlaying, day, isLive, isToCome }: VotesProps) {
  // A given day rules this out, so the votes of a day that is over keep their plain colours
  // whatever the phase says.
  const isRunning = day === undefined && player.match?.phase === 'running';
  const { text } = theme.palette;
  const ground = isRunning ? rgba(RUNNING, 0.5) : 'white';
  const ink = isRunning ? 'black' : text.opposite.secondary;
  // The vote stands above, the one with bonuses below. Border and tint need isLive as well;
  // without it a running match shows only in the colours of the figures. The testID is left off
  // players who do not count, so score-home finds counting ones only.
  return (
    <PlatformView
      style={[styles.votes, { opacity: getOpacity(isPlaying) }, isRunning && isLive && styles.running]}
    >
      <PlatformView style={styles.vote}>
        <Typography variant="h8" color={isRunning ? 'white' : text.alpha}>
          {getVote(player, day)}
        </Typography>
      </PlatformView>
      <PlatformView style={[styles.vote, { backgroundColor: isToCome ? undefined : ground }]}>
        <Typography
          variant="h8"
          fontSize={13}
          color={isToCome ? text.alpha : ink}
          testID={isPlaying ? `score-${side}` : undefined}
        >
          {getBonusVote(player, side, day)}
        </Typography>
      </PlatformView>
    </PlatformView>
  );
}

/** Of the matches in progress. */
const RUNNING = '#C1FF72';

/**
 * RUNNING has to stay declared above this, as it is read here while the module loads; Votes reads
 * it only when drawing. The votes' transparent border keeps their size the same when a running
 * match colours it: two figures of 22 px and the border make 46 px, which fits the 48 px that the
 * half's minimum height leaves inside its padding.
 */
const styles = StyleSheet.create({
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 56,
    paddingVertical: 4,
    paddingHorizontal: 6,
  },
  mirrored: { flexDirection: 'row-reverse' },
  own: { backgroundColor: rgba(theme.palette.info.main, 0.13) },
  role: { position: 'absolute', bottom: -4 },
  noRole: { width: 14, height: 14, borderRadius: 7, backgroundColor: theme.palette.colors.grey[800] },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  atEnd: { alignItems: 'flex-end' },
  name: { textTransform: 'capitalize' },
  clubs: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icons: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 1 },
  votes: { width: 32, borderRadius: 4, borderWidth: 1, borderColor: 'transparent' },
  running: { borderColor: RUNNING, backgroundColor: rgba(RUNNING, 0.3) },
  vote: { height: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
});
