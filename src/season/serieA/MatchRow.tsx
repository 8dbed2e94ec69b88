/*
 * Draws one calendar match as a row that can be pressed: home club, then score or kick-off, then
 * away club. It holds no state of its own. The parent says which match is selected, and a press
 * hands this row's match back through `onClick`. The score needs the state 'finished'; a match in
 * another state shows its date, even if it already has goals.
 */
import { pressedState, rgba, Typography, View } from '@/components/MD';
import type { CalendarMatch } from '@/store/records/matches';
import { ClubCode } from './ClubCode';
import { matchDate } from './matchDate';
import { ScoreBox } from './ScoreBox';

interface MatchRowProps {
  match: CalendarMatch;
  selectedMatch?: CalendarMatch;
  /** Its place in the list. */
  index: number;
  onClick: (match: CalendarMatch) => void;
}

/** A match of the calendar: its result, or when it begins. */
export function MatchRow({ match, selectedMatch, index, onClick }: MatchRowProps) {
  const { home_team, away_team, home_result, away_result, match_date } = match;
  // Compared by id, so a fresh copy of the selected match still counts as selected. With nothing
  // selected the right side is undefined, which no real id equals.
  const isSelected = match.calendar_match_id === selectedMatch?.calendar_match_id;
  // Index 0 stays plain, index 1 gets the faint white. The selection colour takes the place of
  // this shade and is not laid over it.
  const shade = index % 2 === 1 ? rgba('white', 0.05) : undefined;
  return (
    <View
      direction="row"
      alignItems="center"
      justify="space-between"
      minHeight={44}
      px={1}
      borderRadius={2}
      backgroundColor={isSelected ? rgba('#72D5FF', 0.4) : shade}
      clickable
      onClick={() => onClick(match)}
      role="button"
      {...pressedState(isSelected)}
      testID={`calendar-match-${home_team}`}
    >
      <ClubCode club={home_team} logoAlign="right" />
      <View minWidth={75} centerCenter>
        {match.state === 'finished' ? (
          <ScoreBox home={home_result} away={away_result} />
        ) : (
          <Typography variant="h8" color="textSecondary">
            {matchDate(match_date, 'EEE, dd MMM, HH:mm')}
          </Typography>
        )}
      </View>
      <ClubCode club={away_team} logoAlign="left" />
    </View>
  );
}
