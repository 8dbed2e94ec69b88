import type { ClassicRole, PlayerWithStats } from '@/store/records/players';
import { classicActiveModules } from '../modules/classicModules';
import type { FormationModule } from '../modules/pitchLines';

/** The `player_id`s by place: eleven starters, then the bench in the order in which it comes on. */
export type Lineup = readonly (string | null | undefined)[];

export type Records = Readonly<
  Record<string, Pick<PlayerWithStats, 'role' | 'team_name_short' | 'gamestats'> | undefined>
>;

/** Who scores: the goalkeeper, defenders, midfielders and forwards, with "riserva" where nobody came on. */
export interface PlayingEleven {
  formation: FormationModule;
  playingPlayers: string[];
}

interface Scoring {
  formation: FormationModule;
  /** Formations that may not come back. */
  formationsLeft: readonly FormationModule[];
  /** Lines, from 0 for the goalkeeper to 3, for whose sake the formation does not change. */
  excludedLines: readonly number[];
  lineup: Lineup;
  /** The role of each place's player; nothing for one who did not play. */
  roles: readonly (ClassicRole | undefined)[];
  /**
   * Whether a place whose substitute would be one too many is settled as an official reserve. Otherwise the
   * formation may change to fill it.
   */
  settlesForReserves: boolean;
}

const RESERVE = 'riserva';
const STARTERS = 11;
const MOST_SUBSTITUTIONS = 5;
const lines: readonly ClassicRole[] = ['P', 'D', 'C', 'A'];

/** Substitutes come on role by role; a line that stays short may give a place to another one. */
export function scoringEleven({
  formation,
  formationsLeft,
  excludedLines,
  ...match
}: Scoring): PlayingEleven {
  const left = [...formationsLeft];
  const excluded = [...excludedLines];
  let current = formation;
  while (true) {
    const { playingPlayers, shortLines } = fillLines(current, match);
    const short = shortLines.find((line) => !excluded.includes(line));
    if (short === undefined) return { formation: current, playingPlayers };
    const next = waitingRoles(match, playingPlayers, short)
      .map((role) => movePlace(current, lines[short], role))
      .find((changed) => classicActiveModules.includes(changed));
    if (!next) excluded.push(short);
    else if (left.includes(next)) return { formation: current, playingPlayers };
    else {
      left.push(current);
      current = next;
    }
  }
}

type Match = Pick<Scoring, 'lineup' | 'roles' | 'settlesForReserves'>;

function fillLines(
  formation: FormationModule,
  { lineup, roles, settlesForReserves }: Match,
): { playingPlayers: string[]; shortLines: number[] } {
  const playingPlayers: string[] = [];
  const shortLines: number[] = [];
  let substitutions = 0;
  for (const [line, count] of [1, ...formation.split('-').map(Number)].entries()) {
    const end = playingPlayers.length + count;
    for (const [place, player] of lineup.entries()) {
      if (playingPlayers.length === end) break;
      if (!player || roles[place] !== lines[line] || playingPlayers.includes(player)) continue;
      if (place >= STARTERS) substitutions += 1;
      if (place < STARTERS || substitutions <= MOST_SUBSTITUTIONS) playingPlayers.push(player);
      else if (settlesForReserves) playingPlayers.push(RESERVE);
    }
    if (playingPlayers.length < end) shortLines.push(line);
    while (playingPlayers.length < end) playingPlayers.push(RESERVE);
  }
  return { playingPlayers, shortLines };
}

/** The roles of the bench players who could still come on outside the short line, the first ones first. */
function waitingRoles(
  { lineup, roles }: Match,
  playingPlayers: readonly string[],
  short: number,
): ClassicRole[] {
  const waiting = roles.filter(
    (role, place) =>
      place >= STARTERS &&
      role !== 'P' &&
      role !== lines[short] &&
      !playingPlayers.includes(lineup[place] ?? ''),
  );
  return [...new Set(waiting)].filter((role) => role !== undefined);
}

function movePlace(
  formation: FormationModule,
  from: ClassicRole | undefined,
  to: ClassicRole,
): FormationModule {
  const change = (line: ClassicRole | undefined) => Number(line === to) - Number(line === from);
  return formation
    .split('-')
    .map((count, index) => Number(count) + change(lines[index + 1]))
    .join('-');
}
