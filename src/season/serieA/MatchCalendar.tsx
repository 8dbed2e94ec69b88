/*
 * Shows the matches of one day, earliest first, with one of them selected. The state holds only
 * the day and the id pressed; the list and the selected match are worked out from them at each
 * render, so they also follow a new `matches` prop.
 */
import { useState } from 'react';
import { View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import type { CalendarMatch } from '@/store/records/matches';
import { MatchRow } from './MatchRow';
import { LAST_DAY, MatchSelector } from './MatchSelector';

/** The season's matches, day by day. */
export function MatchCalendar({ matches }: { matches: readonly CalendarMatch[] }) {
  const [selectedDay, setSelectedDay] = useState(1);
  const [chosen, setChosen] = useState<string>();
  // `filter` makes a new array, so `sort` does not reorder the caller's calendar.
  const dayMatches = matches
    .filter(({ day }) => day === selectedDay)
    .sort((one, other) => Date.parse(one.match_date) - Date.parse(other.match_date));
  // Falls back to the day's first match, and is undefined on a day without matches.
  const selectedMatch =
    dayMatches.find(({ calendar_match_id }) => calendar_match_id === chosen) ?? dayMatches[0];

  // Stays within 1 and `LAST_DAY`: going back from day 1 asks for 0 and gets 1. The choice is
  // cleared even then, so the first match is selected again.
  function show(day: number) {
    setSelectedDay(Math.min(Math.max(day, 1), LAST_DAY));
    setChosen(undefined);
  }

  return (
    <View paper borderRadius={4}>
      <ViewHeader iconType="icon" icon="calendar_month" title={translation.t('callendar_title')} />
      <MatchSelector
        selectedDay={selectedDay}
        onBackward={() => show(selectedDay - 1)}
        onForward={() => show(selectedDay + 1)}
      />
      {dayMatches.map((match, index) => (
        <MatchRow
          key={match.calendar_match_id}
          match={match}
          selectedMatch={selectedMatch}
          index={index}
          onClick={({ calendar_match_id }) => setChosen(calendar_match_id)}
        />
      ))}
    </View>
  );
}
