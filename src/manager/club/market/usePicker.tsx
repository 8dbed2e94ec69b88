/*
 * Builds the request for the player picker and puts it into the store as the input modal. The
 * function it returns asks offeredPlayers whom one side of a slot can take and who is taken
 * already, and a pressed row reaches the caller through choose before the picker closes. Credits
 * and taken players are those of the render that made the function.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { clubFilter, roleFilter } from '@/browser/pickerFilters';
import { View } from '@/components/MD';
import { useAppDispatch } from '@/store/hooks';
import type { BRVRosterEntry } from '@/store/records/game';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { setInputModal } from '@/store/slices/appGeneral';
import { CreditsLeft } from '../../shared/CreditsLeft';
import type { MarketPlayer, MarketPlayers } from './marketPlayers';
import { offeredPlayers } from './offeredPlayers';
import type { Side, Slot } from './slots';

interface PickerContext {
  players: MarketPlayers;
  roster: readonly BRVRosterEntry[];
  slots: readonly Slot[];
  credits: number;
}

/** In px: a narrower window has no room for names beside the players' ages. */
const ROOM_FOR_AGES = 360;

/** Offers whom a slot's side can take. */
export function usePicker({ players, roster, slots, credits }: PickerContext) {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const ages = width < ROOM_FOR_AGES ? [] : ['player_age'];
  // The modal lives in the store and would outlast this component, so unmounting closes it.
  useEffect(() => () => void dispatch(setInputModal(false)), [dispatch]);

  return (place: number, side: Side, choose: (player_id: string) => void) => {
    // For this side the picker filters by role, for the other one by club.
    const isRelease = side === 'old_players';
    const { offered, taken } = offeredPlayers({ players, roster, slots }, place, side);
    const request: PlayerPickerRequest<MarketPlayer> = {
      options: offered,
      handleRowClick: ({ player_id }) => {
        // Pressing a taken player closes the picker without choosing him.
        if (!taken.includes(player_id)) choose(player_id);
        dispatch(setInputModal(false));
      },
      header: (
        <View alignItems="flex-end" pt={1}>
          <CreditsLeft credits={credits} />
        </View>
      ),
      selectedRows: taken,
      filterOptions: [isRelease ? roleFilter(false) : clubFilter()],
      showFilterModal: true,
      showColumns: ['face', 'name_with_team', 'actual_fvm', 'dif_fvm', ...ages, 'open'],
      searchBy: 'name',
      defaultValue: 'actual_fvm',
      fullWidth: true,
      testID: 'market',
    };
    // The request is typed for market players while the modal takes the general type, hence the
    // cast.
    dispatch(setInputModal(request as PlayerPickerRequest));
  };
}
