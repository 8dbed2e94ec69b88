import { type ReactNode, useDeferredValue, useEffect, useState } from 'react';
import { ActionButton, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { advancedStats } from '@/players/catalogue/advancedStats';
import { defaultPlayerListStats } from '@/players/list/defaultStatistics';
import { CardTable } from '@/players/table/CardTable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RuleSet } from '@/store/records/players';
import { setSelectedPlayerListStats } from '@/store/slices/persisted';
import { FilterStats } from '../FilterStats';
import { ListSearch } from './ListSearch';
import { ListState } from './ListState';
import { PageVisit } from './PageVisit';
import { useListedSeason } from './useListedSeason';
import { usePlayerTable } from './usePlayerTable';

interface ListPlayersProps {
  /** Of the league that the page is about; without it that of the open strategy counts. */
  ruleSet?: RuleSet;
  /** Scrolls with the list, and makes room for good once the person searches. */
  header?: ReactNode;
  /** Under the last player, for what floats over the page. In px. */
  footRoom?: number;
}

/** Columns. */
const MOST_STATISTICS = 17;

/** Every player of a season, with the statistics that the person wants to see. */
export function ListPlayers({ ruleSet, header, footRoom }: ListPlayersProps) {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ persisted }) => persisted.selectedPlayerListStats);
  useEffect(() => {
    if (!saved) dispatch(setSelectedPlayerListStats(defaultPlayerListStats));
  }, [saved, dispatch]);

  const [search, setSearch] = useState('');
  const [hasSearched, setHasSearched] = useState(false);
  const listed = useListedSeason({ type: 'listPlayers' }, ruleSet);
  // The statistics' dialog can go away meanwhile.
  const statistics = useDeferredValue(saved ?? defaultPlayerListStats);
  const table = usePlayerTable(listed, search, statistics);
  const hasRows = Boolean(table?.rows.length);

  return (
    <View flex1 testID="list-players">
      <PageVisit page="/listone" />
      <CardTable
        {...table}
        defaultOrder="quotazione"
        isMantra={listed.isMantra}
        mainId="player_id"
        query={JSON.stringify([listed.season, search, listed.filters])}
        showHeader={hasRows}
        divider
        footRoom={footRoom}
        rowBackgroundColor={theme.palette.background.primary}
        isAnimatedTableContent
        ListHeaderComponent={
          <>
            {hasSearched ? null : header}
            <View direction="row" alignItems="center" spacing={1} px={1} pt={1}>
              <ListSearch onSearch={setSearch} onFocus={() => setHasSearched(true)} />
              <ActionButton
                icon="filter_alt"
                text={translation.t('filter_btn')}
                onClick={listed.openFilters}
                testID="list-players-filters"
              />
            </View>
            {/* Above an open keyboard the players that are looked for need the room. */}
            {search ? null : (
              <ViewHeader
                size="small"
                fullWidth={false}
                py={1}
                icon="list"
                iconType="icon"
                title={translation.t('player_list_title')}
                childrenAlign="flex-end"
              >
                <FilterStats
                  maxStatsSelection={MOST_STATISTICS}
                  savedSelection={saved ?? null}
                  defaultSelection={defaultPlayerListStats}
                  filterMap={advancedStats()}
                  onSavedStats={(selection) => dispatch(setSelectedPlayerListStats(selection))}
                />
              </ViewHeader>
            )}
            {hasRows ? null : <ListState isLoaded={Boolean(table)} retry={listed.retry} />}
          </>
        }
      />
    </View>
  );
}
