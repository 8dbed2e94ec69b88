/*
 * Turns saved renewals and the club's present state into records that a card can draw, and works
 * out what can still be renewed. Structures and players get their prices in different ways, but
 * both end in the same record shape. renewalRecord lays such a record over a saved slot, while the
 * two renewable functions start from the club and leave out the kinds that the slots already hold.
 * Nothing here changes its input.
 */
import type { BRVConfirmation } from '@/api/game/challenges';
import type { StructureLevel } from '@/api/game/structures';
import type { CardPlayer } from '@/lineup/card/CardPlayer';
import type { BRVRosterEntry, BRVUserItem, StructureType } from '@/store/records/game';
import type { GamePlayers } from '../../core/gamePlayers';
import { structurePicture } from '../../shared/gamePictures';
import { ownedStructure } from '../../shared/ownedStructure';
import { releasePrice } from '../../shared/playerPrices';
import { header, isStructureType } from '../../shared/structureTexts';

/** What a renewal is worth and looks like depends on these. */
export interface Club {
  /**
   * Looked up by player id, also for somebody who is no longer in the roster.
   */
  players: GamePlayers;
  roster: readonly BRVRosterEntry[];
  items: readonly BRVUserItem[];
  levels: Record<StructureType, readonly StructureLevel[]>;
}

export type RenewalRecord = BRVConfirmation & CardPlayer & { level?: number; dif_fvm?: number };

/** The yearly cost of the levels that the manager has bought, up to the given one. */
export function calculateStructureRecurringPrice(levels: readonly StructureLevel[], upTo: number): number {
  // A level counts as bought when it has users. With yearly costs of 2, 4 and 6 and the third
  // level not bought, an upTo of 3 still gives 2 + 4 = 6.
  const bought = levels.filter(({ level, users }) => users?.length && level <= upTo);
  return bought.reduce((sum, { recurring_price = 0 }) => sum + recurring_price, 0);
}

/**
 * A structure that the manager does not own gets level 0, which renewableStructures relies on to
 * drop it. The type serves as the id too.
 */
function structureRecord(type: StructureType, { items, levels }: Club): RenewalRecord {
  const item = ownedStructure(items, type);
  const level = item?.category?.level ?? 0;
  const price = calculateStructureRecurringPrice(levels[type], level);
  const name = header[type].short;
  const image = structurePicture(type, item?.item_id);
  return { type, object_id: type, level, name, image, renew: price, actual_fvm: price, fvm: price };
}

function playerRecord(player_id: string, { players, roster }: Club): RenewalRecord {
  const entry = roster.find((one) => one.player_id === player_id);
  const player = players[player_id];
  const record = { ...player, type: 'player' as const, object_id: player_id, player_id };
  // Out of the roster there is no price to work out. The price keys are left out here, so that
  // renewalRecord can keep the saved ones.
  if (!entry) return record;
  const paid = entry.start_price ?? 0;
  const fvm = releasePrice(player?.fvm ?? undefined, entry.price_discount);
  return {
    ...record,
    renew: paid,
    actual_fvm: paid,
    fvm,
    dif_fvm: fvm === undefined ? undefined : fvm - paid,
  };
}

/** With what is known of it now laid over what was saved. */
export function renewalRecord(saved: BRVConfirmation, club: Club): RenewalRecord {
  const { type, object_id, renew } = saved;
  const known = isStructureType(type) ? structureRecord(type, club) : playerRecord(object_id, club);
  // Later spreads win. For a saved renew of 33, a player outside the roster keeps 33 for both
  // prices, and one in the roster with a start price of 10 gets 10 for both.
  return { actual_fvm: renew, ...saved, ...known };
}

/**
 * All structures share one kind, so they compete for a single place. A player who is not known is
 * a kind of his own by his id and blocks no role.
 */
export const renewalKind =
  ({ players }: Pick<Club, 'players'>) =>
  ({ type, object_id }: BRVConfirmation) =>
    isStructureType(type) ? 'structure' : (players[object_id]?.role ?? object_id);

/** Whom the manager can still renew, the dearest first. */
export function renewablePlayers(slots: readonly (BRVConfirmation | null)[], club: Club): RenewalRecord[] {
  // Empty slots give null here, which matches no role.
  const kinds = slots.map((slot) => slot && renewalKind(club)(slot));
  return club.roster
    .map(({ player_id }) => playerRecord(player_id, club))
    .filter(({ role }) => role && role !== 'P' && !kinds.includes(role))
    .sort((one, other) => (other.renew ?? 0) - (one.renew ?? 0));
}

const order = ['stadium', 'youth', 'hq'] as const;

/** What he can still renew besides. */
export function renewableStructures(
  slots: readonly (BRVConfirmation | null)[],
  club: Club,
): (RenewalRecord & { type: StructureType })[] {
  if (slots.some((slot) => slot && isStructureType(slot.type))) return [];
  return order.map((type) => ({ ...structureRecord(type, club), type })).filter(({ level }) => level);
}
