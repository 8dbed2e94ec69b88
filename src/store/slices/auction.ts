import { createSlice } from '@reduxjs/toolkit';
import type { Assignment, Auction, DraftAuction, SoundBoardEvent } from '../records/auctions';
import { settersOf } from '../setters';

/** What the members of the open auction share through the realtime database. */
export interface AuctionState {
  /** Empty when the database has none; null while no auction is open. */
  auction: Auction | null;
  /** Shown in place of the auction while no player is in play. */
  assignment: Assignment | null;
  draftAuction?: DraftAuction;
  /** User ids. */
  onlineUsers: string[];
  /** The clip that this person sent last. */
  soundBoardAudioPlayed?: SoundBoardEvent | null;
  adminActiveAudio?: string;
}

const initialState: AuctionState = { auction: null, assignment: null, onlineUsers: [] };

const { set } = settersOf<AuctionState>();

const auctionSlice = createSlice({
  name: 'auction',
  initialState,
  reducers: {
    setAuction: set('auction'),
    setAssignment: set('assignment'),
    setDraftAuction: set('draftAuction'),
    setOnlineUsers: set('onlineUsers'),
    setSoundBoardAudioPlayed: set('soundBoardAudioPlayed'),
    setAdminActiveAudio: set('adminActiveAudio'),
  },
});

export const {
  setAuction,
  setAssignment,
  setDraftAuction,
  setOnlineUsers,
  setSoundBoardAudioPlayed,
  setAdminActiveAudio,
} = auctionSlice.actions;
export const auctionReducer = auctionSlice.reducer;
