/*
 * Fills the board of public leagues: each plan becomes a stored league with teams and an
 * announcement that invites others into it. The two records point at each other by id, and these
 * ids are made from the league's name. Two plans must therefore never share a name.
 */
import type { Fantaleague } from '@/store/records/auctions';
import type { Context } from '../context';
import { addLeague, demoAccountId, type LeaguePlan } from './leagues';
import { seededId } from './random';

const hour = 3_600_000;
const day = 24 * hour;

interface Announcement extends LeaguePlan {
  description: string;
  /** Until the auction starts. */
  daysAhead: number;
}

/**
 * These go over the usual rules key by key, not deeply: the minimum and maximum replace the whole
 * set of numbers per role.
 */
const mantraRules: Partial<Fantaleague> = {
  asta_type: 'mantra',
  unlimited_player_per_role: true,
  number_of_players_selection: 'no-limit-per-role',
  players_settings_data: { min: 25, max: 30 },
};

function announce(context: Context, plan: Announcement) {
  // The description and the days ahead belong to the announcement alone; whatever stays in the
  // rules ends up in the league's record.
  const { description, daysAhead, ...rules } = plan;
  const { fantaleague_name: name } = plan;
  const find_fanta_league_id = seededId(`announcement/${name}`);
  const fantaleague_id = seededId(`league/${name}`);
  // The league keeps the announcement's id as its league_id, and the announcement keeps the
  // league's id in turn.
  addLeague(context, fantaleague_id, { ...rules, league_id: find_fanta_league_id });
  // Rounds up to a full hour in UTC: at 14:20 it is 15:00, and at 15:00 sharp it stays so. Two
  // days ahead is then 48 hours after that.
  const nextFullHour = Math.ceil(context.clock.now() / hour) * hour;
  context.state.auctions.announcements[find_fanta_league_id] = {
    find_fanta_league_id,
    fantaleague_id,
    name,
    description,
    start_date: new Date(nextFullHour + daysAhead * day).toISOString(),
    invite_code: seededId(`invitation/${name}`),
    confirmed: false,
  };
}

function announcements(friends: string[], creators: string[]): Announcement[] {
  // The order of the friends decides who runs which league, so the list should hold at least four.
  const [ornella = '', tullio = '', fulvia = '', ivo = ''] = friends;
  // The demo account is second in the first league, hence a member there and not its
  // administrator.
  return [
    {
      fantaleague_name: 'Lega Ultimo Minuto',
      description: 'Asta veloce, rilanci liberi. Chi arriva tardi prende i portieri di riserva.',
      daysAhead: 2,
      daysAgo: 1,
      people: [ornella, demoAccountId, ivo],
      teamNames: ['Tacco Undici', 'Brivido FC', 'Soldi Finiti'],
      num_teams: 8,
      counter_time_first: 10,
      counter_time: 5,
    },
    {
      fantaleague_name: 'Mantra per pazienti',
      description: 'Ruoli mantra, moduli studiati, niente fretta. Si gioca tutto l’anno.',
      daysAhead: 5,
      daysAgo: 3,
      people: [tullio, fulvia],
      teamNames: ['Braccetto Destro', 'Mezzala Sinistra'],
      num_teams: 10,
      num_credits: 1000,
      ...mantraRules,
    },
    {
      fantaleague_name: 'Torneo della Fontanella',
      description: 'Modificatore difesa e chiamata in ordine alfabetico.',
      daysAhead: 9,
      daysAgo: 2,
      people: [fulvia, ...creators],
      teamNames: ['Catenaccio e Lucchetto', 'Rigorino United', 'Lasagne e Libero', 'Algoritmo 90'],
      num_teams: 12,
      asta_mode: 'alphabetic',
      mod: 'mod_classic',
    },
    {
      fantaleague_name: 'Sei amici e un pallone',
      description: '',
      daysAhead: 16,
      daysAgo: 6,
      people: [ivo, tullio],
      teamNames: ['Ivo e i Suoi', 'Gaspardi Boys'],
      num_teams: 6,
      num_credits: 300,
      asta_mode: 'random',
      raise_mode: 'ordered',
      call_at_quotaz: true,
    },
  ];
}

/** The public leagues that look for members. */
export function addLeagueBoard(context: Context, friends: string[], creators: string[]) {
  // Order matters: addLeague numbers the leagues by how many there are already.
  for (const plan of announcements(friends, creators)) announce(context, plan);
}
