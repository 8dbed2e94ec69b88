import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  AuctionLeague,
  AuctionPriceParameters,
  CallMode,
  Fantateam,
  NoTeam,
  RoomState,
  TeamSummary,
} from '../records/auctions';
import { settersOf } from '../setters';

/** The auction that is open on this device. */
export interface AstaState {
  asta?: AuctionLeague | null;
  /** The open auction's `fantaleague_id`. */
  activeAsta: string | null;
  /** The player in play, or whom this person is about to call. */
  activePlayerId: string | null;
  /** Null while no room is open. */
  auctionState: RoomState | null;
  /** Time in ms. */
  lastAuctionStateUpdate?: number;
  auctionMode: CallMode | null;
  roleFilter: string | null;
  /** By `fantateam_id`. */
  teamPurchasesInfo?: Record<string, TeamSummary> | null;
  /** Whom an assignment goes to. */
  selectedTeam?: Fantateam | NoTeam | null;
  /** Where alphabetical calling starts; empty while the field is being typed in. */
  letterToStart?: string;
  astaPMAInfo: AuctionPriceParameters;
  /** The `fantaleague_id` of an auction that is watched without having a team in it. */
  isSpectator?: string | null;
}

const initialState: AstaState = {
  activeAsta: null,
  activePlayerId: null,
  auctionState: null,
  auctionMode: null,
  roleFilter: null,
  astaPMAInfo: {},
};

const { set, setNamed } = settersOf<AstaState>();

const astaSlice = createSlice({
  name: 'asta',
  initialState,
  reducers: {
    setActivePlayerId: set('activePlayerId'),
    setAuctionState(state, { payload }: PayloadAction<Pick<AstaState, 'auctionState'>>) {
      state.auctionState = payload.auctionState;
      state.lastAuctionStateUpdate = Date.now();
    },
    setAuctionMode: setNamed('auctionMode'),
    setRoleFilter: setNamed('roleFilter'),
    setActiveAsta: setNamed('activeAsta'),
    setAsta: set('asta'),
    setTeamPurchasesInfo: set('teamPurchasesInfo'),
    setSelectedTeam: set('selectedTeam'),
    setLetterToStart: set('letterToStart'),
    setAstaPMAInfo: set('astaPMAInfo'),
    setIsSpectator: set('isSpectator'),
  },
});

export const {
  setActivePlayerId,
  setAuctionState,
  setAuctionMode,
  setRoleFilter,
  setActiveAsta,
  setAsta,
  setTeamPurchasesInfo,
  setSelectedTeam,
  setLetterToStart,
  setAstaPMAInfo,
  setIsSpectator,
} = astaSlice.actions;
export const astaReducer = astaSlice.reducer;
