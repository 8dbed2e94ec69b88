import type { UnknownAction } from '@reduxjs/toolkit';
import type { ComponentType } from 'react';
import {
  openCloneModal,
  setInputModal,
  setNotAvailableModal,
  setOpenModal,
  setOpenNoteModal,
  setPlayerModal,
  setUnarchiveModal,
} from '@/store/slices/appGeneral';
import type { RootState } from '@/store/store';

export interface AppDialog {
  /** What the store holds while the dialog is wanted. */
  request: (state: RootState) => unknown;
  /** Takes the request back. */
  withdraw: () => UnknownAction;
  /** Called when the dialog is wanted for the first time. */
  load: () => Promise<ComponentType>;
}

/** What any screen opens through the store. Of two sheets the later one here lies on top. */
export const dialogs: Readonly<Record<string, AppDialog>> = {
  playerPicker: {
    request: ({ appGeneral }) => appGeneral.inputModal,
    withdraw: () => setInputModal(false),
    load: async () => (await import('@/browser/picker/PlayerPicker')).PlayerPicker,
  },
  playerSheet: {
    request: ({ appGeneral }) => appGeneral.playerModal,
    withdraw: () => setPlayerModal(false),
    load: async () => (await import('@/browser/player/PlayerInfoDialog')).PlayerInfoDialog,
  },
  valueEditors: {
    request: ({ appGeneral }) => appGeneral.openModal,
    withdraw: () => setOpenModal(false),
    load: async () => (await import('@/strategy/UpdatePlayerInfoModals')).UpdatePlayerInfoModals,
  },
  notes: {
    request: ({ appGeneral }) => appGeneral.openNoteModal,
    withdraw: () => setOpenNoteModal(false),
    load: async () => (await import('@/strategy/notes/NotesDialog')).NotesDialog,
  },
  archive: {
    request: ({ appGeneral }) => appGeneral.unarchiveModal,
    withdraw: () => setUnarchiveModal(false),
    load: async () => (await import('@/strategy/archive/UnarchiveModal')).UnarchiveModal,
  },
  clone: {
    request: ({ appGeneral }) => appGeneral.cloneModal,
    withdraw: () => openCloneModal(false),
    load: async () => (await import('@/strategy/archive/CloneModal')).CloneModal,
  },
  notAvailable: {
    request: ({ appGeneral }) => appGeneral.notAvailableModal,
    withdraw: () => setNotAvailableModal(false),
    load: async () => (await import('./NotAvailableDialog')).NotAvailableDialog,
  },
};
