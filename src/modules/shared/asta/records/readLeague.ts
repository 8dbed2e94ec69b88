import { rolesMapFlat } from '@/players/roles/roles';
import type { AuctionLeague, Fantaleague, Fantateam, Limits, RosterSettings } from '@/store/records/auctions';
import type { ClassicRole } from '@/store/records/players';
import { defaultRosterSettings } from '../league/defaultRosterSettings';
import { SHORTEST_WAIT } from '../voices/waitingTimeOf';
import { astaTimerDefault, astaTimerFirstCall } from './constants';
import { fieldsOf, numberOf } from './fields';

const credits = 500;

/** An absent figure allows and asks for nobody. */
const count = (value: unknown): number => numberOf(value) ?? 0;

function limits(value: unknown): Limits {
  const { min, max } = fieldsOf(value);
  return { min: count(min), max: count(max) };
}

function byRole<Figure>(value: unknown, read: (figure: unknown) => Figure): Record<ClassicRole, Figure> {
  const figures = fieldsOf(value);
  return Object.fromEntries(rolesMapFlat.map((role) => [role, read(figures[role])])) as Record<
    ClassicRole,
    Figure
  >;
}

/** Leagues that were created without a rule go by the older one, or by what new leagues start with. */
function olderRoster({
  asta_type,
  player_per_position,
  min_player,
  max_player,
}: Fantaleague): RosterSettings {
  const start = defaultRosterSettings(asta_type);
  if (start.number_of_players_selection === 'no-limit-per-role') {
    const { players_settings_data: usual } = start;
    const [min, max] = [numberOf(min_player) ?? usual.min, numberOf(max_player) ?? usual.max];
    return { ...start, players_settings_data: { min, max: Math.max(min, max) } };
  }
  const figures = byRole(player_per_position, count);
  const isUsable = Object.values(figures).some((figure) => figure > 0);
  return isUsable ? { number_of_players_selection: 'static', players_settings_data: figures } : start;
}

function rosterOf(league: Fantaleague): RosterSettings {
  const { number_of_players_selection, players_settings_data: figures } = league;
  if (!figures) return olderRoster(league);
  switch (number_of_players_selection) {
    case 'static':
      return { number_of_players_selection, players_settings_data: byRole(figures, count) };
    case 'min-max-per-role':
      return { number_of_players_selection, players_settings_data: byRole(figures, limits) };
    case 'no-limit-per-role':
      return { number_of_players_selection, players_settings_data: limits(figures) };
    case 'min-max-goalie-others': {
      const { P, otherRoles } = fieldsOf(figures);
      return {
        number_of_players_selection,
        players_settings_data: { P: limits(P), otherRoles: limits(otherRoles) },
      };
    }
    default:
      return olderRoster(league);
  }
}

/** Of two teams in the same place the first of the list calls first. */
function inCallOrder(teams: readonly Fantateam[], num_credits: number): Fantateam[] {
  return teams
    .map((team) => ({
      ...team,
      team_name: team.team_name ?? '',
      user_id: team.user_id || null,
      max_credits: numberOf(team.max_credits) ?? num_credits,
    }))
    .sort((one, other) => one.position - other.position);
}

/** The older clients' limit, from whichever timers the league has set itself. */
function timeToPass({ counter_time_first, counter_time }: Fantaleague): number {
  const timers = [counter_time_first, counter_time].filter((timer) => timer);
  const shortest = Math.min(
    ...(timers.length > 0 ? timers.map(Number) : [astaTimerFirstCall, astaTimerDefault]),
  );
  return Math.floor(0.8 * shortest);
}

/** What all teams have, if they have the same. */
export function sharedCredits({ fantateams: [first, ...others] = [] }: Fantaleague): number | undefined {
  const amount = numberOf(first?.max_credits);
  const isShared = others.every(({ max_credits }) => numberOf(max_credits) === amount);
  return (isShared && amount) || undefined;
}

/** Fills in what the services leave out, so that no rule has to. */
export function readLeague(league: Fantaleague): AuctionLeague {
  // The teams play with their budgets, so the prices go by these, whatever the league says.
  const num_credits = sharedCredits(league) ?? numberOf(league.num_credits) ?? credits;
  return {
    ...league,
    ...rosterOf(league),
    db: league.db ?? null,
    num_credits,
    fantateams: inCallOrder(league.fantateams ?? [], num_credits),
    asta_type: league.asta_type ?? 'classic',
    asta_mode: league.asta_mode ?? 'chiamata',
    raise_mode: league.raise_mode ?? 'free',
    playing_mode: league.playing_mode ?? null,
    players_list: league.players_list ?? 'serie-a',
    auction_running: league.auction_running ?? true,
    call_at_quotaz: league.call_at_quotaz ?? false,
    counter_time_first: numberOf(league.counter_time_first) || astaTimerFirstCall,
    counter_time: numberOf(league.counter_time) || astaTimerDefault,
    max_purchases_per_player: numberOf(league.max_purchases_per_player) || 1,
    is_private: league.is_private ?? false,
    is_live: league.is_live ?? false,
    min_audio_wait: Math.max(SHORTEST_WAIT, numberOf(league.min_audio_wait) ?? 0),
    audio_state: league.audio_state ?? 'active',
    timeToPass: timeToPass(league),
  };
}
