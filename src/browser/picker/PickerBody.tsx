/*
 * Shows a searchable table of players with the filters below it. Typing and pressing change one
 * `query` state; a deferred copy of it goes through `getDataForFilters` to give the rows, while
 * the search field and the filter controls read the newest state. The measured height and the
 * focus of the field decide through `useFilterPlace` whether the filters are on screen. An empty
 * table is covered by a message, a retry or a spinner, depending on whether there are options and
 * whether their loading failed.
 */
import { useDeferredValue, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useGetNextMatches } from '@/api/main/hooks';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, spacingOf, TextField, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { checkPlayers } from '@/players/loading/checkPlayers';
import { CardTable } from '@/players/table/CardTable';
import { useAppSelector } from '@/store/hooks';
import { buildColumnsDropdown } from './buildColumnsDropdown';
import type { CardTableModalProps } from './CardTableModal';
import { GeneralFilters } from './GeneralFilters';
import { type FilterStates, getDataForFilters, wantedNames } from './getDataForFilters';
import { getFilters2 } from './getFilters2';
import { useFilterPlace } from './useFilterPlace';

type PickerBodyProps = Omit<CardTableModalProps, 'onClose' | 'inDialog'>;

/**
 * Text and filters lie in one object so that they are deferred together: the table can't get the
 * new text with the old filters. Each change makes a new object, which the table receives as
 * `query`.
 */
interface Query {
  search: string;
  filterStates: FilterStates;
}

const ROW_HEIGHT = 64;
/** In units of 8 px: the sheet's close button stands beside what is on top. */
const CLOSE_BUTTON_ROOM = 7.5;

export function PickerBody({
  options,
  handleRowClick,
  showColumns = [],
  searchBy = 'name',
  optionLabel = 'player_id',
  isMantra = false,
  autoFocus = false,
  showFilterModal = false,
  filterOptions = [],
  selectedRows,
  defaultValue,
  skipOrder = false,
  header,
  hideSearch = false,
  divider = true,
  showHeader = true,
  fullWidth = false,
  testID,
}: PickerBodyProps) {
  const { bottom } = useSafeAreaInsets();
  const [query, setQuery] = useState<Query>({ search: '', filterStates: {} });
  // Infinite until the first layout reports a height, so that an unmeasured sheet doesn't count as
  // one with little room and hide its filters.
  const [height, setHeight] = useState(Number.POSITIVE_INFINITY);
  const [isTyping, setIsTyping] = useState(false);
  const filterPlace = useFilterPlace(isTyping, height);
  // Also settles who keeps clear of the bottom inset: the filter bar pads itself by it, and
  // without filters the table gets it as `footRoom`.
  const hasFilters = showFilterModal && filterOptions.length > 0;
  // Matters while `options` is undefined: it tells a failed load, which offers a retry, from one
  // still under way, which shows the spinner. An empty list of options counts as loaded and gets
  // the text instead.
  const isMissing = useAppSelector(({ player }) => player.missing['serie-a']);
  const [nextMatches] = useGetNextMatches({ season: appConfig.season });
  const columns = buildColumnsDropdown(isMantra, showColumns, fullWidth, nextMatches?.day);
  // The table follows when there is time: keys and presses show at once.
  const answered = useDeferredValue(query);
  // Works on the deferred query. Undefined options give no rows, which brings up the layer over
  // the table.
  const rows = getDataForFilters(
    options ?? [],
    answered.search,
    searchBy,
    filterOptions,
    answered.filterStates,
  );

  // Taken from the deferred query like the rows, so that the message names the filters that really
  // emptied the table: with "ATA" chosen it ends in ": Atalanta". With no active filter the list
  // is empty and the colon goes too.
  const wanted = wantedNames(filterOptions, answered.filterStates);

  // Passes the update on to the state that is current when it runs, not to the one of this render,
  // so that two changes before the next render both count and the search text stays.
  function changeFilters(update: (states: FilterStates) => FilterStates) {
    setQuery((current) => ({ ...current, filterStates: update(current.filterStates) }));
  }
  return (
    <View flex1 divider={divider} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {header || !hideSearch ? (
        <View pl={1} pr={CLOSE_BUTTON_ROOM} pb={1} spacing={1} minHeight={52}>
          {header}
          {hideSearch ? null : (
            <TextField
              fullWidth
              size="large"
              margin="none"
              icon="search"
              autoFocus={autoFocus}
              value={query.search}
              onChange={({ value }) => setQuery((current) => ({ ...current, search: value }))}
              onFocus={() => setIsTyping(true)}
              onBlur={() => setIsTyping(false)}
              placeholder={sentenceCase(translation.t('search_player_label'))}
              testID="search-player-CTM"
            />
          )}
        </View>
      ) : null}
      <View flex1 testID={testID ? `${testID}-CTM` : 'CTM'}>
        <CardTable
          rows={rows}
          columns={columns}
          isMantra={isMantra}
          selectableRows
          onRowClicked={handleRowClick}
          mainId={optionLabel}
          selectedRows={selectedRows}
          defaultOrder={defaultValue}
          skipOrder={skipOrder}
          query={answered}
          minCellHeight={ROW_HEIGHT}
          fullWidth={fullWidth}
          showHeader={showHeader}
          footRoom={hasFilters ? 0 : bottom}
          divider
          bottomModal
        />
        {rows.length === 0 ? (
          <View centerCenter pointerEvents="box-none" style={StyleSheet.absoluteFill}>
            {options ? (
              <Typography color="textSecondary" role="status">
                {[translation.t('no_players_label'), wanted.join(', ')].filter(Boolean).join(': ')}
              </Typography>
            ) : isMissing ? (
              <LoadFailure onRetry={checkPlayers} />
            ) : (
              <CircularProgress />
            )}
          </View>
        ) : null}
      </View>
      {hasFilters && !filterPlace.isAway ? (
        <View
          pt={1}
          backgroundColor="primary"
          pointerEvents={filterPlace.isNew ? 'none' : 'auto'}
          style={{ paddingBottom: spacingOf(bottom) + 1 }}
        >
          <GeneralFilters filters={getFilters2(filterOptions, changeFilters, query.filterStates)} />
        </View>
      ) : null}
    </View>
  );
}

/** "Cerca Giocatore" reads "Cerca giocatore". */
const sentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
