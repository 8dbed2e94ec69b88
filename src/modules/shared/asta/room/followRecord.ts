import { astaStatusMap } from '../records/constants';
import type { Desk } from './Desk';
import { afterCountdown, type Ending } from './rules/afterCountdown';
import { type Before, type Derivation, type Duty, deriveRoom } from './rules/deriveRoom';
import type { Scene } from './rules/Scene';
import { openWaits, type Waits } from './waits';

/** In ms. The first three leave a late bid time to arrive. */
const delays = { running: 500, fold: 500, close: 1000, again: 1000, takeBack: 2000 } as const;

interface Follower {
  /** Shows the record and takes up what it asks of this phone; what the last one asked is over. */
  follow(): void;
  handleEndOfTimer(): void;
  close(): void;
}

/** Keeps the room's state on the heels of the shared record. */
export function followRecord(desk: Desk): Follower {
  const { line } = desk;
  let waits: Waits = openWaits();
  let before: Before | null = null;

  const renew = () => {
    waits.end();
    waits = openWaits();
    return waits;
  };

  /** Whether the server took the step; without a line or a measured clock none is tried. */
  async function take({ auction, isConnected }: Scene, ending: Ending): Promise<boolean> {
    if (!isConnected || !line.isClockKnown()) return false;
    if (ending.kind === 'close')
      return (await line.setAuctionClosed(auction, ending.nobodyOnTurn)) === 'written';
    if (ending.kind !== 'fold') return true;
    return (await line.fold({ fantateam_id: ending.fantateam_id, isAutomatic: true })) === 'written';
  }

  /** A step that was refused is tried again for as long as the record stays the same: else nobody ends the bidding. */
  function end(ending: Ending, delay: number, own: Waits): void {
    own.after(delay, async () => {
      if (!(await desk.once((scene) => take(scene, ending)))) end(ending, delays.again, own);
    });
  }

  function handleEndOfTimer(): void {
    const scene = desk.look();
    if (!scene?.auction.player_id || scene.auction.asta_state === 'closed') return;
    const own = renew();
    desk.show(astaStatusMap.WAITING);
    const ending = afterCountdown(scene);
    if (ending.kind === 'offerSkip') own.after(delays.fold, () => desk.show(astaStatusMap.SKIP_TEAM));
    else if (ending.kind !== 'wait') end(ending, delays[ending.kind], own);
  }

  function perform(duty: Duty): void {
    switch (duty.kind) {
      case 'initAuction':
        line.initAuction(duty.next_turn);
        break;
      case 'removeAssign':
        line.removeAssign();
        break;
      case 'showRunning':
        waits.after(delays.running, () => desk.show(astaStatusMap.RUNNING));
        break;
      case 'takeBack':
        waits.after(delays.takeBack, () => {
          desk.once(async ({ auction }) => {
            const outcome = await line.resetAuction(auction.player_id, auction.next_turn);
            return outcome === 'written';
          });
        });
        break;
      case 'endOfTimer':
        handleEndOfTimer();
    }
  }

  function show({ state, activePlayerId }: Derivation): void {
    if (activePlayerId !== undefined) desk.choose(activePlayerId);
    if (state) desk.show(state);
  }

  return {
    follow() {
      const scene = desk.look();
      if (!scene) return;
      renew();
      const { auction, assignment } = scene;
      // A call beats an assignment, and one that somebody has removed is over here too.
      if (auction.player_id || (before?.isAssigning && !assignment)) desk.setAssigning(null);
      const derived = deriveRoom(scene, before, desk.assigning);
      before = {
        player_id: auction.player_id,
        next_turn: auction.next_turn,
        isAssigning: assignment !== null,
      };
      show(derived);
      for (const duty of derived.duties) perform(duty);
    },
    handleEndOfTimer,
    close: () => waits.end(),
  };
}
