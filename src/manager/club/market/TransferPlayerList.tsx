/*
 * Shows a searchable, filterable table of player prices. Players come from the store and prices
 * from the game's API; both must be there before rows can be built. Search text and filters pass
 * through deferred values on their way to the table, so typing stays quick. The filters live in
 * the store, where their sheet changes them, and are reset when the list unmounts; the search text
 * is local and goes with it.
 */
import { useDeferredValue, useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTrackPage } from '@/analytics';
import { useGetPlayersPrices } from '@/api/game/hooks';
import { useGetNextMatches } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { ActionButton, LazyLoading, TextField, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { defaultPlayerListStats } from '@/players/list/defaultStatistics';
import { filtersOfPage } from '@/players/list/filtersOfPage';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { CardTable } from '@/players/table/CardTable';
import { gameValueColumns } from '@/players/table/gameValueColumns';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import type { TableColumn } from '@/players/table/TableColumn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FiltersRequest } from '@/store/records/requests';
import { initialFilters, setOpenFilters, setSelectedFilters } from '@/store/slices/appGeneral';
import { setSelectedPlayerListStats } from '@/store/slices/persisted';
import { priceRows } from './priceRows';

/**
 * Used twice, for opening the filters' sheet and for reading the selection, so both speak of the
 * same page. With satisfies the literal types are kept while the shape is checked.
 */
const page = { type: 'transfer', isMantra: false } satisfies Partial<FiltersRequest>;

/** What every player costs, and how that has changed since the last match day. */
export function TransferPlayerList() {
  useTrackPage('/mercato-listone');
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const savedStats = useAppSelector(({ persisted }) => persisted.selectedPlayerListStats);
  // Fills in the default statistics when none are saved. Once they are stored the condition is
  // false, so the effect doesn't repeat itself.
  useEffect(() => {
    if (!savedStats) dispatch(setSelectedPlayerListStats(defaultPlayerListStats));
  }, [savedStats, dispatch]);
  // The inner function is the cleanup: it runs on unmount and keeps this list's filters from
  // staying in the shared store. void discards what dispatch returns.
  useEffect(() => () => void dispatch(setSelectedFilters(initialFilters)), [dispatch]);

  const season = useAppSelector(chosenSeason);
  const players = useAppSelector((state) => playersOfSeason(state, season));
  // Looked at only when there are no players, so a list that is already loaded stays in view.
  const isMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const [prices, status, reread] = useGetPlayersPrices();
  // Asks for the configured season, whichever season is chosen for the players. Just the day is
  // used, for the filters' sheet and the columns.
  const [nextMatches] = useGetNextMatches({ season: appConfig.season });
  const selection = useAppSelector(({ appGeneral }) => appGeneral.selectedFilters);
  const [search, setSearch] = useState('');

  // Keys and the filters' sheet show at once; the table follows when there is time.
  const answered = useDeferredValue(search);
  // The rows and the table's query are both made from the deferred values, so they change
  // together. Using search or selection in one of them would pair a new query with old rows.
  const filters = useDeferredValue(selection);
  // Undefined means still loading and keeps the spinner; an empty array means that nobody matches
  // and shows the message.
  const rows =
    players && prices ? priceRows(players, prices, filtersOfPage(filters, page), answered) : undefined;

  if (!players && isMissing) return <LoadFailure onRetry={checkPlayers} />;
  // A failed reread with earlier prices at hand goes on showing those.
  if (!prices && status === 'rejected') return <LoadFailure onRetry={reread} />;
  return (
    <View flex1 testID="market-list">
      <View direction="row" alignItems="center" spacing={1} p={1}>
        <TextField
          flex1
          fullWidth
          size="medium"
          margin="none"
          icon="search"
          borderRadius={10}
          value={search}
          onChange={({ value }) => setSearch(value)}
          placeholder={translation.t('search_player_label')}
          testID="market-search"
        />
        <ActionButton
          icon="filter_alt"
          text={translation.t('filter_btn')}
          onClick={() => dispatch(setOpenFilters({ ...page, day: nextMatches?.day }))}
          testID="market-filters"
        />
      </View>
      <LazyLoading flex1 loading="circular" delay={500} ready={rows !== undefined}>
        {rows?.length === 0 ? (
          <Typography align="center" color="textSecondary">
            {translation.t('no_players_label')}
          </Typography>
        ) : (
          <CardTable
            rows={rows}
            columns={priceColumns(nextMatches?.day)}
            mainId="player_id"
            defaultOrder="actual_fvm"
            query={JSON.stringify([season, answered, filters])}
            minCellHeight={64}
            footRoom={bottom}
            fullWidth
            divider
            isAnimatedTableContent
          />
        )}
      </LazyLoading>
    </View>
  );
}

/**
 * A function because the value columns depend on the next match day, which is undefined until the
 * matches have loaded.
 */
const priceColumns = (nextMatchDay?: number): TableColumn[] => [
  { accessor: 'face', Header: '', cellProps: { align: 'center' } },
  {
    accessor: 'name_with_team',
    id: 'name',
    Header: translation.t('name_cardtable_header'),
    cellProps: { align: 'left', fullWidth: true },
    // Opens the player's sheet at his statistics.
    handleClick: (player) => openPlayerSheet(player, false, { show: 'stats' }),
  },
  ...gameValueColumns(nextMatchDay),
];
