/*
 * Offers the current season's players in a picker with search, club and role filters, and opens
 * the sheet of the player who is tapped. The picker stays open after a choice, so the search is
 * still there behind the sheet.
 */
import { clubsFilter, roleFilter } from '@/browser/pickerFilters';
import { Icon, Input, rgba, theme } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';

/** How long the picker shows the tapped row before the player's sheet covers it, in ms. */
const SHEET_DELAY = 100;

export function PlayerSearch() {
  const players = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  // Goes to the picker and to the role filter alike; the two must agree, or the filter would offer
  // other roles than the rows show.
  const isMantra = useAppSelector(({ strategy }) => strategy.strategyType === 'mantra');

  // The picker may also report null, when no player is chosen, and then nothing opens.
  // `setTimeout` hands the player on as the argument of `openPlayerSheet`.
  function showPlayer(player: PlayerWithStats | null) {
    if (player) setTimeout(openPlayerSheet, SHEET_DELAY, player);
  }

  return (
    <Input
      type="autocomplete"
      isCardTableModal
      options={players}
      optionLabel="name"
      showColumns={['role', 'name', 'mv', 'fmv']}
      isMantra={isMantra}
      showHeader={false}
      filterOptions={[clubsFilter(), roleFilter(isMantra)]}
      dontCloseAfterSelection
      onChange={(_, player) => showPlayer(player)}
      placeholder={translation.t('search_player_label')}
      icon={<Icon name="search" fontSize={20} color={theme.palette.text.secondary} />}
      size="large"
      borderRadius={PILL}
      backgroundColor={rgba('black', 0.3)}
      fullWidth
      testID="home-search"
    />
  );
}

/** In the kit's unit of 4 px. */
const PILL = 8;
