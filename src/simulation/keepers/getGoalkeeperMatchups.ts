import type { CalendarMatch } from '@/store/records/matches';
import type { ClubGuide } from '@/store/records/strategies';
import { activeTeams, mapTeams, type TeamCode } from '@/store/records/teams';
import { getDifficultyLevel } from './difficulty';
import { fixturesOf, starsIn } from './fixtures';
import { getPairingIndex } from './pairingIndex';

export interface MatchupColumn {
  /** "team" heads the rows' names. */
  id: 'team' | TeamCode;
  label: string;
}

/** A club's pairing index with each club, by the other one's code. */
export interface MatchupRow {
  team: string;
  id: TeamCode;
  [partner: TeamCode]: string;
}

/** The pairing index of every two clubs, and of each alone where it meets itself. */
export function getGoalkeeperMatchups(calendar: readonly CalendarMatch[], ratings: readonly ClubGuide[]) {
  const starsOf = starsIn(ratings);
  const clubs = activeTeams
    .flatMap((code) => {
      const name = mapTeams[code];
      if (!name) return [];
      return {
        code,
        name,
        rivals: fixturesOf(name, calendar).map(({ rivalTeam }) => starsOf(rivalTeam, 'attack')),
      };
    })
    .sort((one, other) => (one.name < other.name ? -1 : 1));

  const columns: MatchupColumn[] = [
    { id: 'team', label: '' },
    ...clubs.map(({ code, name }) => ({ id: code, label: name })),
  ];
  const rows = clubs.map(({ code, name, rivals }) => {
    const row: MatchupRow = { team: name, id: code };
    for (const partner of clubs) row[partner.code] = String(pairingIndexOf(rivals, partner.rivals));
    return row;
  });
  return { columns, rows };
}

/** Of two clubs by the attacks that they meet, day by day. */
function pairingIndexOf(rivals: readonly number[], partnersRivals: readonly number[]): number {
  const days = Math.min(rivals.length, partnersRivals.length);
  const easiest = rivals.slice(0, days).map((attack, day) => Math.min(attack, partnersRivals[day] ?? attack));
  return getPairingIndex(easiest.map(getDifficultyLevel));
}
