/*
 * Runs real actions through the reducer and checks what remains in the state. The cases cover
 * price parameters that are given only in part, numbered requests that are closed late, and edits
 * that must reach an open player sheet.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import {
  type AppGeneralState,
  appGeneralReducer,
  closeRequest,
  setInputModal,
  setModAndParticipants,
  setOpenModal,
  setOpenNoteModal,
  setPlayerModal,
  setShowSnackbar,
  updatePlayerStrategyDialogModal,
} from './appGeneral';

/**
 * Starting from undefined makes the reducer supply its initial state at the first action. Without
 * actions the result is undefined, hence the `?.` in the tests.
 */
const after = (...actions: UnknownAction[]) =>
  actions.reduce<AppGeneralState | undefined>(appGeneralReducer, undefined);

const row = { player_id: 'a', strategy_id: 's' };
const player = {
  player_id: 'a',
  name: 'A',
  role: 'D' as const,
  mantra_roles: ['Dc' as const],
  team_name_short: 'BRV',
};

// False, null and an absent member all leave the value that the first action set.
test.each([
  [{ mod: 'mod_classic' as const }, { mod: 'mod_classic', participants: '8' }],
  [
    { mod: false as const, participants: '12' as const },
    { mod: 'no_mod', participants: '12' },
  ],
  [{ participants: null }, { mod: 'no_mod', participants: '8' }],
])('price parameters %j change only what they name', (given, expected) => {
  const state = after(
    setModAndParticipants({ mod: 'no_mod', participants: '8' }),
    setModAndParticipants(given),
  );
  expect(state).toMatchObject(expected);
});

// The third column holds functions because each call draws a new number: two requests with the
// same content still differ in it.
test.each<[string, keyof AppGeneralState, () => { payload: false | { number: number } } & UnknownAction]>([
  ['a value editor', 'openModal', () => setOpenModal({ type: 'indice' })],
  ['the notes dialog', 'openNoteModal', () => setOpenNoteModal(row)],
  ['the player picker', 'inputModal', () => setInputModal({ handleRowClick() {} })],
  ['the player sheet', 'playerModal', () => setPlayerModal({ player, isMantra: false })],
  ['a message', 'showSnackbar', () => setShowSnackbar({ message: 'Ok' })],
])('what closes the earlier of two equal requests for %s leaves the later one', (_, member, ask) => {
  const [earlier, later] = [ask(), ask()];
  // Numbers start at 1, so 0 closes nothing.
  const close = ({ payload }: typeof earlier) => closeRequest(payload ? payload.number : 0);
  expect(after(earlier, later, close(earlier))?.[member]).toEqual(later.payload);
  expect(after(earlier, later, close(later))?.[member]).toBe(false);
});

test('an edited row reaches the sheet of its own player alone, while that is open', () => {
  const edited = { ...row, fascia: 2 };
  const open = setPlayerModal({ player, isMantra: false, playerStrategy: row });
  // Matches in part, since the stored request also carries its number.
  expect(after(open, updatePlayerStrategyDialogModal(edited))?.playerModal).toMatchObject({
    player,
    isMantra: false,
    playerStrategy: edited,
  });
  const other = { ...edited, player_id: 'b' };
  expect(after(open, updatePlayerStrategyDialogModal(other))?.playerModal).toEqual(open.payload);
  // An edit must not open a closed sheet.
  expect(after(setPlayerModal(false), updatePlayerStrategyDialogModal(edited))?.playerModal).toBe(false);
});
