import type { RoleGroup, Simulation, SimulationSlot } from '@/store/records/strategies';

/** The places of a full squad. A list holds more where an auction's team has bought more. */
export const minPosPerRole: Readonly<Record<RoleGroup, number>> = { P: 3, D: 8, C: 8, T: 5, A: 6 };

const emptySlots = (count: number): SimulationSlot[] => Array.from({ length: count }, () => ({}));

export const dumbSimulation = (): Simulation => ({
  P: emptySlots(minPosPerRole.P),
  D: emptySlots(minPosPerRole.D),
  C: emptySlots(minPosPerRole.C),
  T: emptySlots(minPosPerRole.T),
  A: emptySlots(minPosPerRole.A),
});
