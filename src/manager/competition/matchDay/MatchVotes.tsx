/*
 * Sets the home and away lineups side by side, a row for each place, for either the starters or
 * the bench. Each row gets its two players from playersData by id and passes them to two
 * MatchVotesHalf. A row whose props compare finds equal is not drawn again.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { compare, PlatformView, rgba } from '@/components/MD';
import type { PlayingTeams } from '@/store/records/game';
import { STARTERS } from '../../core/rules/gameConstants';
import type { Side } from '../../shared/matchSides';
import { MatchVotesHalf } from './MatchVotesHalf';
import type { MatchDayPlayer } from './matchDayPlayers';

interface MatchVotesProps {
  type: 'starters' | 'bench';
  teams: PlayingTeams;
  /** By `player_id`. */
  playersData: Readonly<Record<string, MatchDayPlayer | undefined>>;
  /** The signed-in manager's side. */
  myTeam: Side;
  /** Of a day that is over. */
  day?: number;
  /** The running matches are marked. */
  isLive: boolean;
}

/**
 * Both parts are cut from the same list. Were STARTERS 11, places 0 to 10 would be starters and
 * the bench would run from 11 to the end, which undefined leaves open.
 */
const places = { starters: [0, STARTERS], bench: [STARTERS, undefined] } as const;

/** Both lineups place by place, with what each player has earned. */
export function MatchVotes({ type, teams, playersData, ...shown }: MatchVotesProps) {
  const [first, end] = places[type];
  return (
    <PlatformView style={styles.table} testID={`votes-${type}`}>
      {teams.homePlayers.slice(first, end).map((home, index) => {
        // The slice counts from 0 again. Adding first makes the bench's first row read away's
        // first substitute instead of its first starter.
        const place = first + index;
        const away = teams.awayPlayers[place] ?? '';
        // Who counts is read from homeTeam and awayTeam and not from the place, so a substitute
        // listed there is marked as playing.
        return (
          <MatchVotesRow
            key={place}
            {...shown}
            isOdd={place % 2 === 1}
            homePlayer={playersData[home]}
            awayPlayer={playersData[away]}
            homeIsPlaying={teams.homeTeam.includes(home)}
            awayIsPlaying={teams.awayTeam.includes(away)}
          />
        );
      })}
    </PlatformView>
  );
}

interface MatchVotesRowProps extends Pick<MatchVotesProps, 'myTeam' | 'day' | 'isLive'> {
  homePlayer?: MatchDayPlayer;
  awayPlayer?: MatchDayPlayer;
  /** He counts for his side. */
  homeIsPlaying: boolean;
  awayIsPlaying: boolean;
  /**
   * Follows the place in the whole lineup; places 0, 2 and 4 are shaded.
   */
  isOdd: boolean;
}

/** Live news draws only the rows that it changes. */
const MatchVotesRow = memo(function MatchVotesRow({
  homePlayer,
  awayPlayer,
  homeIsPlaying,
  awayIsPlaying,
  isOdd,
  myTeam,
  ...shown
}: MatchVotesRowProps) {
  return (
    <PlatformView style={[styles.row, !isOdd && styles.even]}>
      <MatchVotesHalf
        {...shown}
        side="home"
        player={homePlayer}
        isPlaying={homeIsPlaying}
        isMyTeam={myTeam === 'home'}
      />
      <MatchVotesHalf
        {...shown}
        side="away"
        player={awayPlayer}
        isPlaying={awayIsPlaying}
        isMyTeam={myTeam === 'away'}
      />
    </PlatformView>
  );
}, compare);

const styles = StyleSheet.create({
  table: { borderRadius: 8, overflow: 'hidden' },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: rgba('white', 0.2) },
  even: { backgroundColor: rgba('white', 0.05) },
});
