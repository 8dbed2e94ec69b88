import type { Season } from './seasons';

/** A person's leagues, the one that was changed last first. */
export function latestLeagues(leagues: Readonly<Record<string, Season>>): Season[] {
  return Object.values(leagues).sort((one, other) => timeOf(other) - timeOf(one));
}

const timeOf = ({ updated_at }: Season) => (updated_at ? Date.parse(updated_at) : 0);
