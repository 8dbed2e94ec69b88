import type { UnknownAction } from '@reduxjs/toolkit';
import {
  type AppGeneralState,
  appGeneralReducer,
  setModAndParticipants,
  setOpenModal,
  setOpenNoteModal,
  setPlayerModal,
  updatePlayerStrategyDialogModal,
} from './appGeneral';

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

test.each([
  [{ ...row, notes: ['bonus'] }, true, ['bonus']],
  [{ ...row, notes: [] }, true, []],
  [{ ...row, notes: null }, true, []],
  [null, false, []],
])('the notes dialog for %j', (given, open, notes) => {
  expect(after(setOpenNoteModal(given))).toMatchObject({ openNoteModal: open, notesArray: notes });
});

test('closing a value editor forgets its callback and data too', () => {
  const state = after(
    setOpenModal({ type: 'price', callback: () => {}, data: { index: 3, prov: 10 } }),
    setOpenModal(false),
  );
  expect([state?.openModal, state?.modalCallback, state?.modalData]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('an edited row reaches the player sheet only while it is open', () => {
  const edited = { ...row, fascia: 2 };
  const open = setPlayerModal({ player, isMantra: false, playerStrategy: row });
  expect(after(open, updatePlayerStrategyDialogModal(edited))?.playerModal).toEqual({
    player,
    isMantra: false,
    playerStrategy: edited,
  });
  expect(after(setPlayerModal(false), updatePlayerStrategyDialogModal(edited))?.playerModal).toBe(false);
});
