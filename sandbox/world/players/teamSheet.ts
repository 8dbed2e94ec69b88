/*
 * Turns a list of available players into a match-day team: it picks a formation, fills it with the
 * players in best form, may send one off, then makes the changes. Every choice draws from the one
 * `random` passed in, so the same seed and the same list give the same team. Reordering the draws
 * would change every team that follows from a seed.
 */
import { rolesMapFlat } from '@/players/roles/roles';
import type { ClassicRole } from '@/store/records/players';
import { pick } from './draws';
import { type Appearance, newPerformance } from './performance';
import type { WorldPlayer } from './squad';

const formations: Record<ClassicRole, number>[] = [
  { P: 1, D: 4, C: 3, A: 3 },
  { P: 1, D: 4, C: 4, A: 2 },
  { P: 1, D: 3, C: 5, A: 2 },
  { P: 1, D: 3, C: 4, A: 3 },
];
const chanceOfRedCard = 0.09;

/**
 * Keepers are left out of both red cards and substitutions.
 */
const isOutfield = ({ player }: Appearance) => player.role !== 'P';
const staysOn = ({ performance }: Appearance) => performance.sub_out === null;

function appear(player: WorldPlayer, state: 'titolare' | 'entrato'): Appearance {
  return { player, performance: newPerformance(state) };
}

/** Eleven who start and those who come on for them, with the minutes of their changes. */
export function fieldTeam(available: readonly WorldPlayer[], random: () => number): Appearance[] {
  const countOf = (role: ClassicRole) => available.filter((player) => player.role === role).length;
  const possible = formations.filter((formation) =>
    rolesMapFlat.every((role) => countOf(role) >= formation[role]),
  );
  // With too few players for every formation, one is drawn all the same and the eleven comes out
  // short.
  const formation = pick(possible.length > 0 ? possible : formations, random);
  // Form is drawn once per player before sorting, so comparisons stay consistent. The draw adds
  // less than 0.15: a quality of 0.6 can overtake 0.7, but not 0.8.
  const byForm = available
    .map((player) => ({ player, form: player.quality + 0.15 * random() }))
    .sort((a, b) => b.form - a.form)
    .map(({ player }) => player);
  const starting = rolesMapFlat.flatMap((role) =>
    byForm.filter((player) => player.role === role).slice(0, formation?.[role]),
  );
  const bench = byForm.filter((player) => player.role !== 'P' && !starting.includes(player));
  const eleven = starting.map((player) => appear(player, 'titolare'));

  const sentOff = random() < chanceOfRedCard && pick(eleven.filter(isOutfield), random);
  if (sentOff) {
    sentOff.performance.esp = 1;
    // From minute 25 to 89. Setting `sub_out` also keeps `staysOn` from choosing him for a change
    // later.
    sentOff.performance.sub_out = 25 + Math.floor(65 * random());
  }

  const substitutes: Appearance[] = [];
  const changes = 3 + Math.floor(3 * random());
  // Three to five changes, each in a minute from 46 to 88. Substitutes never join `eleven`, so
  // none of them is taken off again.
  while (substitutes.length < changes) {
    const tired = pick(eleven.filter(isOutfield).filter(staysOn), random);
    // The bench is still sorted by form, so this finds the best player of the same role, or else
    // the best of any.
    const fresh = bench.find(({ role }) => role === tired?.player.role) ?? bench[0];
    if (!tired || !fresh) break;
    bench.splice(bench.indexOf(fresh), 1);
    const minute = 46 + Math.floor(43 * random());
    tired.performance.sub_out = minute;
    const substitute = appear(fresh, 'entrato');
    substitute.performance.sub_in = minute;
    substitutes.push(substitute);
  }
  return [...eleven, ...substitutes];
}
