/*
 * Loads the group's table and its leaderboard, for the current stage or for an earlier one if
 * `prev` is set, and hands them to `HeaderRanking` and `BodyRanking`. The ranking hooks of both
 * stages are called on each render, with `skip` on the one that is not wanted. The rows may then
 * be cut to the manager's surroundings, and the gains of the last match day are added if they
 * belong to this stage.
 */
import {
  useGetBRVDivisionRanking,
  useGetBRVLeaderboard,
  useGetBRVPrevDivisionRanking,
  useGetBRVPrevLeaderboard,
} from '@/api/game/hooks';
import type { DivisionStage } from '@/api/game/rankings';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { PlatformView, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';
import type { GameDay } from '@/store/records/matches';
import { BodyRanking, HeaderRanking } from './DivisionTable';
import { gainsOn, nearestRows } from './divisionRules';
import { RankingLegenda } from './RankingLegenda';

interface DivisionRankingProps {
  /** Of the stage that is shown: the long table tells what the last match day has changed. */
  calendarData?: DivisionStage;
  currentDay?: GameDay;
  /** A match day of an earlier stage, to show that one. */
  prev?: number | false;
  /** The places around the manager's own, with the columns that matter most. */
  short?: boolean;
  showLegenda?: boolean;
}

/** How the manager's group stands. */
export function DivisionRanking({
  calendarData,
  currentDay,
  prev = false,
  short = false,
  showLegenda = true,
}: DivisionRankingProps) {
  const user_id = useAppSelector(({ auth }) => auth.user?.uid);
  // Not skipped for an earlier stage, because the null check below relies on it in both cases.
  const [now] = useGetBRVLeaderboard();
  const earlier = { day: prev || 0 };
  const [before] = useGetBRVPrevLeaderboard(earlier, { skip: !prev });
  const current = useGetBRVDivisionRanking({ skip: Boolean(prev) });
  const past = useGetBRVPrevDivisionRanking(earlier, { skip: !prev });
  // The whole result is chosen at once, so the rows, the status and `reread` belong to the same
  // request.
  const [rows, status, reread] = prev ? past : current;
  // Turns null into undefined, as only undefined lets the default in `BodyRanking` apply.
  const leaderboard = (prev ? before : now) ?? undefined;

  // Only null ends here. While the answer is still undefined, the header is shown already.
  if (now === null) {
    return (
      <View p={2}>
        <Typography highlightType="box">{translation.t('mini_group_inf_text')}</Typography>
      </View>
    );
  }
  // On day 12 this is 11, and gains are shown if the stage began on day 11 or before. On a stage's
  // first day it lies before `start_day`, so the table gets no gains.
  const yesterday = (currentDay?.day ?? 0) - 1;
  const hasNews = leaderboard && yesterday >= leaderboard.start_day;
  // A failed load offers another try only in the long table; the short one keeps just its header.
  return (
    <PlatformView>
      <HeaderRanking short={short} />
      {rows ? (
        <BodyRanking
          ranking={short ? nearestRows(rows, user_id) : rows}
          lastUpdate={hasNews ? gainsOn(yesterday, calendarData?.matches ?? []) : {}}
          leaderboard={leaderboard}
          short={short}
        />
      ) : null}
      {!rows && status === 'rejected' && !short ? <LoadFailure onRetry={reread} /> : null}
      {rows && leaderboard && showLegenda ? <RankingLegenda {...leaderboard} /> : null}
    </PlatformView>
  );
}
