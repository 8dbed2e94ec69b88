import { readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { readLeague } from '../records/readLeague';
import { changeLeague } from './changeLeague';
import { olderRosterFields } from './olderRosterFields';
import { type SettingsEdits, settingsFields, settingsOf } from './settings';

/**
 * The service takes all rules of the auction at once. They are read right before, so that what another phone has
 * changed meanwhile stays. Rejects unless they were saved.
 */
export async function saveSettings(fantaleague_id: string, edits: SettingsEdits): Promise<void> {
  const league = await readAgain(generalApi.endpoints.getFantaleague, { fantaleague_id });
  const { auction_running, max_purchases_per_player } = readLeague(league);
  await changeLeague(league, {
    type: 'fantaleague',
    ...settingsFields({ ...settingsOf(league), ...edits }),
    ...olderRosterFields(league),
    auction_running,
    max_purchases_per_player,
  });
}
