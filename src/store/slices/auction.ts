import { createSlice } from '@reduxjs/toolkit';
import type { Auction, DraftAuction, SoundBoardEvent } from '../records/auctions';
import { settersOf } from '../setters';

/** What the members of the open auction share through the realtime database. */
export interface AuctionState {
  /** Empty when the database has none; null while no auction is open. */
  auction: Auction | null;
  draftAuction?: DraftAuction;
  /** User ids. */
  onlineUsers: string[];
  soundBoardAudioPlayed?: SoundBoardEvent | null;
  adminActiveAudio?: string;
}

const initialState: AuctionState = { auction: null, onlineUsers: [] };

const { set } = settersOf<AuctionState>();

const auctionSlice = createSlice({
  name: 'auction',
  initialState,
  reducers: {
    setAuction: set('auction'),
    setDraftAuction: set('draftAuction'),
    setOnlineUsers: set('onlineUsers'),
    setSoundBoardAudioPlayed: set('soundBoardAudioPlayed'),
    setAdminActiveAudio: set('adminActiveAudio'),
  },
});

export const { setAuction, setDraftAuction, setOnlineUsers, setSoundBoardAudioPlayed, setAdminActiveAudio } =
  auctionSlice.actions;
export const auctionReducer = auctionSlice.reducer;
