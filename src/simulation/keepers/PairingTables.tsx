import { startTransition, useState } from 'react';
import { LazyLoading, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import { useSidewaysScroll } from '@/players/table/useSidewaysScroll';
import { useAppSelector } from '@/store/hooks';
import type { CalendarMatch } from '@/store/records/matches';
import type { ClubGuide } from '@/store/records/strategies';
import type { GoalkeeperSelectionEntry } from '@/store/slices/persisted';
import { AllGoalkeeperMatchupsTable } from './AllGoalkeeperMatchupsTable';
import { GoalKeeperSelectionOverview } from './GoalKeeperSelectionOverview';
import { GoalkeeperSelectionTable } from './GoalkeeperSelectionTable';
import { getGoalkeeperMatchups } from './getGoalkeeperMatchups';
import { getGoalkeeperStrategyData } from './getGoalkeeperStrategyData';
import { MatchupsHeader } from './MatchupsHeader';
import { PageTitle } from './PageTitle';

interface PairingTablesProps {
  calendar: readonly CalendarMatch[];
  ratings: readonly ClubGuide[];
}

/** In ms: lets the page come in before its tables are drawn. */
const SETTLING_TIME = 300;

const nothing: GoalkeeperSelectionEntry[] = [];

/** The person's own choice, and below it all pairs there are. */
export function PairingTables({ calendar, ratings }: PairingTablesProps) {
  const selection = useAppSelector(({ persisted }) => persisted.goalkeeperSelection) ?? nothing;
  const { columns, rows, overviewData } = getGoalkeeperStrategyData(selection, calendar, ratings);
  const matchups = getGoalkeeperMatchups(calendar, ratings);
  const { xOffset, followScroll } = useSidewaysScroll();
  const [hasSettled, setHasSettled] = useState(false);
  // They are some thousand boxes: a tap goes first.
  const drawPairs = () => startTransition(() => setHasSettled(true));

  return (
    // The clubs above the pairs stay in sight: they are the third of the page's parts. Named only once they are there,
    // they would have the browser draw the parts before them anew, and close a window that is open in one.
    <ScrollView stickyHeaderIndices={[2]}>
      <PageTitle />
      <LazyLoading ready delay={SETTLING_TIME} loading="circular" onDelayComplete={drawPairs}>
        <View spacing={2} pb={2}>
          <GoalkeeperSelectionTable rows={rows} columns={columns} />
          <GoalKeeperSelectionOverview selection={selection} overviewData={overviewData} />
          <View px={2}>
            <Typography variant="body2" color="textSecondary">
              {translation.t('goalkeeper_matching_text')}
            </Typography>
          </View>
        </View>
      </LazyLoading>
      {hasSettled ? <MatchupsHeader columns={matchups.columns} xOffset={xOffset} /> : null}
      {hasSettled ? (
        <AllGoalkeeperMatchupsTable {...matchups} xOffset={xOffset} onScroll={followScroll} />
      ) : null}
    </ScrollView>
  );
}
