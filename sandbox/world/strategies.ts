/*
 * Fills the state with auction strategies: a public demo, one for each listed creator and four of
 * the demo account. addStrategies hands each plan to addPlan, which builds the record, lets
 * planRole choose and price the players role by role, and stores the result under the strategy's
 * id. Every role of every plan draws from a random sequence seeded with its own id and role, so
 * plans do not disturb each other's draws.
 */
import { rolesMapFlat } from '@/players/roles/roles';
import { settings as appSettings } from '@/settings';
import type { ClassicRole, RuleSet } from '@/store/records/players';
import type { PlayerStrategy, Strategy } from '@/store/records/strategies';
import type { Context } from '../context';
import { settings } from '../settings';
import { creatorAccountId } from './creators';
import { demoAccountId } from './leagues';
import { type WorldPlayer, worldPlayers } from './players';
import { pick } from './players/draws';
import { seededId, seededRandom } from './random';

const day = 24 * 3_600_000;
/**
 * Percentages of a team's credits, adding up to 100. Every record refers to this one object, so a
 * change made through one strategy would show in all of them.
 */
const budget = { P: 9, D: 11, C: 21, A: 59 };
/** How many players of a role ten teams buy. */
const bought = { P: 30, D: 80, C: 80, A: 60 };
/**
 * Goes with the counts in bought and with the participants that addPlan writes; change them
 * together.
 */
const teams = 10;
/**
 * One past the five ends in tierEnds: whoever lies beyond the last of them lands here. addPlan
 * gives this tier its custom name.
 */
const ownTier = 6;
/** The share of a role's bought players, dearest first, at which each tier ends. */
const tierEnds = [0.08, 0.2, 0.4, 0.65, 0.85];

const notesOf: Record<ClassicRole, string[]> = {
  P: ['imbattibilità', 'pararigori', 'costante'],
  D: ['modificatore', 'bonus', 'cartellini', 'costante'],
  C: ['assistman', 'rigorista', 'tiratore', 'incostante', 'jolly'],
  A: ['tanti_gol', 'rigorista', 'bonus', 'subentrante', 'rischio_infortuni'],
};
const comments = [
  'Lo prendo solo se la sala si distrae.',
  'Il suo prezzo giusto è quello che gli altri non vogliono pagare.',
  'Da affiancare a un compagno di squadra: giocano a turno.',
  'Parte piano e cresce con il freddo.',
  'Se costa più di così, si passa al prossimo.',
];

interface Plan {
  strategy_id: string;
  owner: string;
  name: string;
  /**
   * May be a fraction: 0.1 puts the last edit 2.4 hours back.
   */
  daysAgo: number;
  type?: RuleSet;
  /**
   * What one team has to spend. The default of 500 stands in both planRole and addPlan, and the
   * two must agree or prices would not fit the record.
   */
  credits?: number;
  season?: string;
  /** How many of the dearest players of each role are targets. */
  targets?: number;
  ownTierName?: string;
  isPublic?: boolean;
  /** How many players of each role the plan has got to; otherwise all whom ten teams buy. */
  planned?: number;
}

/** What ten teams spend on a role, shared out by what each of its players is worth in the planner's eyes. */
function planRole(
  role: ClassicRole,
  { strategy_id, credits = 500, targets = 0, type, planned = bought[role] }: Plan,
) {
  const random = seededRandom(`strategy/${strategy_id}/${role}`);
  // Each player of the role takes one draw, in the order of worldPlayers, before the sorting.
  // Another draw here would shift all later ones, including those for notes and comments.
  const wanted = worldPlayers
    .filter((player) => player.role === role)
    .map((player) => ({ player, worth: player.fvm * (0.75 + 0.5 * random()) }))
    .sort((one, other) => other.worth - one.worth)
    .slice(0, bought[role]);
  // Summed over all bought players, not just the planned ones, so a plan that stops after 12 has
  // the same prices as a finished one.
  const worthOfAll = wanted.reduce((sum, { worth }) => sum + worth, 0);

  return wanted.slice(0, planned).map(({ player, worth }, place): PlayerStrategy => {
    // Role A gets 59% of what ten teams have, 2950 at 500 credits each. A player with 2% of the
    // worth then costs 59, or 11.8% of one team's credits.
    const share = (worth / worthOfAll) * (budget[role] / 100) * teams;
    // Nobody costs less than one credit, so with this and the rounding the prices need not add up
    // exactly to the role's budget.
    const price = Math.max(1, Math.round(share * credits));
    const percent = (price * 100) / credits;
    // With 30 players, places 1 and 2 are within 0.08 and get tier 1, places 3 to 6 tier 2, and
    // from place 26 on nothing matches, which means tier 6.
    const tier = tierEnds.findIndex((end) => (place + 1) / wanted.length <= end);
    const fascia = tier < 0 ? ownTier : tier + 1;
    const notes = random() < 0.4 ? [pick(notesOf[role], random)] : [];
    return {
      player_id: player.player_id,
      strategy_id,
      fascia,
      ...(type === 'mantra' && rolesBeyondFirst(player, fascia)),
      price,
      percentage: percent,
      perc_price: percent,
      notes: notes.filter((note) => note !== undefined),
      comment: random() < 0.1 ? pick(comments, random) : null,
      target: place < targets,
    };
  });
}

/** In his other roles a player faces other rivals. */
function rolesBeyondFirst({ mantra_roles }: WorldPlayer, fascia: number) {
  // One tier below the first role's, but no lower than the last: 2 becomes 3, and 6 stays 6. A
  // role the player lacks gets 0.
  const lower = Math.min(fascia + 1, ownTier);
  return {
    fascia_second: mantra_roles.length > 1 ? lower : 0,
    fascia_third: mantra_roles.length > 2 ? lower : 0,
  };
}

function addPlan({ state, clock }: Context, plan: Plan) {
  const { strategy_id, owner, name, daysAgo, type = 'classic', credits = 500, isPublic } = plan;
  const edited = new Date(clock.now() - daysAgo * day).toISOString();
  const record: Strategy & { user_id: string } = {
    strategy_id,
    strategy_name: name,
    season: plan.season ?? appSettings.season.next,
    strategy_type: type,
    players_list: 'serie-a',
    credits,
    budget,
    custom_fasce: { [ownTier]: { name: plan.ownTierName ?? 'Da un credito' } },
    participants: '10',
    period: 'all',
    mod: 'no_mod',
    user_id: owner,
    last_update: edited,
    created_at: edited,
    updated_at: edited,
  };
  const players = rolesMapFlat.flatMap((role) => planRole(role, plan));
  // A plan with an id already in use replaces the earlier one.
  state.strategies.byId[strategy_id] = { record, players, isPublic };
}

/**
 * The code seeds the strategy's id and finds its owner, so changing one changes both. The types
 * need "as const", or they would widen to string.
 */
const creatorPlans = [
  { code: 'radiorigorino', name: 'La scaletta di Radio Rigorino' },
  { code: 'ziapalmira', name: 'Difesa di famiglia', ownTierName: 'Avanzi buoni' },
  { code: 'ilcalcolatore', name: 'Prezzo giusto o niente', credits: 1000 },
  { code: 'gemelliturnover', name: 'Mantra a due voci', type: 'mantra' as const },
  { code: 'profpagella', name: 'Promossi e rimandati' },
  { code: 'portachiusa', name: 'Prima non prenderle', ownTierName: 'Panchina lunga' },
  { code: 'djrimpallo', name: 'Lento, poi veloce', type: 'mantra' as const, credits: 1000 },
  { code: 'nonnotribuna', name: 'Come una volta', credits: 250 },
  { code: 'vocedicurva', name: 'Quelli con il coro' },
  { code: 'agenteombra', name: 'Nomi sottovoce', ownTierName: 'Non li conosce nessuno' },
];

export function addStrategies(context: Context) {
  addPlan(context, {
    strategy_id: appSettings.demoStrategyId,
    owner: creatorAccountId('redazione'),
    name: 'Strategia Demo',
    daysAgo: 30,
    isPublic: true,
  });
  // The code is split off because Plan has no such field. The place in the list sets the age, from
  // one day upwards.
  creatorPlans.forEach(({ code, ...plan }, place) => {
    addPlan(context, {
      ...plan,
      strategy_id: seededId(`strategy/${code}`),
      owner: creatorAccountId(code),
      daysAgo: place + 1,
      isPublic: true,
    });
  });

  // The name is part of the seed, so two plans of this account need different names to get ids of
  // their own.
  const own = (name: string, plan: Omit<Plan, 'strategy_id' | 'owner' | 'name'>) =>
    addPlan(context, {
      ...plan,
      name,
      owner: demoAccountId,
      strategy_id: seededId(`strategy/${settings.demo.email}/${name}`),
    });
  own('Lega degli amici', { daysAgo: 0.1, targets: 2, ownTierName: 'Ultimi giri' });
  own('Mantra in ufficio', { daysAgo: 4, targets: 1, type: 'mantra' });
  own('Appena cominciata', { daysAgo: 9, planned: 12 });
  own('Asta dell’anno scorso', { daysAgo: 330, season: appSettings.season.current });
}
