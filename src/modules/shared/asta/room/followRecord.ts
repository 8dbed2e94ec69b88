import type { WriteOutcome } from '../line/Line';
import { astaStatusMap } from '../records/constants';
import type { Desk } from './Desk';
import { foldTeam } from './operations/foldTeam';
import { afterCountdown } from './rules/afterCountdown';
import { type Before, type Duty, deriveRoom } from './rules/deriveRoom';
import { nextTurnAfter } from './rules/nextTurnAfter';
import type { Scene } from './rules/Scene';
import { unfinishedSale } from './rules/sales';
import { openWaits } from './waits';

/** In ms. They leave a late bid the time to arrive. */
const delays = {
  running: 500,
  skipTeam: 500,
  fold: 500,
  close: 1000,
  takeBack: 2000,
  passTurn: 2000,
  again: 1000,
} as const;

interface Follower {
  /** Shows the records and takes up what they ask of this phone; what the last ones asked is over. */
  follow(): void;
  handleEndOfTimer(): void;
  close(): void;
}

/** Keeps the room's state on the heels of the shared records. */
export function followRecord(desk: Desk): Follower {
  const { line } = desk;
  let waits = openWaits();
  let before: Before | null = null;

  function forgetWaits(): void {
    waits.end();
    waits = openWaits();
  }

  /**
   * A write that this phone makes by itself, once nobody on it is doing anything else. Refused, it is made again for
   * as long as the record stays the same: nobody else would end the bidding.
   */
  function write(delay: number, step: (scene: Scene) => Promise<WriteOutcome>, own = waits): void {
    own.after(delay, async () => {
      const scene = desk.look();
      const isReady = scene?.isConnected && !desk.isBusy && line.isClockKnown();
      if (!isReady || (await step(scene)) !== 'written') write(delays.again, step, own);
    });
  }

  function handleEndOfTimer(): void {
    const scene = desk.look();
    if (!scene?.auction.player_id || scene.auction.asta_state === 'closed') return;
    forgetWaits();
    desk.show(astaStatusMap.WAITING);
    const ending = afterCountdown(scene);
    switch (ending.kind) {
      case 'fold':
        write(delays.fold, (present) => foldTeam(desk, present, ending.fantateam_id, true));
        break;
      case 'offerSkip':
        waits.after(delays.skipTeam, () => desk.show(astaStatusMap.SKIP_TEAM));
        break;
      case 'close':
        write(delays.close, ({ auction }) => line.setAuctionClosed(auction, ending.nobodyOnTurn));
    }
  }

  function perform(duty: Duty): void {
    switch (duty.kind) {
      case 'passTurn': {
        const pass = () => line.passTurn(duty.from, duty.next_turn);
        // What has filled the team may be a purchase whose writer is about to move the turn himself.
        if (duty.from) write(delays.passTurn, pass);
        else pass();
        break;
      }
      case 'removeAssign':
        line.removeAssign();
        break;
      case 'takeBack':
        write(delays.takeBack, (scene) => {
          // He may have come in the middle of another player's sale, which still moves the turn on.
          const sale = unfinishedSale(scene);
          const next_turn = sale ? nextTurnAfter(scene, sale) : null;
          return line.resetAuction(scene.auction.player_id, next_turn, sale?.purchase_id);
        });
        break;
      case 'showRunning':
        waits.after(delays.running, () => desk.show(astaStatusMap.RUNNING));
        break;
      case 'endOfTimer':
        handleEndOfTimer();
    }
  }

  return {
    follow() {
      const scene = desk.look();
      if (!scene) return;
      forgetWaits();
      const { auction, assignment } = scene;
      // A call beats an assignment, and one that somebody has removed is over here too.
      if (auction.player_id || (before?.isAssigning && !assignment)) desk.setAssigning(null);
      const { state, activePlayerId, duties } = deriveRoom(scene, before, desk.assigning);
      before = { auction, isAssigning: assignment !== null };
      if (activePlayerId !== undefined) desk.choose(activePlayerId);
      if (state) desk.show(state);
      for (const duty of duties) perform(duty);
    },
    handleEndOfTimer,
    close: () => waits.end(),
  };
}
