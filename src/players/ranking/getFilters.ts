/*
 * Describes the filter controls of the player pages as data and turns what is chosen in them into
 * a new selection. Each change handler copies the selection given to `getFilters` and replaces one
 * field, so the controls have to be built again after every change: older handlers would bring
 * back older values of the other fields. The toggles for roles and clubs share one rule for their
 * value that means all.
 */
import type { FilterDescriptor, ToggleFilter } from '@/components/MD';
import { type TextKey, translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import type { FiltersRequest, PlayerFilters } from '@/store/records/requests';
import { activeTeams } from '@/store/records/teams';
import { mantraRolesMapFlat, rolesMapFlat } from '../roles/roles';

type SetSelection = (selection: PlayerFilters) => void;
type Role = PlayerFilters['roleSelection'][number];

/**
 * Upper end of the slider as long as no match day lies behind: `day` 0 or 1 gives 38, while 20
 * gives 19.
 */
const SEASON_DAYS = 38;

const text = (key: TextKey) => startCase(translation.t(key));

/** The controls that edit the selection: the clubs, or roles and appearances for a kind of page. */
export function getFilters(
  kind: FiltersRequest['type'] | 'teamsFilter',
  isMantra: boolean,
  setSelection: SetSelection,
  selection: PlayerFilters,
  /** The next match day. */
  day = 0,
): FilterDescriptor[] {
  if (kind === 'teamsFilter') return [clubFilter(setSelection, selection)];
  // Affects the test ids only; the controls are the same for the other kinds.
  const isRanking = kind === 'statsLists';
  return [
    {
      type: 'toggle',
      id: 'roleSelection',
      toggles: [
        { value: 'tutti', label: text('all_label') },
        ...(isMantra ? mantraRolesMapFlat : rolesMapFlat).map((role) => ({
          value: role,
          label: role,
          testID: isRanking ? `${role}-stats-list` : undefined,
        })),
      ],
      onChange: (_event: unknown, chosen: readonly string[]) =>
        setSelection({
          ...selection,
          roleSelection: allOrSome('tutti', selection.roleSelection, chosen as readonly Role[]),
        }),
    },
    {
      type: 'slider',
      id: 'minMatchPlayed',
      label: text('min_played_matches_slider_label'),
      min: 0,
      max: day > 1 ? day - 1 : SEASON_DAYS,
      step: 1,
      default: 0,
      testID: isRanking ? 'slider-stats-list' : undefined,
      // The check is against null and undefined because 0 is a valid choice: it takes the minimum
      // away.
      onChange: (_event, value) => {
        if (value != null) setSelection({ ...selection, minMatchPlayed: value });
      },
    },
  ];
}

function clubFilter(setSelection: SetSelection, selection: PlayerFilters): ToggleFilter {
  // Copied first, as `sort` works in place and would reorder the shared list of teams.
  const clubs = [...activeTeams].sort();
  return {
    type: 'toggle',
    id: 'teamsSelection',
    toggles: [
      { value: 'tutte', label: text('teams_filter_all_label') },
      ...clubs.map((club) => ({
        value: club,
        label: club,
        type: 'team' as const,
        testID: `${club}-stats-list`,
      })),
    ],
    onChange: (_event, chosen) =>
      setSelection({ ...selection, teamsSelection: allOrSome('tutte', selection.teamsSelection, chosen) }),
  };
}

/** Whichever was chosen last wins: the value for all, or the single ones. */
export function allOrSome<Value extends string>(
  all: Value,
  before: readonly Value[],
  chosen: readonly Value[],
): Value[] {
  // Taking away the last single value falls back to all, so the result is never empty.
  if (chosen.length === 0) return [all];
  if (chosen.length === 1 || !chosen.includes(all)) return [...chosen];
  // Here the value for all stands beside single ones, and only the earlier selection tells which
  // is newer. From ['tutti'] to ['tutti', 'D'] the role is new and ['D'] remains; from ['D', 'C']
  // to ['D', 'C', 'tutti'] it is the other way round, which gives ['tutti'].
  return before.includes(all) ? chosen.filter((value) => value !== all) : [all];
}
