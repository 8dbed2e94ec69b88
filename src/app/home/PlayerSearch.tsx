import { teams } from '@/assets';
import { Icon, Input, rgba, theme } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { mantraRolesMapFlat, rolesMapFlat } from '@/players/roles/roles';
import { openPlayerSheet } from '@/players/table/openPlayerSheet';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import { activeTeams, mapTeams } from '@/store/records/teams';

/** How long the picker shows the tapped row before the player's sheet covers it, in ms. */
const SHEET_DELAY = 100;

export function PlayerSearch() {
  const players = useAppSelector(({ player }) => player.allPlayers[appConfig.currentSeason]);
  const isMantra = useAppSelector(({ strategy }) => strategy.strategyType === 'mantra');

  function showPlayer(player: PlayerWithStats | null) {
    if (player) setTimeout(openPlayerSheet, SHEET_DELAY, player);
  }

  return (
    <Input
      type="autocomplete"
      isCardTableModal
      bottomSheet
      options={players}
      optionLabel="name"
      searchBy="name"
      showColumns={['role', 'name', 'mv', 'fmv']}
      isMantra={isMantra}
      showHeader={false}
      autoFocus={false}
      fixedFilter
      filterOptions={searchFilters(isMantra)}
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

function searchFilters(isMantra: boolean) {
  const everyTeam = translation.t('teams_filter_all_label');
  const everyRole = translation.t('all_label');
  const shared = { filterMode: 'fixed', filterSelectionType: 'toggle', showAllParams: true };
  return [
    {
      ...shared,
      filterId: 'team_name_short',
      filterType: 'multiSelection',
      selectionParams: activeTeams,
      allLabel: everyTeam,
      defaultValue: [everyTeam],
      exclusive: false,
      showIcons: true,
      iconImages: teams.loghi,
      iconsNames: mapTeams,
      iconLogoType: 'official',
    },
    {
      ...shared,
      filterId: isMantra ? 'mantra_roles' : 'role',
      filterType: 'singleSelection',
      selectionParams: isMantra ? mantraRolesMapFlat : rolesMapFlat,
      allLabel: everyRole,
      defaultValue: everyRole,
      exclusive: true,
      showIcons: false,
    },
  ];
}
