/*
 * Shows the filter sheet for whichever page asked for it, and keeps the edits to itself until it
 * closes. An edit passes through `withChanges`, which merges it into the full shared selection,
 * while the controls see only the part that `filtersOfPage` gives for the page. The player search
 * and the league choice bypass this and write to the store directly.
 */
import { useState } from 'react';
import { assets } from '@/assets';
import { TitledSheet } from '@/components/layout/TitledSheet';
import { SelectionFilters, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { filtersOfPage } from '@/players/list/filtersOfPage';
import { SeasonSelection } from '@/players/loading/SeasonSelection';
import { getFilters } from '@/players/ranking/getFilters';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { FiltersRequest, PlayerFilters } from '@/store/records/requests';
import { setOpenFilters, setSelectedFilters } from '@/store/slices/appGeneral';
import { SearchFilter } from './SearchFilter';
import { SeasonFilter } from './SeasonFilter';
import { withChanges } from './withChanges';

/** Narrows the player lists. Any of their pages opens it with `setOpenFilters`. */
export function FiltersDialog() {
  const request = useAppSelector(({ appGeneral }) => appGeneral.openFilters);
  // The sheet is mounted only while there is a request, so each opening starts without edits.
  return request ? <FilterSheet {...request} /> : null;
}

/** The lists follow when the sheet is down: they need not work on every tap. */
function FilterSheet({ type, isMantra, day, search = false }: FiltersRequest) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ appGeneral }) => appGeneral.selectedFilters);
  // Null until the first edit. It then holds the full selection, including what this page does not
  // show.
  const [edited, setEdited] = useState<PlayerFilters | null>(null);
  const selection = filtersOfPage(edited ?? stored, { type, isMantra });
  // Starts from the latest edit rather than the rendered one, so two changes before a redraw both
  // hold. Members are compared by identity with `selection`: if `next` differs only in
  // `teamsSelection`, just that is taken over, and an array copied without need would count as
  // edited.
  const change = (next: PlayerFilters) =>
    setEdited((latest) => withChanges(latest ?? stored, selection, next));

  // A sheet closed without edits leaves the stored selection untouched.
  function finish() {
    dispatch(setOpenFilters(false));
    if (edited) dispatch(setSelectedFilters(edited));
  }
  return (
    <TitledSheet title={translation.t('filter_list_label')} onClose={finish} testID="filter-dialog-page">
      {search ? <SearchFilter /> : null}
      <SelectionFilters
        filters={getFilters('teamsFilter', isMantra, change, selection)}
        selected={selection}
      />
      <SelectionFilters filters={getFilters(type, isMantra, change, selection, day)} selected={selection} />
      {type === 'transfer' ? null : (
        <SeasonFilter
          selected={selection.playerSelection}
          onChange={(playerSelection) => change({ ...selection, playerSelection })}
        />
      )}
      {type === 'transfer' ? null : (
        <ViewHeader
          size="small"
          px={0}
          py={0}
          fullWidth={false}
          divider={false}
          childrenAlign="flex-end"
          icon={assets.icons.light.graph}
          title={translation.t('season_data_label')}
        >
          <SeasonSelection />
        </ViewHeader>
      )}
    </TitledSheet>
  );
}
