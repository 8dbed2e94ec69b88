import { createSlice } from '@reduxjs/toolkit';
import { assets } from '@/assets';
import type {
  DeployabilityEntry,
  DeployabilityInput,
  ImportedLeague,
  IndexOption,
  NextMatch,
  SeasonTeam,
} from '../records/seasons';
import { settersOf } from '../setters';

/** The house editor's deployability values. */
export const brivoloOpt: IndexOption = {
  name: 'Redazione Brivolo',
  id: 'brivolo',
  image: assets.logo.light.brivolo_logo,
};

/** The selected league; tables of deployability are keyed by `player_id`. */
export interface SeasonState {
  imported: ImportedLeague | null;
  selectedIS: IndexOption;
  /** By both clubs' short codes, home first, joined by "-". */
  matches?: Record<string, NextMatch>;
  seasonTeams?: SeasonTeam[] | null;
  /** The `season_team_id` that is shown. */
  selectedSeasonTeam?: string | null;
  /** The table that is shown: the house's computed values or a creator's own. None while it is being read. */
  deployability?: Record<string, DeployabilityInput | DeployabilityEntry> | null;
  /** Computed from probable lineups, played matches and standings. */
  deployableValues?: Record<string, DeployabilityInput>;
  /** Given by the house editor. */
  deployabilityVarno?: Record<string, DeployabilityEntry>;
  /** By club name. */
  teamInfo?: Record<string, unknown>;
}

const initialState: SeasonState = { imported: null, selectedIS: brivoloOpt };

const { set } = settersOf<SeasonState>();

const seasonSlice = createSlice({
  name: 'season',
  initialState,
  reducers: {
    setImported: set('imported'),
    setMatches: set('matches'),
    setSeasonTeams: set('seasonTeams'),
    setSelectedSeasonTeam: set('selectedSeasonTeam'),
    setDeployability: set('deployability'),
    setDeployableValues: set('deployableValues'),
    setTeamInfo: set('teamInfo'),
    setSelectedIS: set('selectedIS'),
    setDeployabilityVarno: set('deployabilityVarno'),
  },
});

export const {
  setImported,
  setMatches,
  setSeasonTeams,
  setSelectedSeasonTeam,
  setDeployability,
  setDeployableValues,
  setTeamInfo,
  setSelectedIS,
  setDeployabilityVarno,
} = seasonSlice.actions;
export const seasonReducer = seasonSlice.reducer;
