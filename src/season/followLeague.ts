import { claimRoles } from '@/players/loading/roleSources';
import { setSection } from '@/store/slices/player';
import { store } from '@/store/store';

/** For the season's pages when they gain focus: players have the league's roles, and their sheets know the way back. */
export function followLeague() {
  claimRoles('league');
  store.dispatch(setSection('season'));
}
