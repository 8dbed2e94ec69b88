import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PlayerStrategy } from '@/store/records/strategies';
import { setOpenNoteModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { savePlayerStrategy } from '../savePlayerStrategy';
import { NotesDialog } from './NotesDialog';

jest.mock('../savePlayerStrategy', () => ({ savePlayerStrategy: jest.fn() }));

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

test.each<[string, PlayerStrategy['notes'], string[], string[]]>([
  ['a comment is no tag', ['comment$$Rientra a ottobre'], [], []],
  ['nothing noted yet', null, ['bonus', 'esca', 'bonus'], ['esca']],
  [
    'tags without a tile stay',
    ['comment$$Ok', 'da_vedere', 'bonus'],
    ['tanti gol'],
    ['da_vedere', 'bonus', 'tanti_gol'],
  ],
])('%s', async (_, notes, pressed, saved) => {
  render(
    <Provider store={store}>
      <NotesDialog />
    </Provider>,
  );
  act(() => store.dispatch(setOpenNoteModal({ ...entry, notes })));
  for (const name of pressed) fireEvent.press(tag(name));
  fireEvent.press(screen.getByTestId('notes-dialog-action-btn'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(jest.mocked(savePlayerStrategy).mock.calls).toEqual([
    [{ player_id: 'p1', strategy_id: 's1', notes: saved }],
  ]);
  expect(store.getState().appGeneral).toMatchObject({ openNoteModal: false, updatedElement: 'p1' });
});
