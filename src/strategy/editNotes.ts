import type { PlayerStrategy } from '@/store/records/strategies';
import {
  setOpenNoteModal,
  setUpdateElement,
  updatePlayerStrategyDialogModal,
} from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { withoutComment } from './notes/commentNote';
import { enteredNotes } from './notes/enteredNotes';
import { type TagChoice, withTags } from './notes/tags';
import { askForValue } from './requests';

const comments = enteredNotes<{ comment: string }>(editComment);
const tags = enteredNotes<{ tags: TagChoice }>(editTags);

export function editComment(entry: PlayerStrategy): void {
  askForValue({
    type: 'comment',
    data: {
      prov: entry.comment,
      draft: comments.takeRefused(entry)?.comment,
      keep: (comment) => comments.keep(entry, { comment }),
    },
    callback(comment) {
      comments.save(entry, { comment });
      showEdited({ ...entry, comment });
    },
  });
}

export function editTags(entry: PlayerStrategy): void {
  store.dispatch(setOpenNoteModal(entry, tags.takeRefused(entry)?.tags));
}

/** For the next time that they are chosen. */
export const keepTags = (entry: PlayerStrategy, chosen: TagChoice) => tags.keep(entry, { tags: chosen });

export function saveTags(entry: PlayerStrategy, chosen: TagChoice): void {
  tags.save(entry, { tags: chosen });
  showEdited({ ...entry, notes: withTags(withoutComment(entry.notes ?? []), chosen) });
}

function showEdited(entry: PlayerStrategy) {
  store.dispatch(updatePlayerStrategyDialogModal(entry));
  store.dispatch(setUpdateElement(entry.player_id));
}
