import type { MantraRole } from '@/store/records/players';
import type { PlaceCounters } from '../modules/mantraPlaceCounters';

interface TakenPlace {
  /** What room is left. */
  counters: PlaceCounters;
  /** The roles that the place accepted, `role` first. */
  ruoliOccupati: MantraRole[];
}

/** Uses up the first place that is left to a role, which leaves less room to those who share it. */
export function takePlace(counters: PlaceCounters, role: MantraRole): TakenPlace {
  const sharing = (counters[role]?.dependencies?.[0] ?? []).filter((other) => counters[other]);
  const left = { ...counters };
  takeRoom(left, role, 0);
  for (const other of sharing) {
    const entry = left[other]?.dependencies?.findIndex((roles) => roles.includes(role));
    takeRoom(left, other, entry);
  }
  return { counters: left, ruoliOccupati: [role, ...sharing] };
}

function takeRoom(
  counters: Partial<Record<MantraRole, PlaceCounters[MantraRole]>>,
  role: MantraRole,
  entry: number | undefined,
): void {
  const { value = 0, dependencies } = counters[role] ?? {};
  if (value > 1) {
    counters[role] = { value: value - 1, dependencies: dependencies?.filter((_, index) => index !== entry) };
  } else {
    delete counters[role];
  }
}
