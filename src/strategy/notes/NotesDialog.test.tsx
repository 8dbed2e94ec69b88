import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PlayerStrategy } from '@/store/records/strategies';
import { setOpenNoteModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { savePlayerStrategy } from '../savePlayerStrategy';
import { NotesDialog } from './NotesDialog';
import type { TagChoice } from './tags';

jest.mock('../savePlayerStrategy', () => ({ savePlayerStrategy: jest.fn(async () => true) }));

const entry = { player_id: 'p1', strategy_id: 's1', price: 12 };
const tag = (name: string) => screen.getByRole('checkbox', { name });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

test.each<[PlayerStrategy['notes'], TagChoice | undefined, string[], TagChoice]>([
  [['comment$$Rientra a ottobre', 'bonus'], undefined, [], {}],
  [null, undefined, ['bonus', 'esca', 'bonus'], { esca: true }],
  [['da_vedere', 'bonus'], undefined, ['tanti gol', 'bonus'], { tanti_gol: true, bonus: false }],
  [['bonus'], { bonus: false, esca: true }, ['jolly'], { bonus: false, esca: true, jolly: true }],
])('on %j, %j chosen before, %j saves %j', async (notes, tags, pressed, saved) => {
  render(
    <Provider store={store}>
      <NotesDialog />
    </Provider>,
  );
  act(() => store.dispatch(setOpenNoteModal({ ...entry, notes }, tags)));
  for (const name of pressed) fireEvent.press(tag(name));
  fireEvent.press(screen.getByTestId('notes-dialog-action-btn'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(jest.mocked(savePlayerStrategy).mock.calls).toEqual([
    [{ player_id: 'p1', strategy_id: 's1', tags: saved }],
  ]);
  expect(store.getState().appGeneral).toMatchObject({ openNoteModal: false, updatedElement: 'p1' });
});
