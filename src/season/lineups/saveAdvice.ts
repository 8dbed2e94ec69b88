/*
 * Keeps a creator's advice about a player in a single entry of the day's table. Each save brings a
 * new id, and `ofEntry` swaps it for the id of the player's entry if the table has one. Both the
 * edit shown in the cache and the request pass through it, the first with the cached entries, the
 * second with entries read again where needed.
 */
import { cachedReply, readAgain } from '@/api/cachedReply';
import { generalApi } from '@/api/main/generalApi';
import { confirmedValue, editOptimistically } from '@/api/optimisticEdit';
import { savedEdits } from '@/api/savedEdits';
import { updateDraft } from '@/api/updateDraft';
import { unwrap } from '@/plain/rows';
import { uuid } from '@/platform/uuid';
import { playerRefusalText } from '@/players/refusalText';
import type { DeployabilityEntry } from '@/store/records/seasons';

/**
 * Has no `deployability_value`, so a change of advice carries no value that could replace the
 * stored one.
 */
type AdviceChange = Pick<
  DeployabilityEntry,
  'creator_id' | 'day' | 'player_id' | 'deployability_id' | 'advise'
>;
type Entries = readonly DeployabilityEntry[] | undefined;

const { getDeployability, updateDeployabilityValue } = generalApi.endpoints;

const tableOf = ({ creator_id, day }: AdviceChange) =>
  cachedReply(generalApi, getDeployability, { creator_id, day });
const ownEntry = { type: 'update_or_add', findKeys: ['deployability_id'] } as const;
const readTable = ({ creator_id, day }: AdviceChange) => readAgain(getDeployability, { creator_id, day });
const entryIn = (entries: Entries, { player_id }: AdviceChange) => unwrap(entries, 'player_id')[player_id];

/** As a change of the player's entry, if there is one: a second entry would hide what the first one says. */
function ofEntry(change: AdviceChange, entries: Entries): AdviceChange {
  // A change with id "n1" for a player whose entry is "other" goes on as "other". Without an entry
  // it keeps "n1" and adds one.
  const { deployability_id = change.deployability_id } = entryIn(entries, change) ?? {};
  return deployability_id === change.deployability_id ? change : { ...change, deployability_id };
}

const edits = savedEdits<AdviceChange>({
  name: 'advice',
  // Leaves out `deployability_id`: two saves for the same player bring different ids but concern
  // the same record.
  recordOf: ({ creator_id, day, player_id }) => `${creator_id} ${day} ${player_id}`,
  show: (change) => [
    editOptimistically(tableOf(change), (entries) =>
      updateDraft(entries, ownEntry, ofEntry(change, entries)),
    ),
  ],
  refusalText: playerRefusalText,
  async save(change, send, { isLeaving }) {
    // The table is read again only if the cached one lacks the player and `isLeaving` is not set;
    // a known entry already gives the id to write to.
    const known = confirmedValue(tableOf(change).read());
    // Another phone may have made the player's entry since.
    const entries = isLeaving || entryIn(known, change) ? known : await readTable(change);
    await send(updateDeployabilityValue.initiate(ofEntry(change, entries), { track: false }));
  },
  async isSaved(change) {
    // No entry and an entry with null advice count as the same, so advice taken back is saved in
    // either case.
    return (entryIn(await readTable(change), change)?.advise || null) === (change.advise || null);
  },
});

/** Shows a creator's advice at once and takes it back if the server refuses it. */
export function saveAdvice(change: Omit<AdviceChange, 'deployability_id'>): Promise<boolean> {
  // Made before anything is shown or sent, so that a new entry has the same id in the cache and in
  // the request.
  return edits.save({ ...change, deployability_id: uuid() });
}
