/*
 * Splits a stage's matches by day and draws one expandable entry for each day, with the user's own
 * matches kept apart from those of the rest of the group.
 */
import type { DivisionStage } from '@/api/game/rankings';
import { rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { BRVMatch } from '@/store/records/game';
import { CalendarEntry } from '../../shared/CalendarEntry';

interface DivisionCalendarProps {
  calendarData: DivisionStage;
  /** The stage's first match day. */
  startDay: number;
}

/** What the group plays in a stage, day by day. */
export function DivisionCalendar({ calendarData: { matches }, startDay }: DivisionCalendarProps) {
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  // Several matches share a day, so the set drops the repeats: matches on 12, 11 and 12 give the
  // days 11 and 12.
  const days = [...new Set(matches.map(({ day }) => day))].sort((one, other) => one - other);
  const isOwn = ({ team_home, team_away }: BRVMatch) => team_home === user_id || team_away === user_id;
  return (
    <View spacing={1}>
      <Typography variant="h7" align="center">
        {translation.t('callendar_title')}
      </Typography>
      {days.map((day) => {
        // Each match of the day lands in exactly one of the two lists, as the second filter
        // negates the first. The day within the stage counts from 1: with a `startDay` of 10, day
        // 10 is 1 and day 12 is 3.
        const played = matches.filter((match) => match.day === day);
        return (
          <CalendarEntry
            key={day}
            item={day}
            entry={played.filter(isOwn)}
            entryCollapsed={played.filter((match) => !isOwn(match))}
            currentDay={day - startDay + 1}
            backgroundColor={rgba('white', 0.1)}
            expandable
          />
        );
      })}
    </View>
  );
}
