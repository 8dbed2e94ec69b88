import { type GoalkeeperSelectionEntry, setGoalkeeperSelection } from '@/store/slices/persisted';
import { store } from '@/store/store';

export type ChosenClub = NonNullable<GoalkeeperSelectionEntry['team']>;

export const noClub: ChosenClub = { id: 'empty', name: 'Svuota' };

/** What somebody finds who has chosen nothing yet. */
export const firstSelection: GoalkeeperSelectionEntry[] = [
  { rowId: 2, team: noClub },
  { rowId: 0, team: { id: 'ATA', name: 'Atalanta' } },
  { rowId: 1, team: { id: 'BOL', name: 'Bologna' } },
];

/** Lets the dialog with the clubs go before the tables are drawn again. In ms. */
const CHOICE_DELAY = 300;

/** Takes effect even if the page is left at once. */
export function chooseClub(rowId: number, team: ChosenClub) {
  setTimeout(() => {
    const { goalkeeperSelection = [] } = store.getState().persisted;
    const others = goalkeeperSelection.filter((entry) => entry.rowId !== rowId);
    store.dispatch(setGoalkeeperSelection([...others, { rowId, team }]));
  }, CHOICE_DELAY);
}
