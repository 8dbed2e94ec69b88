import { deepEqual } from 'fast-equals';
import type { PlayersById } from '@/modules/shared/asta/selectors';
import { amountOf, percentageOf, plannedPrice as priceOf } from '@/plain/percentages';
import type { MantraRole, RuleSet } from '@/store/records/players';
import type { PlayerStrategy, RoleGroup, Simulation, SimulationSlot } from '@/store/records/strategies';
import { tierField } from '@/strategy/playerTier';

/** What a squad's players are known by, and what the strategy plans for them. */
export interface Planning {
  players: PlayersById;
  entries: Readonly<Record<string, PlayerStrategy | undefined>>;
  /** The strategy's, in which every price of a squad counts, also in the auction room. */
  credits: number;
}

/** A slot without absent members, so that two slots that mean the same are equal. */
export function soundSlot(slot: SimulationSlot | null | undefined): SimulationSlot {
  return Object.fromEntries(Object.entries(slot ?? {}).filter(([, value]) => value != null));
}

export const isEmpty = (slot: SimulationSlot) => Object.keys(soundSlot(slot)).length === 0;

/**
 * A place whose player has got another role since, without him, as if he had left the league. Whom the team has bought
 * stays where the auction has put him.
 */
export function withoutMisplaced(
  slot: SimulationSlot,
  group: RoleGroup,
  players: PlayersById,
): SimulationSlot {
  const player = players[slot.entry ?? ''];
  if (!player || player.role === group || slot.blocked) return slot;
  const { entry: _, type: __, ...place } = slot;
  return place;
}

/** In whole credits. */
export const plannedPrice = (
  player_id: string,
  { entries, credits }: Pick<Planning, 'entries' | 'credits'>,
) => priceOf(entries[player_id], credits);

/** A player as the strategy plans him. */
export function slotOf(player_id: string, planning: Planning): SimulationSlot {
  const { fascia, fascia_second, fascia_third } = planning.entries[player_id] ?? {};
  const price = plannedPrice(player_id, planning);
  return soundSlot({ entry: player_id, type: 'player', price, fascia, fascia_second, fascia_third });
}

/** With one decimal. */
export const shareOf = ({ price = 0 }: SimulationSlot, credits: number) =>
  Math.round(percentageOf(price, credits) * 10) / 10;

export const withPrice = ({ price: _, ...slot }: SimulationSlot, price: number): SimulationSlot =>
  Math.trunc(price) ? { ...slot, price: Math.trunc(price) } : slot;

/** A share is shown rounded: if it is confirmed as it was, the price stays too. */
export const withShare = (slot: SimulationSlot, share: number, credits: number): SimulationSlot =>
  share === shareOf(slot, credits) ? slot : withPrice(slot, amountOf(share, credits));

/** In a mantra squad a player's tier depends on the role that he is to play. */
function tierFieldOf({ entry, role }: SimulationSlot, players: PlayersById, type: RuleSet | undefined) {
  const player = entry === undefined ? undefined : players[entry];
  return type === 'mantra' && player && role ? tierField(role, player.mantra_roles) : 'fascia';
}

/** 0 for none. */
export function tierShown(slot: SimulationSlot, { players, entries }: Planning, type?: RuleSet): number {
  const field = tierFieldOf(slot, players, type);
  const planned = type === 'mantra' && slot.entry ? entries[slot.entry]?.[field] : 0;
  return slot[field] || planned || 0;
}

export const withTier = (slot: SimulationSlot, tier: number, players: PlayersById, type?: RuleSet) =>
  soundSlot({ ...slot, [tierFieldOf(slot, players, type)]: tier || undefined });

/** Any other text than a role takes the role away. */
export const withRole = (slot: SimulationSlot, role: string, roles: readonly MantraRole[]) =>
  soundSlot({ ...slot, role: roles.find((known) => known === role) });

/** A slot that a dialog was opened for. Until the answer comes, a purchase may move the player to another place. */
export interface AskedSlot {
  group: RoleGroup;
  place: number;
  entry?: string;
}

/** Changes the slot that was asked about, wherever it is by now. Without it, or if nothing changes, gives nothing. */
export function withAnswer(
  squad: Simulation,
  { group, place, entry }: AskedSlot,
  edit: (slot: SimulationSlot) => SimulationSlot,
  isLocked: (slot: SimulationSlot) => boolean,
): Simulation | undefined {
  const slots = squad[group];
  const isAsked = (slot: SimulationSlot | undefined) => slot && slot.entry === entry && !isLocked(slot);
  const elsewhere = entry === undefined ? -1 : slots.findIndex(isAsked);
  const index = isAsked(slots[place]) ? place : elsewhere;
  const slot = slots[index];
  if (!slot) return undefined;
  const edited = edit(slot);
  if (deepEqual(edited, slot)) return undefined;
  return { ...squad, [group]: slots.map((other, at) => (at === index ? edited : other)) };
}
