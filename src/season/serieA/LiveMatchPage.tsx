/*
 * Shows the timeline of the match named in the route, or the day's matches if there is none. The
 * timeline runs from the latest to the earliest: the end, the second half, the break, the first
 * half. The halves are told apart by the sign of an entry's `time`, positive for the second and
 * negative for the first, and the sign is dropped when the minute is drawn.
 */
import { MainLayout } from '@/components/layout/MainLayout';
import { NothingHere } from '@/components/layout/NothingHere';
import { PageColumn } from '@/components/layout/PageColumn';
import { LazyLoading, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import { useNow } from '@/platform/useNow';
import type { MatchTimelineEntry } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { DayMatches } from './DayMatches';
import { LiveMatchHeader } from './LiveMatchHeader';
import { liveStatus } from './liveStatus';
import { MatchEvents } from './MatchEvents';
import { useTimeline } from './useTimeline';

/** In ms. */
const ENTRANCE = 50;

/** One match, minute by minute. A notification that names none shows those of the day. */
export function LiveMatchPage({ navigation, route }: AppScreenProps<'LiveMatch'>) {
  // The parameters themselves may be missing, not just the match in them.
  const match = route.params?.match;
  return (
    <MainLayout navigation={navigation} route={route}>
      {match ? (
        <PageColumn>
          <LazyLoading ready delay={ENTRANCE} loading="circular">
            <Timeline key={match.calendar_match_id} match={match} />
          </LazyLoading>
        </PageColumn>
      ) : (
        <DayMatches />
      )}
    </MainLayout>
  );
}

function Timeline({ match }: { match: NextMatch }) {
  const heard = useTimeline(match);
  // With nothing heard, the match counts as not started and without events. The half-time line
  // below compares statuses by size, so it relies on the numbers in `liveStatus`: each status
  // above `firstHalf` shows it.
  const { status = liveStatus.notStarted, events = [] } = heard ?? {};
  // Compared with kick-off only while there is no timeline. For a match at 15:00, the notice is
  // certain at 14:59 but no longer at 15:05.
  const now = useNow(match.match_date);
  return (
    <View divider>
      <LiveMatchHeader match={match} background={false} />
      {status === liveStatus.notStarted ? (
        // A match under way may not have been heard of yet.
        <NotStarted isCertain={Boolean(heard) || now < Date.parse(match.match_date)} />
      ) : null}
      {status === liveStatus.finished ? <Line text="- FT -" /> : null}
      {events.filter(({ time = 0 }) => time > 0).map(minuteRow)}
      {status > liveStatus.firstHalf ? <Line text="- HT -" /> : null}
      {events.filter(({ time = 0 }) => time < 0).map(minuteRow)}
    </View>
  );
}

/**
 * An entry of 67 stands above the break as 67' and one of -12 below it as 12'. Entries with 0 or
 * no `time` pass neither filter, so they never get here. The signed time is the key, which keeps a
 * first-half 46 apart from a second-half one.
 */
const minuteRow = ({ time = 0, homeEvents, awayEvents }: MatchTimelineEntry) => (
  <View key={time} direction="row" alignItems="center" spacing={1} py={1} testID={`minute-${Math.abs(time)}`}>
    <MatchEvents events={homeEvents} side="home" />
    <TimeBadge time={time} />
    <MatchEvents events={awayEvents} side="away" />
  </View>
);

/**
 * As wide for one digit as for two, so that the events on both sides keep their edges from row to
 * row.
 */
function TimeBadge({ time }: { time: number }) {
  return (
    <View
      centerCenter
      borderRadius={100}
      backgroundColor={rgba('white', 0.2)}
      style={{ width: 40, height: 40 }}
    >
      <Typography variant="h8" weight={700}>{`${Math.abs(time)}'`}</Typography>
    </View>
  );
}

/**
 * The text is the same either way; only a certain answer fills the page with `NothingHere`, an
 * uncertain one stays a quiet line.
 */
function NotStarted({ isCertain }: { isCertain: boolean }) {
  const text = translation.t('match_not_started_text');
  return isCertain ? <NothingHere of="match" text={text} top={48} /> : <Line text={text} />;
}

function Line({ text }: { text: string }) {
  return (
    <View py={1.5}>
      <Typography variant="h7" color="textSecondary" align="center">
        {text}
      </Typography>
    </View>
  );
}
