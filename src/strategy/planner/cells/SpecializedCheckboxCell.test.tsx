import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import appConfig from '@/config';
import type { Auction } from '@/store/records/auctions';
import type { PlayerWithStats } from '@/store/records/players';
import { setActivePlayer, setAuctionState } from '@/store/slices/asta';
import { setAuction } from '@/store/slices/auction';
import { setAllPlayers } from '@/store/slices/player';
import { store } from '@/store/store';
import { SpecializedCheckboxCell } from './SpecializedCheckboxCell';

const player = { player_id: 'uno', name: 'UNO' } as PlayerWithStats;
const active = () => store.getState().asta.activePlayer;

test.each<
  [string, boolean, { state?: string; turn?: string; imAdmin?: boolean; teamId?: string; purchased?: string }]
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
    store.dispatch(setAllPlayers({ [appConfig.currentSeason]: [player] }));
    store.dispatch(setAuctionState({ auctionState: state }));
    store.dispatch(setAuction({ next_turn: turn } as Auction));
    store.dispatch(setActivePlayer({ activePlayer: null }));
    render(
      <Provider store={store}>
        <SpecializedCheckboxCell playerId="uno" name="UNO" purchased={purchased} cellProps={me} />
      </Provider>,
    );
    const press = () => act(() => fireEvent.press(screen.getByLabelText('UNO')));
    press();
    expect(active()).toEqual(canChoose ? player : null);
    press();
    expect(active()).toBeNull();
  },
);
