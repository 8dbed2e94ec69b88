/*
 * Maps each store member that opens an app-wide dialog to a function that imports that dialog on
 * demand, so its code is not run before somebody calls the function. Each one resolves to the
 * component itself, not to the module, and the component must do without props. The Record type
 * makes a member without an entry a compile error.
 */
import type { ComponentType } from 'react';
import type { DialogMember } from '@/store/slices/appGeneral';

/** How the code of each app-wide dialog is had, by the member of the store that opens it. */
export const dialogs: Readonly<Record<DialogMember, () => Promise<ComponentType>>> = {
  // The order counts: useFetchedDialogs takes the entries from top to bottom, so the upper ones
  // are ready first.
  openFilters: async () => (await import('@/browser/filters/FiltersDialog')).FiltersDialog,
  openStatsSelector: async () => (await import('@/browser/statistics/StatsSelector')).StatsSelector,
  inputModal: async () => (await import('@/browser/picker/PlayerPicker')).PlayerPicker,
  playerModal: async () => (await import('@/browser/player/PlayerInfoDialog')).PlayerInfoDialog,
  openDeploymentModal: async () =>
    (await import('@/browser/deployability/DeploymentOverviewModal')).DeploymentOverviewModal,
  openModal: async () => (await import('@/strategy/UpdatePlayerInfoModals')).UpdatePlayerInfoModals,
  openNoteModal: async () => (await import('@/strategy/notes/NotesDialog')).NotesDialog,
  unarchiveModal: async () => (await import('@/strategy/archive/UnarchiveModal')).UnarchiveModal,
  cloneModal: async () => (await import('@/strategy/archive/CloneModal')).CloneModal,
  notAvailableModal: async () => (await import('./NotAvailableDialog')).NotAvailableDialog,
  createAdviceDialog: async () => (await import('@/creators/request/CreateAdviceDialog')).CreateAdviceDialog,
  signInModal: async () => (await import('./SignInAgain')).SignInAgain,
};
