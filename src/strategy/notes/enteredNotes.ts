import { navigationRef } from '@/navigation';
import type { PlayerStrategy } from '@/store/records/strategies';
import { store } from '@/store/store';
import { type PlayerStrategyChange, savePlayerStrategy } from '../savePlayerStrategy';

interface Entered<Note> {
  note: Note;
  isRefused: boolean;
}

const keyOf = ({ strategy_id, player_id }: PlayerStrategy) => `${strategy_id} ${player_id}`;

/**
 * Saves what people enter in an editor of notes. When the server refuses it the earlier note is back, and the editor
 * opens again with the new one; if the person has gone elsewhere meanwhile, it has that the next time.
 */
export function enteredNotes<Note extends Partial<PlayerStrategyChange>>(
  openEditor: (entry: PlayerStrategy) => void,
) {
  /** By player, until the server or the editor has them. */
  const lastEntered = new Map<string, Entered<Note>>();

  return {
    async save(entry: PlayerStrategy, note: Note) {
      const { player_id, strategy_id } = entry;
      const key = keyOf(entry);
      const entered = { note, isRefused: false };
      lastEntered.set(key, entered);
      const place = whereabouts();
      const isSaved = await savePlayerStrategy({ player_id, strategy_id, ...note });
      if (lastEntered.get(key) !== entered) return;
      if (isSaved) {
        lastEntered.delete(key);
        return;
      }
      entered.isRefused = true;
      if (whereabouts() === place) openEditor(entry);
    },
    /** Written, but not confirmed: the editor has it the next time. */
    keep(entry: PlayerStrategy, note: Note) {
      lastEntered.set(keyOf(entry), { note, isRefused: true });
    },
    /** Or only kept. */
    takeRefused(entry: PlayerStrategy): Note | undefined {
      const entered = lastEntered.get(keyOf(entry));
      if (!entered?.isRefused) return undefined;
      lastEntered.delete(keyOf(entry));
      return entered.note;
    },
  };
}

/** Changes with the page, the dialogs over it, the open strategy and the person. */
function whereabouts(): string {
  const { appGeneral, auth, strategy } = store.getState();
  const page = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  const dialogs = [appGeneral.playerModal, appGeneral.openModal, appGeneral.openNoteModal];
  const numbers = dialogs.map((request) => (request ? request.number : 0));
  return [page, ...numbers, strategy.strategy?.strategy_id, auth.user?.uid].join();
}
