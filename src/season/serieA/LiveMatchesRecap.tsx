/*
 * Draws one box with a row for each match it is given: the two clubs and the score between them.
 * It neither filters nor sorts, and an empty list would still draw the title, so
 * `ChampionshipInfo` leaves the box out when there are no matches.
 */
import { useNavigation } from '@react-navigation/native';
import { View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { LiveMatchRecord } from '@/store/records/matches';
import { ClubCode } from './ClubCode';
import { ScoreBox } from './ScoreBox';

/** The matches in progress. A press opens them minute by minute. */
export function LiveMatchesRecap({ liveMatches }: { liveMatches: readonly LiveMatchRecord[] }) {
  // The whole box is a single button, so the press passes on no match, whichever row it lands on.
  const { navigate } = useNavigation();
  return (
    <View
      paper
      borderRadius={4}
      clickable
      onClick={() => navigate('MatchTimeline')}
      role="button"
      testID="live-matches"
    >
      <ViewHeader iconType="icon" icon="calendar_month" title={translation.t('matches_in_progress_label')} />
      <View py={1} spacing={1}>
        {liveMatches.map(({ teamHome, teamAway, goalHome, goalAway }) => (
          <View key={teamHome} direction="row" alignItems="center" justify="space-between" px={1}>
            <ClubCode club={teamHome} logoAlign="right" justify="center" />
            <ScoreBox home={goalHome} away={goalAway} />
            <ClubCode club={teamAway} logoAlign="right" justify="center" />
          </View>
        ))}
      </View>
    </View>
  );
}
