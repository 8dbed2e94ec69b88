import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEvent, View } from 'react-native';
import { KeyboardRoom } from './keyboardRoom';

type Hear = (event: KeyboardEvent) => void;

/** The box ends 100 px above the lower edge of a window of 844 px. */
function openRoom(enabled?: boolean) {
  const hear = new Map<string, Hear>();
  jest.spyOn(Keyboard, 'scheduleLayoutAnimation').mockImplementation();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    hear.set(event, listener);
    return { remove: () => hear.delete(event) } as never;
  });
  jest
    .spyOn(View.prototype as unknown as View, 'measure')
    .mockImplementation((tell) => tell(0, 0, 390, 700, 0, 44));
  render(<KeyboardRoom testID="room" enabled={enabled} />);
  const say = (event: string, screenY: number) =>
    act(() => hear.get(event)?.({ endCoordinates: { screenY } } as KeyboardEvent));
  const room = () => screen.getByTestId('room').props.style.flat().filter(Boolean);
  return { say, room };
}

afterEach(() => jest.restoreAllMocks());

test('there is room for what the keyboard covers of the box, and none once it is gone, whatever is told then', () => {
  const { say, room } = openRoom();
  say('keyboardWillShow', 544);
  expect(room()).toEqual([{ paddingBottom: 200 }]);
  say('keyboardWillHide', 650);
  expect(room()).toEqual([]);
});

test.each([
  ['a keyboard that ends below it', 800, true],
  ['one that doesn’t say where it stands', 0, true],
  ['another box’s keyboard', 544, false],
])('%s leaves the box as it is', (_which, top, enabled) => {
  const { say, room } = openRoom(enabled);
  say('keyboardWillShow', top);
  expect(room()).toEqual([]);
});

test('what appears above an open keyboard makes room at once', () => {
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenX: 0, screenY: 544, width: 390, height: 300 });
  expect(openRoom().room()).toEqual([{ paddingBottom: 200 }]);
});
