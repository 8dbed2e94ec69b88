import { closeDialogs } from '@/store/slices/appGeneral';
import { setShowRules } from '@/store/slices/matches';
import { store } from '@/store/store';

/** For whoever leads to a page from outside the pages: what the host shows would lie over it. */
export function closeHosted() {
  store.dispatch(closeDialogs());
  store.dispatch(setShowRules(false));
}
