/*
 * Turns a short plan into a complete stored league: rules, one team for each place, an
 * administrator and no purchases yet. The plan's rules win over the usual ones, and the result
 * goes straight into the shared state under its id, replacing any league already there.
 */
import type { Fantaleague } from '@/store/records/auctions';
import type { Context } from '../context';
import { settings } from '../settings';
import type { StoredLeague } from '../state/auctions';
import { seededId } from './random';

const day = 24 * 3_600_000;

export const demoAccountId = seededId(`account/${settings.demo.email}`);

export interface LeaguePlan extends Omit<Fantaleague, 'fantaleague_id' | 'fantateams' | 'admin_id'> {
  fantaleague_name: string;
  /** In the order of the teams, the administrator first. */
  people: string[];
  /**
   * May be shorter than the number of teams; the rest are called by their place.
   */
  teamNames: string[];
  num_teams: number;
  daysAgo: number;
}

const usualRules: Partial<Fantaleague> = {
  num_credits: 500,
  asta_type: 'classic',
  players_list: 'serie-a',
  asta_mode: 'chiamata',
  raise_mode: 'free',
  call_at_quotaz: false,
  counter_time_first: 20,
  counter_time: 10,
  number_of_players_selection: 'static',
  players_settings_data: { P: 3, D: 8, C: 8, A: 6 },
  max_purchases_per_player: 1,
  mod: 'no_mod',
  auction_running: true,
};

export function addLeague({ state, clock }: Context, fantaleague_id: string, plan: LeaguePlan): StoredLeague {
  const { people, teamNames, daysAgo, num_teams, ...rules } = plan;
  // Needed for the teams before the rules are merged, so the 500 repeats that of the usual rules:
  // change both together.
  const { num_credits = 500 } = rules;
  const { leagues } = state.auctions;
  // With 8 teams and 3 people, places 0 to 2 get their owners, while places 3 to 7 have none. The
  // db number is the count before this league is added, 0 for the first.
  const league: StoredLeague = {
    record: {
      ...usualRules,
      ...rules,
      fantaleague_id,
      invitation_id: seededId(`invitation/${fantaleague_id}`),
      num_teams,
      fantateams: Array.from({ length: num_teams }, (_, place) => ({
        fantateam_id: seededId(`team/${fantaleague_id}/${place}`),
        fantaleague_id,
        team_name: teamNames[place] ?? `Team #${place + 1}`,
        max_credits: num_credits,
        position: place + 1,
        user_id: people[place] ?? null,
      })),
      admin_id: people[0] ?? demoAccountId,
      db: Object.keys(leagues).length,
      updated_at: new Date(clock.now() - daysAgo * day).toISOString(),
    },
    purchases: [],
  };
  leagues[fantaleague_id] = league;
  return league;
}
