import { setData } from '@/store/slices/persisted';
import { store } from '@/store/store';

const withoutLeague = (season_id: string) =>
  (store.getState().persisted.editedLeagues ?? []).filter((id) => id !== season_id);

const keep = (data: string[]) => store.dispatch(setData({ key: 'editedLeagues', data }));

/** The league's rosters are no longer those of the outside platform: to synchronise them would undo that. */
export const rememberHandEdit = (season_id: string) => keep([...withoutLeague(season_id), season_id]);

export const forgetHandEdits = (season_id: string) => keep(withoutLeague(season_id));
