import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { push, update } from '@/api/realtime';
import { readLeague } from '@/modules/shared/asta/records/readLeague';
import { readMessages } from '@/modules/shared/asta/voices/readMessages';
import { type AuthUser, setUser } from '@/store/slices/auth';
import { store } from '@/store/store';
import { ChatComponent } from './ChatComponent';

jest.mock('@/api/realtime', () => ({
  push: jest.fn(),
  update: jest.fn(() => Promise.reject(new Error('Refused'))),
  serverTimestamp: () => 'now',
}));

const team = (team_name: string, user_id: string, position: number) => ({
  fantateam_id: team_name,
  team_name,
  user_id,
  position,
  max_credits: 500,
});
const league = readLeague({
  fantaleague_id: 'league',
  db: 3,
  admin_id: 'olga',
  fantateams: [team('Alfa', 'anna', 1), team('Beta', 'bruno', 2)],
});

const signIn = (uid: string, username: string) =>
  store.dispatch(setUser({ user: { uid, username } as AuthUser }));
const chat = (nodes: object, isVisible = true) => (
  <Provider store={store}>
    <ChatComponent league={league} messages={readMessages(nodes)} isVisible={isVisible} />
  </Provider>
);

beforeEach(() => jest.clearAllMocks());

test('a sent text leaves the field at once, and a refused one comes back above what was typed meanwhile', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  signIn('olga', 'Olga');
  let refuse = (_: Error) => {};
  const answer = new Promise((_, reject) => {
    refuse = reject;
  });
  jest.mocked(push).mockReturnValue(answer as unknown as ReturnType<typeof push>);
  render(chat({}));
  const field = screen.getByTestId('chat-text');

  fireEvent.changeText(field, '  ');
  fireEvent.press(screen.getByTestId('chat-send'));
  expect(push).not.toHaveBeenCalled();

  fireEvent.changeText(field, ' Chi chiama?');
  fireEvent.press(screen.getByTestId('chat-send'));
  fireEvent.press(screen.getByTestId('chat-send'));
  expect(field.props.value).toBe('');
  expect(push).toHaveBeenCalledTimes(1);
  // She runs the auction without a team of her own.
  const message = { user_id: 'olga', username: 'Olga', text: ' Chi chiama?', timestamp: 'now' };
  expect(push).toHaveBeenCalledWith('chat/league', message, 3);

  fireEvent.changeText(field, 'Io');
  await act(async () => refuse(new Error('Refused')));
  expect(field.props.value).toBe(' Chi chiama?\nIo');
  expect(screen.getByRole('alert')).toBeTruthy();

  // Another tab of the room is looked at.
  screen.unmount();
  render(chat({}));
  expect(screen.getByTestId('chat-text').props.value).toBe(' Chi chiama?\nIo');
});

test('messages are marked as seen while they can be seen, all at once, and each of them only once', () => {
  signIn('anna', 'Anna');
  const from = (user_id: string, timestamp: number) => ({ user_id, text: 'ciao', timestamp });
  const first = { a: from('bruno', 1), b: from('anna', 2), c: from('bruno', 3) };
  const { rerender } = render(chat(first, false));
  expect(update).not.toHaveBeenCalled();

  rerender(chat(first));
  rerender(chat({ ...first }));
  rerender(chat({ ...first, d: from('bruno', 4) }));
  expect(jest.mocked(update).mock.calls).toEqual([
    ['chat/league', { 'a/seenBy/anna': 'now', 'c/seenBy/anna': 'now' }, 3],
    ['chat/league', { 'd/seenBy/anna': 'now' }, 3],
  ]);
});
