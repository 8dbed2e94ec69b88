/*
 * Shows the leagues that are followed, with the selected one in a list to choose from. What
 * useFollowedLeagues returns comes in as props and goes on whole to LeagueRow, so nothing is
 * fetched here. A choice is dispatched to the store, and the new selection comes back through
 * those props. Failure and emptiness exclude each other, as the first needs leagues to be missing
 * and the second needs them to be there; the row stands only where neither holds.
 */
import { assets } from '@/assets';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, Icon, IconButton, rgba, Select, Typography, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { latestFirst } from '@/plain/rows';
import { useAppDispatch } from '@/store/hooks';
import { setSeason } from '@/store/slices/persisted';
import { SyncButton } from './SyncButton';
import type { FollowedLeagues } from './useFollowedLeagues';

interface SelectedLeagueProps extends FollowedLeagues {
  /**
   * Offered only when the list is empty.
   */
  onCreate: () => void;
  onOpenSettings: (season_id: string) => void;
}

/** Lets the person choose among his leagues, and keep the chosen one up to date. */
export function SelectedLeague({ onCreate, onOpenSettings, ...followed }: SelectedLeagueProps) {
  const { selected, isEmpty, hasFailed, reload } = followed;
  // Both are undefined while nothing is selected. The sync button needs both, as resyncLeague
  // takes the two ids.
  const { season_id, revidazurid_lega_id } = selected ?? {};
  // The key gives each league its own SyncButton, so an open question or a running state does not
  // pass to the league selected next. While the leagues are still loading neither flag is set, and
  // the row already shows, disabled.
  return (
    <View spacing={1}>
      <View direction="row" alignItems="center" borderBottom={`1px solid ${rgba('white', 0.1)}`}>
        <View flex1>
          <ViewHeader
            title={translation.t('selected_league_label')}
            icon={assets.icons.light.cup}
            size="small"
            divider={false}
          />
        </View>
        {season_id && revidazurid_lega_id ? (
          <SyncButton key={season_id} {...{ season_id, revidazurid_lega_id }} />
        ) : null}
      </View>
      {hasFailed ? <LoadFailure onRetry={reload} /> : null}
      {isEmpty ? <NoLeague onCreate={onCreate} /> : null}
      {hasFailed || isEmpty ? null : <LeagueRow {...followed} onOpenSettings={onOpenSettings} />}
    </View>
  );
}

function NoLeague({ onCreate }: Pick<SelectedLeagueProps, 'onCreate'>) {
  return (
    <View alignItems="center" spacing={1.5} py={1}>
      <Typography color="textSecondary">{translation.t('no_league_followed_text')}</Typography>
      <Button color="primary" startIcon="add_circle" onClick={onCreate} testID="create-league-SL">
        {translation.t('create_league_btn')}
      </Button>
    </View>
  );
}

function LeagueRow({ leagues, selected, onOpenSettings }: Omit<SelectedLeagueProps, 'onCreate'>) {
  const dispatch = useAppDispatch();

  function choose(season_id: string) {
    // The leagues are keyed by season_id. An id that is not among them, or a list that is not
    // there yet, dispatches nothing and leaves the selection as it was.
    const league = leagues?.[season_id];
    if (league) dispatch(setSeason(league));
  }
  // The two controls wait for different things: the list for the leagues, the settings button for
  // a selected one. With leagues loaded and none selected, one can choose but not open settings.
  return (
    <View direction="row" alignItems="center" spacing={1}>
      <Select
        fullWidth
        size="large"
        backgroundColor={theme.palette.background.input}
        options={latestFirst(leagues ?? {})}
        optionLabel="name"
        valueLabel="season_id"
        value={selected?.season_id}
        disabled={!leagues}
        onChange={(_, season_id) => choose(season_id)}
        aria-label={translation.t('selected_league_label')}
        testID="league-select"
      />
      <IconButton
        p={1.25}
        disabled={!selected}
        onClick={() => selected && onOpenSettings(selected.season_id)}
        aria-label={translation.t('settings_label')}
        testID="open-settings-SL"
      >
        <Icon name="settings" fontSize={24} />
      </IconButton>
    </View>
  );
}
