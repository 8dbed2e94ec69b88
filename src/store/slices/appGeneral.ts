import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Expert } from '../records/creators';
import type { LeagueSize, PriceModifier } from '../records/players';
import type {
  AdviceDialogRequest,
  DeploymentExplanation,
  FiltersRequest,
  PlayerFilters,
  PlayerPickerRequest,
  PlayerSheetRequest,
  SnackbarMessage,
  StatisticChoice,
  ValueEditor,
  ValueEditorCallback,
  ValueEditorData,
  ValueEditorRequest,
} from '../records/requests';
import type { PlayerStrategy } from '../records/strategies';
import { settersOf } from '../setters';

/** Screens open an app-wide dialog by setting its member; the dialog sets it back when it closes. */
export interface AppGeneralState {
  showSnackbar: SnackbarMessage | false;
  playerModal?: PlayerSheetRequest | false;
  inputModal?: PlayerPickerRequest | false;

  openModal?: ValueEditor;
  modalCallback?: ValueEditorCallback;
  modalData?: ValueEditorData[ValueEditor];

  openNoteModal?: boolean;
  /** The strategy row whose notes are edited. */
  originalRow?: PlayerStrategy | null;
  notesArray?: string[] | null;
  onCloseCallBack?: null;

  openDeploymentModal: boolean;
  deploymentModalData: DeploymentExplanation | null;

  createAdviceDialog?: AdviceDialogRequest | false | null;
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
};

const { set } = settersOf<AppGeneralState>();

const appGeneralSlice = createSlice({
  name: 'appGeneral',
  initialState,
  reducers: {
    setShowSnackbar: set('showSnackbar'),
    showCreateAdviceDialog: set('createAdviceDialog'),
    setOpenModal(state, { payload }: PayloadAction<ValueEditorRequest | false>) {
      const request = payload || undefined;
      state.openModal = request?.type;
      state.modalCallback = request?.callback;
      state.modalData = request?.data;
    },
    setOpenNoteModal(state, { payload: row }: PayloadAction<PlayerStrategy | false | null | undefined>) {
      state.openNoteModal = Boolean(row);
      state.originalRow = row || null;
      state.notesArray = row ? [...(row.notes ?? [])] : [];
    },
    setCloseNoteModal(state) {
      state.openNoteModal = false;
      state.onCloseCallBack = null;
      state.originalRow = null;
      state.notesArray = null;
    },
    setOpenDeploymentModal(
      state,
      { payload }: PayloadAction<{ isOpen: boolean; modalData: DeploymentExplanation | null }>,
    ) {
      state.openDeploymentModal = payload.isOpen;
      state.deploymentModalData = payload.modalData;
    },
    setUpdateElement: set('updatedElement'),
    /** A missing or empty value leaves its member as it was. */
    setModAndParticipants(
      state,
      { payload }: PayloadAction<{ mod?: PriceModifier | false | null; participants?: LeagueSize | null }>,
    ) {
      if (payload.mod) state.mod = payload.mod;
      if (payload.participants) state.participants = payload.participants;
    },
    setPlayerModal: set('playerModal'),
    /** Keeps an open player sheet in step with an edit of its strategy row. */
    updatePlayerStrategyDialogModal(state, { payload }: PayloadAction<PlayerStrategy>) {
      if (state.playerModal) state.playerModal.playerStrategy = payload;
    },
    setBlockAppForUpdate: set('blockAppForUpdate'),
    setInputModal: set('inputModal'),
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
    openCloneModal: set('cloneModal'),
  },
});

export const {
  setShowSnackbar,
  showCreateAdviceDialog,
  setOpenModal,
  setOpenNoteModal,
  setCloseNoteModal,
  setOpenDeploymentModal,
  setUpdateElement,
  setModAndParticipants,
  setPlayerModal,
  updatePlayerStrategyDialogModal,
  setBlockAppForUpdate,
  setInputModal,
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
  openCloneModal,
} = appGeneralSlice.actions;
export const appGeneralReducer = appGeneralSlice.reducer;
