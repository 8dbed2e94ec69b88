import { updatePlayersOverride } from '@/store/slices/player';
import { store } from '@/store/store';

/** Who may choose between the two roles that some players have. */
export type RoleSource = 'strategy' | 'auction' | 'league' | 'game';

/** By `player_id`; whoever is missing has his usual role. */
type RoleChoices = Parameters<typeof updatePlayersOverride>[0];

let choices: Partial<Record<RoleSource, RoleChoices>> = {};
/** Nobody needs to open a screen for the selected league to count. */
let inForce: RoleSource = 'league';

const apply = () => store.dispatch(updatePlayersOverride(choices[inForce] ?? {}));

/** Keeps what a source has chosen. The players follow it as long as that source is in force. */
export function updatePlayersWithOverride(source: RoleSource, overrides: RoleChoices) {
  choices[source] = overrides;
  apply();
}

/** For screens that gain focus: from now on the players have the roles that this source has chosen. */
export function claimRoles(source: RoleSource) {
  inForce = source;
  apply();
}

/** All sources belong to the person who signed in. */
export function forgetRoleChoices() {
  choices = {};
  claimRoles('league');
}
