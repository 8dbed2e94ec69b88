import { settings } from '@/settings';
import type { RoomState, UpdateType } from '@/store/records/auctions';

/** Seconds to bid after a call and after a raise, in leagues that set none. */
export const astaTimerFirstCall = 20;
export const astaTimerDefault = 10;

/** The league of the public live auction. */
export const astaLiveId = settings.liveAuctionId;

export const update_types = {
  REOPEN: 'reopen',
  RAISE: 'raise',
  TEAMS_TO_SKIP: 'teams_to_skip',
  FOLD: 'fold',
  FIRST_CALL: 'first_call',
  UPDATE_TURN: 'update_turn',
  RESET: 'reset',
  CONFIRM: 'confirm',
  CLOSE_AUCTION: 'close_auction',
  ASTA_DB_UPDATE: 'asta_db_update',
  INIT: 'init',
  ASSIGN: 'assign',
} as const satisfies Record<string, UpdateType>;

export const astaStatusMap = {
  READY_TO_CALL: 'paused',
  RUNNING: 'running',
  /** Something is being settled. */
  WAITING: 'checking',
  /** In ordered bidding: the administrator may skip the team on turn. */
  SKIP_TEAM: 'skipTeam',
  TO_CONFIRM: 'confirm',
  ASSIGN: 'assign',
} as const satisfies Record<string, RoomState>;

/** In place of a team's id: nobody takes the player. */
export const NO_ONE = 'no_one';
