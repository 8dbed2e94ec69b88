import { type ReactNode, useDeferredValue, useLayoutEffect, useState } from 'react';
import { useTrackPage } from '@/analytics';
import { ActionButton, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { getFilterData } from '@/players/ranking/getFilterData';
import { CardTable } from '@/players/table/CardTable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RuleSet } from '@/store/records/players';
import { setOpenStatsSelector, setSelectedStat } from '@/store/slices/appGeneral';
import { ListState } from './lists/ListState';
import { PinnedPlayers } from './lists/PinnedPlayers';
import { StatisticButton } from './lists/StatisticButton';
import { useListedSeason } from './lists/useListedSeason';

interface StatsListsProps {
  /** Of the league that the page is about; without it that of the open strategy counts. */
  ruleSet?: RuleSet;
  /** Scrolls with the ranking: a page around it cannot. */
  header?: ReactNode;
  /** Under the last player, for what floats over the page. In px. */
  footRoom?: number;
}

const nobody: readonly string[] = [];

/** A season's players by one statistic, with the ones to follow always in sight. */
export function StatsLists({ ruleSet, header, footRoom }: StatsListsProps) {
  useTrackPage('/rankings');
  const dispatch = useAppDispatch();
  const statistic = useRankedStatistic();
  const followed = useAppSelector(({ appGeneral }) => appGeneral.selectedPlayersFilters) ?? nobody;
  const listed = useListedSeason({ type: 'statsLists', search: true }, ruleSet);
  const { players, isMantra, filters, season } = listed;
  // What was pressed shows at once, the rows after it.
  const ranked = useDeferredValue(statistic);
  const ranking =
    players && ranked
      ? getFilterData(
          ranked,
          { [season]: players },
          isMantra,
          filters,
          season,
          listed.seasonTeams,
          listed.strategy,
        )
      : undefined;

  return (
    <View flex1 testID="ranking">
      <View flex1>
        <CardTable
          rows={ranking?.rows}
          columns={ranking?.columns}
          skipOrder
          isMantra={isMantra}
          mainId="player_id"
          selectedRows={followed}
          query={JSON.stringify([season, ranked?.id, filters])}
          showHeader={false}
          divider
          footRoom={footRoom}
          rowBackgroundColor={theme.palette.background.primary}
          ListHeaderComponent={
            <>
              {header}
              <View direction="row" justify="space-between" spacing={1} p={1}>
                <StatisticButton statistic={statistic} onClick={() => dispatch(setOpenStatsSelector(true))} />
                <ActionButton
                  icon="filter_alt"
                  text={translation.t('filter_label')}
                  onClick={listed.openFilters}
                  testID="ranking-filters"
                />
              </View>
              {ranking?.rows.length ? null : <ListState isLoaded={Boolean(ranking)} retry={listed.retry} />}
            </>
          }
        />
      </View>
      {ranking ? (
        <PinnedPlayers ranking={ranking} players={followed} isMantra={isMantra} footRoom={footRoom} />
      ) : null}
    </View>
  );
}

/** The fantasy average whenever the ranking is opened, whatever it went by the last time. */
function useRankedStatistic() {
  const dispatch = useAppDispatch();
  const [isReset, setIsReset] = useState(false);
  // Before the first frame, which would show the last choice.
  useLayoutEffect(() => {
    dispatch(setSelectedStat({ id: 'fmv', title: translation.t('fantasy_avg_rating_acronym') }));
    setIsReset(true);
  }, [dispatch]);
  return useAppSelector(({ appGeneral }) => (isReset ? appGeneral.selectedStat : undefined));
}
