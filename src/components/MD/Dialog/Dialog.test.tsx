/*
 * Checks the dialog from the outside: what a list reports, how a failing action ends, which
 * buttons are there, and that a closing dialog shields the page below. The tests render the whole
 * Dialog and find things by text, role or test identifier, so they also cover the parts that it is
 * put together from. Labels come from the translations, so a changed wording breaks nothing here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { translation } from '@/i18n';
import { Dialog } from './Dialog';
import type { DialogProps } from './DialogProps';
import { DOUBLE_TAP, TapGuard } from './TapGuard';

const confirm = translation.t('confirm_dialog_action_btn');
const cancel = translation.t('cancel_dialog_action_btn');

// The last row has an id of 0, which would get lost if the list tested ids for being truthy.
test.each([
  [['3-4-3', '4-4-2'], undefined, '4-4-2', '4-4-2'],
  [[{ value: 'Top' }, { value: 'Buono' }], undefined, 'Buono', { value: 'Buono' }],
  [
    [
      { id: 0, value: 'Top' },
      { id: 1, value: 'Buono' },
    ],
    1,
    'Top',
    0,
  ],
])('of the list %j with %j selected, a press on %s reports %j', (list, selected, text, reported) => {
  const handleClick = jest.fn();
  render(
    <Dialog
      open
      type="list"
      list={list as unknown[]}
      selectedFromList={selected}
      onListElementClicked={handleClick}
    />,
  );
  fireEvent.press(screen.getByText(text));
  // Compares all calls at once, so a second call or an extra argument fails too.
  expect(handleClick.mock.calls).toEqual([[reported]]);
});

test('the selected element of a list cannot be pressed', () => {
  const handleClick = jest.fn();
  render(
    <Dialog
      open
      type="list"
      list={['uno', 'due']}
      selectedFromList="due"
      onListElementClicked={handleClick}
    />,
  );
  fireEvent.press(screen.getByRole('radio', { name: 'due', checked: true }));
  expect(handleClick).not.toHaveBeenCalled();
});

/**
 * Keeps the typed text in its own state, as a page would, since the dialog only shows the
 * inputValue that it is given.
 */
function Renaming({ rename }: { rename: () => Promise<void> }) {
  const [name, setName] = useState('');
  return (
    <Dialog
      open
      type="multiline"
      inputLabel="Nome"
      inputValue={name}
      onInputChange={({ value }) => setName(value)}
      actionClick={rename}
    />
  );
}

test('a refused action ends the wait, says so and leaves the dialog open with what was typed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Replaced when the press calls rename; until then there is no promise to reject.
  let refuse = () => {};
  const rename = () => new Promise<void>((_, reject) => (refuse = () => reject(new Error('taken'))));
  render(<Renaming rename={rename} />);
  fireEvent.changeText(screen.getByLabelText('Nome'), 'Virtus');
  fireEvent.press(screen.getByText(confirm));
  // The promise is still pending here, so the button's label has made way for the spinner.
  expect(screen.queryByText(confirm)).toBeNull();

  // The async act lets the rejection and the renders after it settle. The three lookups that
  // follow are checks themselves, since getBy throws where nothing matches.
  await act(async () => refuse());
  screen.getByRole('alert');
  screen.getByText(confirm);
  screen.getByDisplayValue('Virtus');
});

const nothing = () => {};
// Each row lists what should be found and the props for it. Without onClose there is no X but
// still a close button, and loading takes both buttons away while the X stays.
test.each<[string[], DialogProps]>([
  [['x', 'close'], { onClose: nothing }],
  [['close'], {}],
  [['x', 'close', 'action'], { onClose: nothing, actionClick: nothing }],
  [['x'], { onClose: nothing, hideCloseButton: true }],
  [[], { onClose: nothing, actionClick: nothing, hideXClose: true, noActions: true }],
  [['x'], { onClose: nothing, actionClick: nothing, loading: true }],
])('there are %j to press', (expected, props) => {
  render(<Dialog open title="Asta" {...props} />);
  const found = {
    x: screen.queryByTestId('dialog-x-close-btn'),
    close: screen.queryByText(cancel),
    action: screen.queryByTestId('dialog-action-btn'),
  };
  // Names come out in the key order of found, so the expected lists have to keep to x, close,
  // action.
  expect(Object.entries(found).flatMap(([name, element]) => (element ? [name] : []))).toEqual(expected);
});

// With false the dialog stays mounted and closed, with undefined it is unmounted. Both run the
// cleanup of the same effect in Dialog, which raises the guard.
test.each([false, undefined])(
  'what lies below a dialog that closes (%p) is out of reach for a second tap',
  (open) => {
    // Has to come before the render, so that the guard's timer is a fake one.
    jest.useFakeTimers();
    const page = (dialog: boolean | undefined) => (
      <>
        {dialog === undefined ? null : <Dialog open={dialog} />}
        <TapGuard />
      </>
    );
    const { rerender } = render(page(true));
    expect(screen.queryByTestId('tap-guard')).toBeNull();
    rerender(page(open));
    screen.getByTestId('tap-guard');
    act(() => jest.advanceTimersByTime(DOUBLE_TAP));
    expect(screen.queryByTestId('tap-guard')).toBeNull();
    jest.useRealTimers();
  },
);
