import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { translation } from '@/i18n';
import type { ClassicRole } from '@/store/records/players';
import { store } from '@/store/store';
import { CREATION_MODE, LINEUP_MODE } from '../card/cardModes';
import { getFormazione } from '../matchDay/getFormazione';
import { sampleBounds, sampleSquad } from '../sampleSquad';
import { Formazione, type FormazioneProps } from './Formazione';
import { shownValue } from './shownValue';

const ofRole = (role: string) => sampleSquad.filter((player) => player.role === role);
const byRole = { P: ofRole('P'), D: ofRole('D'), C: ofRole('C'), A: ofRole('A') };
const byId = Object.fromEntries(sampleSquad.map((player) => [player.player_id, player]));
const starters = [0, 3, 4, 5, 6, 11, 12, 13, 20, 21, 19].flatMap((index) => sampleSquad[index] ?? []);
const clubEleven = getFormazione(sampleSquad, starters, '4-3-3');

beforeAll(() => translation.changeLanguage('it'));

const fixed = {
  formazioneTipo: true,
  players: clubEleven,
  moduloDefault: '4-3-3',
  showModulo: false,
} as const;

test.each<[string, FormazioneProps]>([
  ['the auction guide', { ...fixed, type: 'guida', mode: 'faces', facesAlways: true }],
  ['the auction room', { players: byRole, mode: 'faces', fullScreen: true, type: '' }],
  ['probable lineups', { ...fixed, managerMode: LINEUP_MODE }],
  ['my team', { players: sampleSquad, playersList: byId, isMantra: true, type: '' }],
  ['the manager game', { players: starters, mode: 'manager', managerMode: CREATION_MODE }],
])('%s shows its eleven', (_, props) => {
  render(<Formazione minMax={sampleBounds} {...props} />);
  for (const name of [/malinorczak/i, /adunti/i]) expect(screen.getByText(name)).toBeTruthy();
});

test('a wide window leaves the pitch in its shape', () => {
  const { window, screen: display } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') };
  const drawnIn = (width: number) => {
    act(() => Dimensions.set({ window: { ...window, width }, screen: display }));
    return JSON.stringify(render(<Formazione {...fixed} />).toJSON());
  };
  expect(drawnIn(390)).toContain('"width":390');
  expect(drawnIn(1280)).not.toContain('"width":1280');
  act(() => Dimensions.set({ window, screen: display }));
});

test('a player opens his sheet, also for somebody without a strategy', () => {
  render(
    <Formazione {...fixed} mode="faces" credits={350} isStrategyMantra purchasedPlayers={['sample-19']} />,
  );
  fireEvent.press(screen.getByText('TAGLIABOSCOTTI'));
  expect(store.getState().appGeneral.playerModal).toMatchObject({
    player: { player_id: 'sample-19' },
    credits: 350,
    isMantra: true,
  });
});

test('a place of the manager game reports who stands there, its number and its role', () => {
  const report = jest.fn();
  render(
    <Formazione
      mode="manager"
      managerMode={LINEUP_MODE}
      players={starters.slice(0, 10)}
      onPlayerClicked={report}
      showSmallOttimizza={false}
    />,
  );
  fireEvent.press(screen.getByTestId('player-index-0'));
  fireEvent.press(screen.getByTestId('player-index-10'));
  expect(report.mock.calls).toEqual([
    [starters[0], 0, 'P'],
    [null, 10, 'A'],
  ]);
});

test('the best module is found by whatever figure is wanted, until the person chooses one', () => {
  const line = (role: ClassicRole, figures: readonly number[]) =>
    figures.map((fmv, index) => ({
      ...{ player_id: `${role}${index}`, name: `${role}${index}`, role, mantra_roles: [] },
      ...{ team_name_short: 'PIS', fmv, deployability: role === 'A' ? '5' : '6' },
    }));
  // The third forward is worth a fourth midfielder only when the best forwards are taken first.
  const players = {
    P: line('P', [6]),
    D: line('D', [6, 6, 6, 6]),
    C: line('C', [6, 6, 6, 6]),
    A: line('A', [9, 5, 5, 8, 8]),
  };
  const onFormazioneChanged = jest.fn();
  const onIconSelected = jest.fn();
  const pitch = (squad: typeof players) => (
    <Formazione {...{ onFormazioneChanged, onIconSelected }} players={squad} mode="faces" />
  );
  const lacking = { ...players, C: players.C.slice(1) };
  const { rerender } = render(pitch(players));
  expect(onFormazioneChanged.mock.calls).toEqual([[undefined, '4-4-2']]);
  expect(onIconSelected.mock.calls).toEqual([['is']]);
  rerender(pitch(lacking));
  expect(onFormazioneChanged).toHaveBeenLastCalledWith(undefined, '4-3-3');
  rerender(pitch(players));
  expect(onFormazioneChanged).toHaveBeenLastCalledWith(undefined, '4-4-2');

  fireEvent.press(screen.getByText('Ottimizza Modulo'));
  fireEvent.press(screen.getByText('Fanta Media Voto'));
  expect(onFormazioneChanged).toHaveBeenLastCalledWith(undefined, '4-3-3');
  expect(onIconSelected).toHaveBeenLastCalledWith('fmv');
  expect(screen.getAllByText(/^A\d$/).map(({ props }) => props.children)).toEqual(['A0', 'A3', 'A4']);
  rerender(pitch({ ...players, A: players.A.slice(3) }));
  expect(onFormazioneChanged).toHaveBeenLastCalledWith(undefined, '4-4-2');

  fireEvent.press(screen.getByTestId('pitch-module'));
  fireEvent.press(screen.getByText('3-4-3'));
  rerender(pitch(players));
  expect(onFormazioneChanged).toHaveBeenLastCalledWith(undefined, '3-4-3');
});

test('the module follows the caller, and the person in between', () => {
  const report = jest.fn();
  const team = { fantateam_id: 'mine' };
  const pitch = (moduloDefault?: string) => (
    <Formazione
      players={byRole}
      mode="faces"
      showSmallOttimizza={false}
      myFantaTeam={team}
      moduloDefault={moduloDefault}
      onFormazioneChanged={report}
    />
  );
  const { rerender } = render(pitch('3-5-2'));
  fireEvent.press(screen.getByLabelText('Modulo, 3-5-2'));
  act(() => fireEvent.press(screen.getByText('5-4-1')));
  expect(report).toHaveBeenCalledWith('mine', '5-4-1');
  expect(screen.getByLabelText('Modulo, 5-4-1')).toBeTruthy();
  rerender(pitch('4-4-2'));
  expect(screen.getByLabelText('Modulo, 4-4-2')).toBeTruthy();
});

test.each([
  [{ fmv: 10.25 }, 'fmv', '10.3'],
  [{ fmv: 6.5 }, 'fmv', '6.50'],
  [{ mv: null }, 'mv', '-'],
  [{ deployability: '-' }, 'is', '-'],
  [{ deployability: '7.1' }, 'is', '7.1'],
] as const)('%j is written by %s as "%s"', (figures, criterion, text) => {
  const [player] = byRole.A;
  if (!player) throw new Error('The squad has forwards.');
  expect(shownValue({ ...player, ...figures }, criterion, sampleBounds).text).toBe(text);
});
