import { settings } from '@/settings';
import type { Purchase } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import type { StoredLeague } from '../state/auctions';
import { type WorldPlayer, worldPlayers } from './players';
import { seededId, seededRandom, shuffled } from './random';
import { lastDay } from './season';

export interface RosterPlace {
  player_id: string;
  price: number;
}

const placesOfRole: [ClassicRole, number][] = [
  ['P', 3],
  ['D', 8],
  ['C', 8],
  ['A', 6],
];

/** Each costs at least a credit; the rest of what the team spends goes by the players' worth. */
function priced(squad: WorldPlayer[], credits: number, random: () => number): RosterPlace[] {
  const toShare = credits * (0.92 + 0.08 * random()) - squad.length;
  const worth = squad.reduce((sum, { fvm }) => sum + fvm, 0);
  return squad.map(({ player_id, fvm }) => ({ player_id, price: 1 + Math.floor((toShare * fvm) / worth) }));
}

/** The full squads of up to 20 teams, no player in two of them. The same name gives the same squads. */
export function dealRosters(name: string, teams: number, credits: number): RosterPlace[][] {
  const random = seededRandom(`rosters/${name}`);
  const squads = Array.from({ length: teams }, (): WorldPlayer[] => []);
  const available = worldPlayers
    .filter((player) => player.firstDay === 1 && player.lastDay === lastDay)
    .sort((one, other) => other.fvm - one.fvm);
  for (const [role, places] of placesOfRole) {
    const ofRole = available.filter((player) => player.role === role);
    for (let round = 0; round < places; round += 1) {
      for (const squad of shuffled(squads, random)) squad.push(...ofRole.splice(0, 1));
    }
  }
  return squads.map((squad) => priced(squad, credits, random));
}

/** The sales that gave a league's teams their squads, in the teams' order. */
export function salesOf({ record }: StoredLeague, rosters: RosterPlace[][], soldAt: number): Purchase[] {
  const { fantaleague_id, admin_id } = record;
  return record.fantateams.flatMap(({ fantateam_id, max_credits }, place) =>
    (rosters[place] ?? []).map(({ player_id, price }) => ({
      purchase_id: seededId(`sale/${fantaleague_id}/${player_id}`),
      player_id,
      user_id: admin_id,
      my_user_id: admin_id,
      fantaleague_id,
      fantateam_id,
      season: settings.season.played,
      price,
      price_percentage: Math.round((1000 * price) / max_credits) / 1000,
      created_at: soldAt,
      updated_at: soldAt,
    })),
  );
}
