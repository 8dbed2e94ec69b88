import { format } from 'date-fns/format';
import { draftOf, type SettingsDraft, startingDraft } from '@/modules/native/asta/settingsForm';
import { defaultRosterSettings } from '@/modules/shared/asta/league/defaultRosterSettings';
import { settingsOf } from '@/modules/shared/asta/league/settings';
import type { PlayerSet, RuleSet } from '@/store/records/players';

export interface NewTeam {
  /** From 1, until the services give the team an id. */
  fantateam_id: number;
  fantateam_name: string;
  max_credits: number;
}

/** What the person says about the auction to create. */
export interface NewAuction {
  fantaleague_name: string;
  asta_type: RuleSet;
  players_list: PlayerSet;
  teams: readonly NewTeam[];
  settings: SettingsDraft;
}

const usualCount = 8;
const usualCredits = 500;

const newTeam = (fantateam_id: number): NewTeam => ({
  fantateam_id,
  fantateam_name: fantateam_id === 1 ? 'Nome del tuo team' : `Team #${fantateam_id}`,
  max_credits: usualCredits,
});

/** The last teams go first. */
export const withCount = (teams: readonly NewTeam[], count: number): NewTeam[] =>
  Array.from({ length: count }, (_, place) => teams[place] ?? newTeam(place + 1));

export const proposedAuction = (): NewAuction => ({
  fantaleague_name: `Asta ${format(new Date(), 'dd/MM/yyyy')}`,
  asta_type: 'classic',
  players_list: 'serie-a',
  teams: withCount([], usualCount),
  settings: draftOf(settingsOf({ fantaleague_id: '' })),
});

/** The roster rule of one league type makes no sense in the other. */
export const withType = ({ settings, ...auction }: NewAuction, asta_type: RuleSet): NewAuction => ({
  ...auction,
  asta_type,
  settings: {
    ...settings,
    roster: startingDraft(defaultRosterSettings(asta_type).number_of_players_selection),
  },
});
