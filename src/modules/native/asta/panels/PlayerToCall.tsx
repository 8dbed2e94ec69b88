import { useGetNextMatches } from '@/api/main/hooks';
import { appearancesFilter, clubsFilter, rolesFilter } from '@/browser/pickerFilters';
import { Input, PlatformView } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { getCallablePlayers } from '@/modules/shared/asta/calls/getCallablePlayers';
import { nGiornate } from '@/players/score/seasons';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setActivePlayerId } from '@/store/slices/asta';

/** Picks the next player to call out of those whom this person may call. */
export function PlayerToCall({ isMantra }: { isMantra: boolean }) {
  const dispatch = useAppDispatch();
  const isEuroleghe = useAppSelector(({ asta }) => asta.asta?.players_list === 'euroleghe');
  const players = useAppSelector(getCallablePlayers);
  const [nextMatches] = useGetNextMatches({ season: appConfig.season });
  const daysPlayed = (nextMatches?.day ?? 1) - 1 || (nGiornate(appConfig.currentSeason) ?? 0);
  return (
    <PlatformView style={{ flex: 1 }}>
      <Input
        type="autocomplete"
        isCardTableModal
        options={players}
        optionLabel="name"
        isMantra={isMantra}
        showColumns={['role', 'name', 'quotazione', 'price']}
        filterOptions={[
          appearancesFilter(daysPlayed),
          rolesFilter(isMantra),
          // Its clubs are those of the Serie A.
          ...(isEuroleghe ? [] : [clubsFilter()]),
        ]}
        onChange={(_, player) => player && dispatch(setActivePlayerId(player.player_id))}
        placeholder={translation.t('search_player_upperC_label')}
        icon="search"
        sx={{ height: 44 }}
        fullWidth
        testID="call-player"
      />
    </PlatformView>
  );
}
