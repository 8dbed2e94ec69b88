import { deepEqual } from 'fast-equals';
import type { PlayersById } from '@/modules/shared/asta/selectors';
import type { Purchase, TeamSummary } from '@/store/records/auctions';
import type { RoleGroup, Simulation, SimulationSlot } from '@/store/records/strategies';
import { dumbSimulation, minPosPerRole } from '../squad/simulation';
import { isEmpty, type Planning, slotOf, soundSlot, withoutMisplaced } from './slots';

function eachGroup(slotsOf: (group: RoleGroup) => SimulationSlot[]): Simulation {
  return { P: slotsOf('P'), D: slotsOf('D'), C: slotsOf('C'), T: slotsOf('T'), A: slotsOf('A') };
}

/** A squad as the services, other versions of the app or this device have kept it. */
export function readSquad(saved: Partial<Simulation> | null | undefined): Simulation | undefined {
  if (!saved) return undefined;
  const empty = dumbSimulation();
  return eachGroup((group) => {
    const slots = saved[group];
    return Array.isArray(slots) ? slots.map(soundSlot) : empty[group];
  });
}

/** The squad that an earlier version left on the device, where slots do not say what they hold. */
export function readLegacySquad(legacy: Partial<Simulation>, players: PlayersById): Simulation | undefined {
  const squad = readSquad(legacy);
  return (
    squad &&
    eachGroup((group) =>
      squad[group].map((slot) =>
        slot.entry ? { ...slot, type: players[slot.entry] ? 'player' : 'string' } : slot,
      ),
    )
  );
}

/** A squad that may have changed elsewhere, with what one edit has made of the places it knew. */
export const withChanges = (squad: Simulation, before: Simulation, after: Simulation): Simulation =>
  eachGroup((group) => {
    const known = after[group].map((slot, place) =>
      deepEqual(slot, before[group][place]) ? (squad[group][place] ?? slot) : slot,
    );
    return [...known, ...squad[group].slice(Math.max(known.length, before[group].length))];
  });

/** The squad of a classic strategy with only those who play in the role of their place. */
export const inTheirRoles = (squad: Simulation, players: PlayersById): Simulation =>
  eachGroup((group) => squad[group].map((slot) => withoutMisplaced(slot, group, players)));

/** As many places as there were, with nobody in them. */
export const emptied = (squad: Simulation): Simulation => eachGroup((group) => squad[group].map(() => ({})));

export const isLocked = (slot: SimulationSlot) => slot.blocked === true;

/**
 * The squad in the auction room: whom the team has bought stands locked in front, and the plan keeps the other
 * places. Made of its own result, it comes out the same.
 */
export function withPurchases(
  plan: Simulation,
  { fantateam_id, positions }: Pick<TeamSummary, 'fantateam_id' | 'positions'>,
  purchases: readonly Purchase[],
  planning: Planning,
): Simulation {
  const isTeam = (id: string | null | undefined) => Boolean(id) && id !== 'no_one';
  const sold = purchases.filter((purchase) => isTeam(purchase.fantateam_id));
  const own = new Set(sold.filter((one) => one.fantateam_id === fantateam_id).map((one) => one.player_id));
  const others = new Set(sold.map(({ player_id }) => player_id).filter((player_id) => !own.has(player_id)));

  return eachGroup((group) => {
    const bought = (positions[group] ?? []).map(({ player_id }) =>
      player_id && planning.players[player_id] ? lockedSlot(player_id, planning) : undefined,
    );
    const planned = plan[group];
    const isOwn = ({ entry = '' }: SimulationSlot) => own.has(entry);
    // The sale was corrected: he was never part of the plan.
    const isCorrected = (slot: SimulationSlot) => isLocked(slot) && others.has(slot.entry ?? '');
    const displaced = planned.filter(
      (slot, place) => bought[place] && !isEmpty(slot) && !isOwn(slot) && !isCorrected(slot),
    );
    return Array.from({ length: Math.max(minPosPerRole[group], bought.length) }, (_, place) => {
      const locked = bought[place];
      if (locked) return locked;
      const slot = planned[place] ?? {};
      const kept = isOwn(slot) ? displaced.shift() : isCorrected(slot) ? undefined : slot;
      return kept && !isEmpty(kept) ? { ...kept, blocked: false } : {};
    });
  });
}

function lockedSlot(player_id: string, planning: Planning): SimulationSlot {
  const { entry, type, price, fascia } = slotOf(player_id, planning);
  return soundSlot({ entry, type, price, fascia, blocked: true });
}
