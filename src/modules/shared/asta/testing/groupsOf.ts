import type { Limits, RosterSettings } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';

const outfield: readonly ClassicRole[] = ['D', 'C', 'A'];
const roles: readonly ClassicRole[] = ['P', ...outfield];

interface Group extends Limits {
  roles: readonly ClassicRole[];
}

/** The league's rule in plain words: how many of which players a team must and may own. */
export function groupsOf(settings: RosterSettings): Group[] {
  switch (settings.number_of_players_selection) {
    case 'static': {
      const figures = settings.players_settings_data;
      return roles.map((role) => ({ roles: [role], min: figures[role], max: figures[role] }));
    }
    case 'min-max-per-role': {
      const figures = settings.players_settings_data;
      return roles.map((role) => ({ roles: [role], ...figures[role] }));
    }
    case 'no-limit-per-role':
      return [{ roles, ...settings.players_settings_data }];
    case 'min-max-goalie-others': {
      const { P, otherRoles } = settings.players_settings_data;
      return [
        { roles: ['P'], ...P },
        { roles: outfield, ...otherRoles },
      ];
    }
  }
}
