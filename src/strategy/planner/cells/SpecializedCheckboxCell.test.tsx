/*
 * Runs the checkbox against the real store, inside a Pressable that stands for the table row. Each
 * case sets the auction's state and turn, presses twice, and looks at the active player and at
 * whether the press reached the row.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { Provider } from 'react-redux';
import type { Auction, RoomState } from '@/store/records/auctions';
import { setActivePlayerId, setAuctionState } from '@/store/slices/asta';
import { setAuction } from '@/store/slices/auction';
import { store } from '@/store/store';
import { SpecializedCheckboxCell } from './SpecializedCheckboxCell';

const active = () => store.getState().asta.activePlayerId;

// The title and whether choosing is allowed come first, then the conditions; whatever is not the
// room's state, the turn or the buyer is handed to the cell as cellProps.
test.each<
  [
    string,
    boolean,
    { state?: RoomState; turn?: string; imAdmin?: boolean; teamId?: string; purchased?: string },
  ]
>([
  ['on one’s own turn', true, { turn: 'mine', teamId: 'mine' }],
  ['on another team’s turn', false, { turn: 'theirs', teamId: 'mine' }],
  ['as administrator', true, { turn: 'theirs', teamId: 'mine', imAdmin: true }],
  ['while bids are made', false, { state: 'running', imAdmin: true }],
  ['without a team, when it is nobody’s turn', false, {}],
  ['once he has been bought', false, { imAdmin: true, purchased: 'Real Sottosuolo' }],
])(
  '%s a player can be chosen for the next call: %s',
  (_, canChoose, { state = 'paused', turn, purchased, ...me }) => {
    // The store is shared by all cases, so each one sets all three values anew, the active player
    // included.
    store.dispatch(setAuctionState({ auctionState: state }));
    store.dispatch(setAuction({ next_turn: turn } as Auction));
    store.dispatch(setActivePlayerId(null));
    const openSheet = jest.fn();
    render(
      <Provider store={store}>
        <Pressable onPress={openSheet}>
          <SpecializedCheckboxCell playerId="uno" name="UNO" purchased={purchased} cellProps={me} />
        </Pressable>
      </Provider>,
    );
    const press = () => act(() => fireEvent.press(screen.getByLabelText('UNO')));
    press();
    expect(active()).toEqual(canChoose ? 'uno' : null);
    // The second press clears the choice where it was allowed; elsewhere the player stays null
    // throughout.
    press();
    expect(active()).toBeNull();
    // This holds for the disabled cases too, where the cell has to swallow the press.
    expect(openSheet).not.toHaveBeenCalled();
  },
);
