import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import type { ClassicRole, MantraRole } from '@/store/records/players';
import type { PlayersById } from '../best/arrangeMantra';
import { buildBestMantra } from '../best/buildBestMantra';
import type { LineupCriterion } from '../best/LineupPlayer';
import type { FormationModule, PitchLine } from '../modules/pitchLines';
import { bestFirst, bestOfLines } from './bestPlayers';
import { lineOf } from './modulesOf';
import { isList, known, type PitchPlayers, type PitchUse } from './PitchUse';

export interface PitchPlace {
  /** What the place asks for or its player is, such as "W/E". */
  role: string;
  player?: PlayerTableRow;
  /** In the manager game's lineup of 25, with the role that may stand there. */
  position?: number;
  classicRole?: ClassicRole;
}

export interface PitchRow {
  line: PitchLine;
  places: readonly PitchPlace[];
}

interface PitchContent {
  players?: PitchPlayers | null;
  /** By `player_id`: the roles in which a mantra squad may be fielded. */
  playersList?: PlayersById;
  /** By what the best of a squad are chosen; without it by the order in which they come. */
  criterion?: LineupCriterion;
  /** Players show their mantra roles on a classic pitch. */
  isStrategyMantra?: boolean;
  /** Free places name the role first that they prefer. */
  filterPlayers?: boolean;
}

/** In this order players are taken: who stands further forward in a row of his own goes there. */
const lines: readonly PitchLine[] = ['P', 'A', 'T', 'C', 'E', 'D'];

/** Who stands in which place; lines without places are left out. */
export function pitchRows(use: PitchUse, module: FormationModule, content: PitchContent): PitchRow[] {
  const placesOf = fillerOf(use, module, content);
  return lines.flatMap((line) => {
    const places = placesOf(line);
    return places.length > 0 ? { line, places } : [];
  });
}

type Filler = (line: PitchLine) => PitchPlace[];

function fillerOf(use: PitchUse, module: FormationModule, content: PitchContent): Filler {
  if (use.mode === 'manager') return managerFiller(use, module, content);
  if (use.isMantra && !use.formazioneTipo) return mantraFiller(use, module, content);
  return lineFiller(use, module, content);
}

/** Whose list of players a classic line draws from. */
const classicRoles: Readonly<Record<PitchLine, ClassicRole>> = {
  P: 'P',
  D: 'D',
  E: 'D',
  C: 'C',
  T: 'C',
  A: 'A',
};

function managerFiller(use: PitchUse, module: FormationModule, { players }: PitchContent): Filler {
  const lineup = isList(players) ? players : [];
  return (line) => {
    const role = classicRoles[line];
    return (lineOf(use, module, line)?.serving ?? []).map((position) => ({
      role,
      classicRole: role,
      position,
      player: lineup[position] ?? undefined,
    }));
  };
}

function mantraFiller(
  use: PitchUse,
  module: FormationModule,
  { players, playersList = {}, criterion, filterPlayers = true }: PitchContent,
): Filler {
  const squad = isList(players) ? bestFirst(players, criterion) : [];
  const lineup = buildBestMantra(squad, playersList, true, module, criterion);
  const waiting = new Map<string, PlayerTableRow[]>(
    Object.entries(lineup ?? {}).map(([role, placed]) => [role, [...placed]]),
  );
  return (line) =>
    (lineOf(use, module, line)?.positions ?? []).map((accepted) => {
      const role = accepted.find((candidate) => waiting.get(candidate)?.length);
      if (role) return { role, player: waiting.get(role)?.shift() };
      return { role: joined(filterPlayers ? accepted : [...accepted].reverse()) };
    });
}

function lineFiller(use: PitchUse, module: FormationModule, content: PitchContent): Filler {
  const isFixed = use.formazioneTipo || use.classicTipo;
  const given = isList(content.players) ? {} : (content.players ?? {});
  const byLine = isFixed ? given : bestOfLines(given, content.criterion);
  const placed = new Set<PlayerTableRow>();

  function candidates(line: PitchLine): PlayerTableRow[] {
    if (!isFixed) return known(byLine[classicRoles[line]]).filter((player) => !placed.has(player));
    const own = known(byLine[line]);
    // Its wide players stand behind the forwards: sources disagree on the line they belong to.
    return module === '3-3-2-2' && line === 'T' ? [...own, ...known(byLine.E)] : own;
  }
  return (line) => {
    const count = lineOf(use, module, line)?.n ?? 0;
    const players = candidates(line).slice(0, count);
    return Array.from({ length: count }, (_, index) => {
      const player = players[index];
      if (!player) return { role: line };
      placed.add(player);
      return { role: content.isStrategyMantra ? joined(player.mantra_roles) : player.role, player };
    });
  };
}

const joined = (roles: readonly MantraRole[]) => roles.join('/');
