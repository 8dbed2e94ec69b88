/*
 * Draws a match's two clubs with the score between them and a line on its progress below. Clubs
 * and date come from the `match` prop, while score and status come from the timeline that
 * `useTimeline` finds for it, which may be undefined. The day's list and the page of a single
 * match both use it.
 */
import { useWindowDimensions } from 'react-native';
import { Icon, readableWidth, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { clubLogo } from '@/players/pictures';
import type { MatchTimeline } from '@/store/records/matches';
import type { NextMatch } from '@/store/records/seasons';
import { LiveMatchCounter } from './LiveMatchCounter';
import { isInProgress, liveStatus } from './liveStatus';
import { matchDate } from './matchDate';
import { useTimeline } from './useTimeline';

/**
 * `background` counts as true when left out, so a plain header has to pass false.
 */
interface LiveMatchHeaderProps {
  match: NextMatch;
  background?: boolean;
}

/** Both clubs with the score, and how far their match is. */
export function LiveMatchHeader({ match, background = true }: LiveMatchHeaderProps) {
  // The clubs take a 3.5th of the width each and the middle at least a third. At 350 px that is
  // 100 + 117 + 100, which leaves 33 px to spare.
  const width = readableWidth(useWindowDimensions().width);
  const live = useTimeline(match);
  // Goals show only while a match is in progress or once it is finished. Without a timeline, or
  // with a match suspended or postponed, only the dash remains.
  const hasScore = live && (isInProgress(live) || live.status === liveStatus.finished);
  return (
    <View
      direction="row"
      alignItems="center"
      justify="center"
      py={1.5}
      borderRadius={4}
      backgroundColor={background ? rgba('#fff', 0.1) : undefined}
    >
      <Club name={match.home_team} width={width / 3.5} />
      <View centerCenter minWidth={width / 3}>
        <View direction="row" centerCenter spacing={1}>
          <Score text={hasScore ? live.goalHome : ''} />
          <Score text="-" />
          <Score text={hasScore ? live.goalAway : ''} />
        </View>
        <Progress match={match} live={live} />
      </View>
      <Club name={match.away_team} width={width / 3.5} />
    </View>
  );
}

/**
 * The minimum width holds the place of an empty score, so that the dash stays in the middle.
 */
function Score({ text }: { text: string | number }) {
  return (
    <Typography fontSize={40} weight={700} align="center" style={{ minWidth: 26 }}>
      {text}
    </Typography>
  );
}

function Club({ name, width }: { name: string; width: number }) {
  return (
    <View centerCenter spacing={0.5} style={{ width }}>
      <Icon src={clubLogo(name)} fontSize={45} resizeMode="contain" />
      <Typography variant="h7" align="center" maxLines={1}>
        {name}
      </Typography>
    </View>
  );
}

function Progress({ match, live }: { match: NextMatch; live?: MatchTimeline }) {
  // Comes first because `outcomes` has no text for a match in progress: it would fall through to
  // the date.
  if (live && isInProgress(live)) return <LiveMatchCounter currentMatch={live} />;
  return (
    <Typography variant="h8" color="textSecondary" align="center">
      {outcomes[live?.status ?? liveStatus.notStarted]?.() ?? matchDate(match.match_date, 'dd/MM/yy - HH:mm')}
    </Typography>
  );
}

/**
 * Functions, so that each text is looked up when it is drawn and not when the module loads. A
 * status without an entry here, such as not started, gives undefined, and `Progress` shows the
 * date instead.
 */
const outcomes: Readonly<Record<number, (() => string) | undefined>> = {
  [liveStatus.finished]: () => translation.t('terminated_label'),
  [liveStatus.suspended]: () => translation.t('suspended_label'),
  [liveStatus.postponed]: () => translation.t('postponed_label'),
};
