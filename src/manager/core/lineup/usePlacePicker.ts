/*
 * Opens a player picker for one place of the lineup and passes the choice back to the caller. The
 * returned function dispatches the request and keeps the number it was given. An effect then sends
 * the options under that number, and does so again when the players or places change.
 */
import { useEffect, useState } from 'react';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { useAppDispatch } from '@/store/hooks';
import type { ClassicRole } from '@/store/records/players';
import type { PlayerPickerRequest } from '@/store/records/requests';
import { closeRequest, renewPickerOptions, setInputModal } from '@/store/slices/appGeneral';
import type { TeamPlayers } from './enhancePlayersData';
import { getPlayersList } from './getPlayersList';
import type { Places } from './lineupPlaces';

const showColumns = ['lineup_selection', 'role', 'name_next_match', 'deployability', 'titolarita', 'open'];

/** Returns what lets the person give a place to somebody; without a role anybody of the team may take it. */
export function usePlacePicker(
  players: TeamPlayers,
  places: Places,
  onPicked: (place: number, player_id: string) => void,
) {
  const dispatch = useAppDispatch();
  const [asked, setAsked] = useState<{ number: number; role?: ClassicRole }>();

  // An open picker follows the players' figures.
  useEffect(() => {
    // Until a place has been asked for there is no picker to renew.
    if (!asked) return;
    const options = getPlayersList(players, places, asked.role);
    dispatch(renewPickerOptions({ number: asked.number, options }));
  }, [dispatch, asked, players, places]);

  return (place: number, role?: ClassicRole) => {
    const request: PlayerPickerRequest<PlayerTableRow> = {
      handleRowClick({ player_id }) {
        onPicked(place, player_id);
        // payload is declared further down, which works because a row is tapped only after the
        // dispatch has returned.
        if (payload) dispatch(closeRequest(payload.number));
      },
      showColumns,
      showFilterModal: true,
      skipOrder: true,
    };
    const { payload } = dispatch(setInputModal(request));
    // The request itself carries no options; setting this state runs the effect that supplies
    // them.
    if (payload) setAsked({ number: payload.number, role });
  };
}
