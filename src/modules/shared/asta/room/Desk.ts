import type { RoomState } from '@/store/records/auctions';
import type { Line } from '../line/Line';
import type { RoomServices } from './Room';
import type { Refusal } from './rules/Refusal';
import type { Scene } from './rules/Scene';

/** What the room's operations share: its line, its state, and their order. */
export interface Desk extends Pick<RoomServices, 'reloadLeague' | 'savePurchase' | 'say'> {
  readonly line: Line;
  /** The room as it is now; null while something is missing, and once it is closed. */
  look(): Scene | null;
  show(state: RoomState): void;
  choose(player_id: string | null): void;
  /** The player whom this phone assigns, from the first tap to the last answer. */
  readonly assigning: string | null;
  /** Every assignment begins and ends without a chosen team. */
  setAssigning(player_id: string | null): void;
  /** Shows what the records say, where an operation has shown something else. */
  settle(): void;
  /**
   * Runs one operation at a time: a second tap on a button, or another button, does nothing until the answer has come.
   * After one that was not carried out the room shows what its record says. Gives false also for what was not run.
   */
  once(operation: (scene: Scene) => Promise<boolean>): Promise<boolean>;
  /** An operation is under way: what the room does by itself comes after it. */
  readonly isBusy: boolean;
  /** Tells the person, unless the room does; gives false, as the operations do that were not carried out. */
  decline(refusal: Refusal): false;
}
