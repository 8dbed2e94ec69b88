import { changeLeague } from './changeLeague';
import type { LeagueAddress } from './notifyRooms';
import { type SettingsEdits, settingsFields } from './settings';

/**
 * Sends only what somebody has changed, so that what another phone has changed meanwhile stays. Rejects unless it was
 * saved.
 */
export const saveSettings = (league: LeagueAddress, edits: SettingsEdits): Promise<void> =>
  changeLeague(league, { type: 'fantaleague', ...settingsFields(edits) });
