import type { UnknownAction } from '@reduxjs/toolkit';
import type { RealtimeClient } from '@/api/realtime';
import type { AuctionLeague } from '@/store/records/auctions';
import type { AuctionRootState } from '../selectors';

/** What a line needs of the app around it; where an evening is played by code, each phone has its own. */
export interface LineServices {
  store: { getState(): AuctionRootState; dispatch(action: UnknownAction): unknown };
  league: AuctionLeague;
  /** Of the person signed in. */
  uid: string;
  /** Has a team in the league; the others see each participant who is in the room. */
  isParticipant: boolean;
  /** The league's record has changed on the server. */
  reloadLeague(): void;
  say(text: string): void;
  client: RealtimeClient;
}
