/*
 * Lets the person pick players by name and shows each as a chip that removes him again. The ids
 * live in local state for the chips and are copied to the store on each change, so the ranking
 * follows without waiting for the sheet to close.
 */
import { useState } from 'react';
import { Chip, Icon, Input, theme, View } from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { capitalizeFirstLetter } from '@/i18n/capitalizeFirstLetter';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setSelectedPlayersFilters } from '@/store/slices/appGeneral';
import { clubsFilter, roleFilter } from '../pickerFilters';

/** Picks the players whom the ranking keeps in sight. The first pick replaces those of the last time. */
export function SearchFilter() {
  const dispatch = useAppDispatch();
  const players = useAppSelector((state) => playersOfSeason(state, appConfig.currentSeason));
  const isMantra = useAppSelector(({ strategy }) => strategy.strategyType === 'mantra');
  // Starts empty even if the store still holds earlier picks, which stay in force until the first
  // change. With `ZAPPALORI` stored, picking `ADUNTI` leaves only `ADUNTI`.
  const [picked, setPicked] = useState<readonly string[]>([]);
  // Gives an empty name while the players are not loaded, or for an id that is not among them.
  const nameOf = (id: string) => players?.find(({ player_id }) => player_id === id)?.name ?? '';

  // Picking and removing both go through here, which keeps chips and store equal. Removing the
  // last chip stores an empty list. A player picked twice is kept twice, hence chips are keyed and
  // removed by their place.
  function change(ids: string[]) {
    setPicked(ids);
    dispatch(setSelectedPlayersFilters(ids));
  }
  return (
    <View spacing={1.5}>
      <Input
        type="autocomplete"
        isCardTableModal
        options={players}
        optionLabel="name"
        searchBy="name"
        showColumns={['role', 'name', 'mv', 'fmv']}
        showHeader={false}
        isMantra={isMantra}
        filterOptions={[clubsFilter(), roleFilter(isMantra)]}
        onChange={(_, player) => player && change([...picked, player.player_id])}
        placeholder={translation.t('search_player_label')}
        icon={<Icon name="search" fontSize={20} color={theme.palette.text.secondary} />}
        size="large"
        backgroundColor="black"
        fullWidth
        testID="search-filter"
      />
      {picked.length > 0 ? (
        <View direction="row" wrap spacing={1}>
          {picked.map((id, place) => (
            <Chip
              // biome-ignore lint/suspicious/noArrayIndexKey: a player may be picked twice
              key={`${id} ${place}`}
              label={capitalizeFirstLetter(nameOf(id).toLowerCase())}
              endIcon="close"
              iconSize={16}
              height={31}
              fontSize={14}
              onClick={() => change(picked.filter((_, other) => other !== place))}
              testID={`${nameOf(id)}-chip`}
            />
          ))}
        </View>
      ) : null}
    </View>
  );
}
