import { deepEqual } from 'fast-equals';
import type { AuctionSettings, SettingsEdits } from '@/modules/shared/asta/league/settings';
import { type RosterDraft, rosterDraftOf, rosterOf } from './rosterDraft';

/** The rules of an auction while a form edits them. */
export interface SettingsDraft extends Omit<AuctionSettings, 'roster'> {
  roster: RosterDraft;
}

export const draftOf = ({ roster, ...settings }: AuctionSettings): SettingsDraft => ({
  ...settings,
  roster: rosterDraftOf(roster),
});

/** Those of the edits that say something else than the league does: a value can be changed back. */
export function changesIn(edits: Partial<SettingsDraft>, league: SettingsDraft): Partial<SettingsDraft> {
  const names = Object.keys(edits) as (keyof SettingsDraft)[];
  const changed = names.filter((name) => !deepEqual(edits[name], league[name]));
  return Object.fromEntries(changed.map((name) => [name, edits[name]]));
}

/** The edits as the services take them. Their roster has to be without a problem. */
export const editsOf = ({ roster, ...edits }: Partial<SettingsDraft>): SettingsEdits => ({
  ...edits,
  ...(roster && { roster: rosterOf(roster) }),
});
