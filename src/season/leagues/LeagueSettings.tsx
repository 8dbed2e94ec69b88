import { generalApi } from '@/api/main/generalApi';
import type { Season } from '@/store/records/seasons';
import { setSeason } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { OverrideSettings } from '@/strategy/OverrideSettings';
import { deleteLeague } from '../data/deleteLeague';
import { settingsOf } from './settingsEntries';

interface LeagueSettingsProps {
  /** As the services know it: the selected one may still have an earlier name. */
  league: Season;
  onClose: () => void;
}

export function LeagueSettings({ league, onClose }: LeagueSettingsProps) {
  const { season_id } = league;

  async function remove() {
    await deleteLeague(season_id);
    onClose();
    if (store.getState().persisted.season?.season_id === season_id) store.dispatch(setSeason(null));
    // At once, so that nobody chooses it until the list has been read again.
    store.dispatch(
      generalApi.util.updateQueryData('getSeasons', undefined, (leagues) =>
        leagues.filter((other) => other.season_id !== season_id),
      ),
    );
  }

  return (
    <OverrideSettings
      open={{ elementType: 'season', element: league, ownerId: season_id, onActionComplete: remove }}
      onCloseModal={onClose}
      settingsList={settingsOf(league)}
    />
  );
}
