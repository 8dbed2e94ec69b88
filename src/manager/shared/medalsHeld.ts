import type { BRVMedal } from '@/api/game/structures';

export const medalsHeld = (medals: readonly BRVMedal[]): number =>
  medals.filter(({ achieved }) => achieved).length;
