import type { PlayerWithStats } from '@/store/records/players';
import type { ProbableLineupEntry, ProbableLineups } from '@/store/records/seasons';
import { mapTeams } from '@/store/records/teams';
import { getTitolaritaPerc, type Titolarita } from '@/store/records/titolarita';
import { playersInAfrica } from '../file/playersInAfrica';
import type { PlayerTableRow } from '../table/PlayerTableRow';

export interface ProbableStatus {
  injured: boolean;
  disqualified: boolean;
  /** False while no line-ups are known. */
  titolarita: Titolarita | false;
  /** Away at the continental cup. */
  africa: boolean;
}

/** The verdicts of the house's own source that tell where the player is. */
const PLACED: Titolarita = ['titolare', 'riserva', 'injured', 'suspended'];

/** At the continental cup, unless the house's own source has placed him elsewhere. */
export function isAway(player_id: string, verdict: Titolarita[number]): boolean {
  return playersInAfrica.includes(player_id) && !PLACED.includes(verdict);
}

/** What each source says of a player, in their fixed order. */
export function verdictsOf(entry: ProbableLineupEntry | null | undefined): Titolarita {
  return [
    entry?.revidazurid_state,
    entry?.gazzetta_state,
    entry?.sky_state,
    entry?.corriere_state,
    entry?.mediaset_state,
    entry?.vrenno_state,
  ];
}

/** What the probable line-ups say of a player. */
export function getPlayerProbabili(
  { player_id, team_name_short }: Pick<PlayerWithStats, 'player_id' | 'team_name_short'>,
  lineups: ProbableLineups | null | undefined,
): ProbableStatus {
  if (!lineups || Object.keys(lineups).length === 0) {
    return { injured: false, disqualified: false, titolarita: false, africa: false };
  }
  const club = lineups[mapTeams[team_name_short] ?? ''];
  const entryIn = (entries: readonly (ProbableLineupEntry | null)[] = []) =>
    entries.find((entry) => entry?.player_id === player_id);
  const injured = entryIn(club?.injured);
  const suspended = entryIn(club?.suspended);
  const entry = entryIn(club?.starters) ?? entryIn(club?.substitutes) ?? injured ?? suspended;
  return {
    injured: Boolean(injured),
    disqualified: Boolean(suspended),
    titolarita: verdictsOf(entry),
    africa: playersInAfrica.includes(player_id),
  };
}

/**
 * Tells who stands in no club's probable line-up although that of his own is known. A club with an empty place, or
 * whose reserves nobody names, says nothing of those who are missing.
 */
export function unlistedTest(lineups: ProbableLineups = {}) {
  const listed = new Set(
    Object.values(lineups)
      .flatMap(({ starters, substitutes, injured, suspended }) => [
        ...starters,
        ...substitutes,
        ...injured,
        ...suspended,
      ])
      .map((entry) => entry?.player_id),
  );
  return ({ player_id, team_name_short }: Pick<PlayerWithStats, 'player_id' | 'team_name_short'>) => {
    const club = lineups[mapTeams[team_name_short] ?? ''];
    const isKnown = [club?.starters, club?.substitutes].every(
      (places) => places?.length && places.every(Boolean),
    );
    return isKnown && !listed.has(player_id);
  };
}

/** The same as tables show it. */
export function probableFields(
  player: Pick<PlayerWithStats, 'player_id' | 'team_name_short'>,
  lineups: ProbableLineups | null | undefined,
): Pick<PlayerTableRow, 'isInjured' | 'isDisqualified' | 'isAfrica' | 'titolarita' | 'titolaritaPercentage'> {
  const { injured, disqualified, titolarita } = getPlayerProbabili(player, lineups);
  return {
    isInjured: injured,
    isDisqualified: disqualified,
    isAfrica: isAway(player.player_id, titolarita ? titolarita[0] : undefined),
    titolarita,
    titolaritaPercentage: getTitolaritaPerc(titolarita || undefined),
  };
}
