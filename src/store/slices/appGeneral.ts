import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Expert } from '../records/creators';
import type { LeagueSize, PriceModifier } from '../records/players';
import type {
  AdviceDialogRequest,
  DeploymentExplanation,
  FiltersRequest,
  NotesRequest,
  Numbered,
  PlayerFilters,
  PlayerPickerRequest,
  PlayerSheetRequest,
  SnackbarMessage,
  StatisticChoice,
  ValueEditorRequest,
} from '../records/requests';
import type { PlayerStrategy } from '../records/strategies';
import { settersOf } from '../setters';

/** Screens open an app-wide dialog by setting its member; the dialog sets it back when it closes. */
export interface AppGeneralState {
  showSnackbar: Numbered<SnackbarMessage> | false;
  playerModal?: Numbered<PlayerSheetRequest> | false;
  inputModal?: Numbered<PlayerPickerRequest> | false;
  openModal?: Numbered<ValueEditorRequest> | false;
  openNoteModal?: Numbered<NotesRequest> | false;

  openDeploymentModal: boolean;
  deploymentModalData: DeploymentExplanation | null;

  createAdviceDialog?: Numbered<AdviceDialogRequest> | false;
  /** Lets somebody whose sign-in has run out in again, over whatever he is doing. */
  signInModal?: boolean;
  openFilters?: FiltersRequest | false;
  openStatsSelector?: boolean;
  showNotificationModal?: boolean;
  /** The creator whose strategy is not available yet. */
  notAvailableModal?: Expert | false;
  unarchiveModal?: boolean;
  /** Id of the strategy to clone. */
  cloneModal?: string | false;
  blockAppForUpdate?: boolean;

  selectedFilters: PlayerFilters;
  /** Ids of the players picked in the filters' search, in picking order. */
  selectedPlayersFilters?: string[];
  selectedStat?: StatisticChoice;

  /** With `participants`, picks the average auction prices that are shown. */
  mod?: PriceModifier;
  participants?: LeagueSize;

  /** The player whose strategy row was edited last. */
  updatedElement?: string | null;
  /** What has edits that wait for a line. */
  waitingEdits: readonly string[];
  /** Somebody who wants to sign out has just been told that edits would be lost, be they of another tab. */
  isWarnedOfLoss: boolean;

  banner?: unknown;
  infoFormazione?: unknown;
  /** Local dates and times. */
  renewalsDate?: string;
  nextYearDate?: string;
  goalkeeperRelease?: string;
}

export const initialFilters: PlayerFilters = {
  playerSelection: 'tutti',
  teamsSelection: ['tutte'],
  roleSelection: ['tutti'],
  minMatchPlayed: 0,
};

const initialState: AppGeneralState = {
  showSnackbar: false,
  openDeploymentModal: false,
  deploymentModalData: null,
  selectedFilters: initialFilters,
  waitingEdits: [],
  isWarnedOfLoss: false,
};

const { set } = settersOf<AppGeneralState>();

/** The members that each open an app-wide dialog, in the order in which the dialogs lie on each other. */
export const dialogMembers = [
  'openFilters',
  'openStatsSelector',
  'inputModal',
  'playerModal',
  'openDeploymentModal',
  'openModal',
  'openNoteModal',
  'unarchiveModal',
  'cloneModal',
  'notAvailableModal',
  'createAdviceDialog',
  'signInModal',
] as const satisfies readonly (keyof AppGeneralState)[];
export type DialogMember = (typeof dialogMembers)[number];

const numberedMembers = [
  'showSnackbar',
  'playerModal',
  'inputModal',
  'openModal',
  'openNoteModal',
  'createAdviceDialog',
] as const;

let lastNumber = 0;

function numbered<Request extends object>(request: Request | false): { payload: Numbered<Request> | false } {
  if (!request) return { payload: false };
  lastNumber += 1;
  return { payload: { ...request, number: lastNumber } };
}

const appGeneralSlice = createSlice({
  name: 'appGeneral',
  initialState,
  reducers: {
    setShowSnackbar: { reducer: set('showSnackbar'), prepare: numbered<SnackbarMessage> },
    setPlayerModal: { reducer: set('playerModal'), prepare: numbered<PlayerSheetRequest> },
    setInputModal: { reducer: set('inputModal'), prepare: numbered<PlayerPickerRequest> },
    setOpenModal: { reducer: set('openModal'), prepare: numbered<ValueEditorRequest> },
    setOpenNoteModal: {
      reducer: set('openNoteModal'),
      prepare: (entry: PlayerStrategy | false, tags?: NotesRequest['tags']) =>
        numbered<NotesRequest>(entry && { entry, tags }),
    },
    closeDialog(state, { payload: member }: PayloadAction<DialogMember>) {
      state[member] = false;
    },
    /** For whoever opens a page from outside the pages: the dialogs would lie over it. */
    closeDialogs(state) {
      for (const member of dialogMembers) state[member] = false;
      state.showNotificationModal = false;
    },
    /** Closes the dialog that this request has opened. A later request stays. */
    closeRequest(state, { payload: number }: PayloadAction<number>) {
      for (const member of numberedMembers) {
        const request = state[member];
        if (request && request.number === number) state[member] = false;
      }
    },
    /** Gives an open player picker other rows, as long as it is the one that was asked for. */
    renewPickerOptions(
      state: AppGeneralState,
      { payload: { number, options } }: PayloadAction<Numbered<Pick<PlayerPickerRequest, 'options'>>>,
    ) {
      const { inputModal } = state;
      if (inputModal && inputModal.number === number) state.inputModal = { ...inputModal, options };
    },
    showCreateAdviceDialog: { reducer: set('createAdviceDialog'), prepare: numbered<AdviceDialogRequest> },
    setOpenDeploymentModal(
      state,
      { payload }: PayloadAction<{ isOpen: boolean; modalData: DeploymentExplanation | null }>,
    ) {
      state.openDeploymentModal = payload.isOpen;
      state.deploymentModalData = payload.modalData;
    },
    setUpdateElement: set('updatedElement'),
    setWaitingEdits: set('waitingEdits'),
    setWarnedOfLoss: set('isWarnedOfLoss'),
    /** A missing or empty value leaves its member as it was. */
    setModAndParticipants(
      state,
      { payload }: PayloadAction<{ mod?: PriceModifier | false | null; participants?: LeagueSize | null }>,
    ) {
      if (payload.mod) state.mod = payload.mod;
      if (payload.participants) state.participants = payload.participants;
    },
    /** Keeps the player's sheet, if it is open, in step with an edit of his strategy row. */
    updatePlayerStrategyDialogModal(state, { payload }: PayloadAction<PlayerStrategy>) {
      const { playerModal } = state;
      if (playerModal && playerModal.player.player_id === payload.player_id)
        playerModal.playerStrategy = payload;
    },
    setBlockAppForUpdate: set('blockAppForUpdate'),
    setOpenFilters: set('openFilters'),
    setSelectedFilters: set('selectedFilters'),
    setOpenStatsSelector: set('openStatsSelector'),
    setSelectedStat: set('selectedStat'),
    setSelectedPlayersFilters: set('selectedPlayersFilters'),
    setShowNotificationModal: set('showNotificationModal'),
    setBanner: set('banner'),
    setInfoFormazione: set('infoFormazione'),
    setRenewalsDate: set('renewalsDate'),
    setNextYearDate: set('nextYearDate'),
    setGoalkeeperRelease: set('goalkeeperRelease'),
    setNotAvailableModal: set('notAvailableModal'),
    setUnarchiveModal: set('unarchiveModal'),
    setSignInModal: set('signInModal'),
    openCloneModal: set('cloneModal'),
  },
});

export const {
  setShowSnackbar,
  setPlayerModal,
  setInputModal,
  setOpenModal,
  setOpenNoteModal,
  closeDialog,
  closeDialogs,
  closeRequest,
  renewPickerOptions,
  showCreateAdviceDialog,
  setOpenDeploymentModal,
  setUpdateElement,
  setWaitingEdits,
  setWarnedOfLoss,
  setModAndParticipants,
  updatePlayerStrategyDialogModal,
  setBlockAppForUpdate,
  setOpenFilters,
  setSelectedFilters,
  setOpenStatsSelector,
  setSelectedStat,
  setSelectedPlayersFilters,
  setShowNotificationModal,
  setBanner,
  setInfoFormazione,
  setRenewalsDate,
  setNextYearDate,
  setGoalkeeperRelease,
  setNotAvailableModal,
  setUnarchiveModal,
  setSignInModal,
  openCloneModal,
} = appGeneralSlice.actions;
export const appGeneralReducer = appGeneralSlice.reducer;
