import { teams } from '@/assets';
import { translation } from '@/i18n';
import { mantraRolesMapFlat, rolesMapFlat } from '@/players/roles/roles';
import { roleAccessor } from '@/players/table/ruleSetFields';
import type { ChoiceFilter, FilterOption } from '@/store/records/requests';
import { activeTeams, mapTeams } from '@/store/records/teams';

/** Those who have played at least so many matches of the season. */
export function appearancesFilter(most: number): FilterOption {
  const label = translation.t('matches_played_label');
  return { filterId: 'presenze', filterType: 'rangeSelection', label, min: 0, max: most, defaultValue: 0 };
}

const clubs = () => ({
  filterId: 'team_name_short',
  selectionParams: activeTeams,
  allLabel: translation.t('teams_filter_all_label'),
  iconsNames: mapTeams,
  iconImages: teams.loghi,
});

/** One club at a time. */
export function clubFilter(): FilterOption {
  const choices = clubs();
  return { ...choices, filterType: 'singleSelection', defaultValue: choices.allLabel };
}

/** As many clubs as the person likes. */
export function clubsFilter(): FilterOption {
  const choices = clubs();
  return { ...choices, filterType: 'multiSelection', defaultValue: [choices.allLabel] };
}

/** One role at a time. */
export function roleFilter(isMantra: boolean): ChoiceFilter {
  const allLabel = translation.t('all_label');
  return {
    filterId: roleAccessor(isMantra),
    filterType: 'singleSelection',
    selectionParams: isMantra ? mantraRolesMapFlat : rolesMapFlat,
    allLabel,
    defaultValue: allLabel,
  };
}

/** As many roles as the person likes. */
export function rolesFilter(isMantra: boolean): FilterOption {
  const allLabel = translation.t('teams_filter_all_label');
  return {
    filterId: roleAccessor(isMantra),
    filterType: 'multiSelection',
    selectionParams: isMantra ? mantraRolesMapFlat : rolesMapFlat,
    allLabel,
    defaultValue: [allLabel],
  };
}
