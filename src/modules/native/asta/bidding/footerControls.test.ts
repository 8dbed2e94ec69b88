import type { CallMode, RoomState } from '@/store/records/auctions';
import { footerControls } from './footerControls';

const states: readonly (RoomState | null)[] = [
  'paused',
  'running',
  'checking',
  'skipTeam',
  'confirm',
  'assign',
  null,
];

/** What each role sees, state after state. */
function shownTo(
  who: { administrator?: boolean; onTurn?: boolean; isLeftOpen?: boolean },
  raise_mode: 'free' | 'ordered',
  asta_mode: CallMode = 'chiamata',
) {
  const view = { administrator: false, onTurn: false, isLeftOpen: false, ...who, raise_mode, asta_mode };
  return states.map((state) => `${state}: ${footerControls({ ...view, state }).join(' ')}`);
}

test('free bidding', () => {
  expect(shownTo({ administrator: true }, 'free')).toEqual([
    'paused: amount call assign',
    'running: amount offer',
    'checking: amount offer',
    'skipTeam: amount offer assign',
    'confirm: reopen confirmPurchase',
    'assign: amount teams confirmAssignment cancelAssignment',
    'null: amount offer assign',
  ]);
  expect(shownTo({}, 'free')).toEqual([
    'paused: amount call',
    'running: amount offer',
    'checking: amount offer',
    'skipTeam: amount offer',
    'confirm: waitingText',
    'assign: ',
    'null: amount offer',
  ]);
});

test('a bidding that the administrator does not close', () => {
  for (const mode of ['free', 'ordered'] as const) {
    expect(shownTo({ isLeftOpen: true }, mode)[2]).toBe('checking: waitingText');
    expect(shownTo({ administrator: true, isLeftOpen: true }, mode)[2]).toBe(
      shownTo({ administrator: true }, mode)[2],
    );
  }
});

test('ordered bidding', () => {
  expect(shownTo({ administrator: true }, 'ordered')).toEqual([
    'paused: amount call assign',
    'running: turnText skipTurn',
    'checking: turnText skipTurn',
    'skipTeam: skipTurn',
    'confirm: reopen confirmPurchase',
    'assign: amount teams confirmAssignment cancelAssignment',
    'null: amount offer assign',
  ]);
  expect(shownTo({ onTurn: true }, 'ordered')).toEqual([
    'paused: amount call',
    'running: amount offer fold',
    'checking: amount offer fold',
    'skipTeam: amount offer',
    'confirm: waitingText',
    'assign: ',
    'null: amount offer',
  ]);
  expect(shownTo({}, 'ordered')).toEqual([
    'paused: amount call',
    'running: turnText',
    'checking: turnText',
    'skipTeam: ',
    'confirm: waitingText',
    'assign: ',
    'null: ',
  ]);
  const [, running] = shownTo({ administrator: true, onTurn: true }, 'ordered');
  expect(running).toBe('running: amount offer fold');
});

test.each(['random', 'alphabetic'] as const)('with the call mode %s the administrator draws', (mode) => {
  for (const bidding of ['free', 'ordered'] as const) {
    expect(shownTo({ administrator: true }, bidding, mode)[0]).toBe('paused: draw');
    expect(shownTo({}, bidding, mode)[0]).toBe('paused: amount call');
    expect(shownTo({ administrator: true }, bidding, mode).slice(1)).toEqual(
      shownTo({ administrator: true }, bidding).slice(1),
    );
  }
});
