/*
 * Turns a seed into the full setting of an evening: league, roster rule, players, phones and
 * whether there is trouble. All draws come from one dice that is named after the seed and handed
 * on to the helpers, so the order of the draws is part of the result. Adding, removing or moving a
 * draw changes what the later ones yield for the same seed.
 */
import type { AuctionLeague, RosterSettings } from '@/store/records/auctions';
import type { ClassicRole, MantraRole, PlayerWithStats } from '@/store/records/players';
import { seededRandom, shuffled } from '../../../../../sandbox/world/random';
import { readLeague } from '../records/readLeague';
import { samplePlayer } from '../testing/sampleLeague';

/** Draws that depend on the evening's seed and on a name alone. */
export function openDice(name: string) {
  const random = seededRandom(name);
  // Both ends can come up: for whole(0, 3) a draw of 0.99 gives floor(0.99 * 4) = 3, and one of
  // 0.2 gives 0.
  const whole = (least: number, most: number) => least + Math.floor(random() * (most - least + 1));
  return {
    random,
    whole,
    chance: (share: number) => random() < share,
    // The list must not be empty: the index would be 0 and the result undefined, which the cast
    // hides from the type checker.
    pick: <Item>(items: readonly Item[]): Item => items[whole(0, items.length - 1)] as Item,
  };
}

export type Dice = ReturnType<typeof openDice>;

export interface PhonePlan {
  /** Also names its connections at the server. */
  name: string;
  uid: string;
  /** How far its clock runs ahead, in ms. */
  lead: number;
  /** Has an app from before the guarded writes. */
  isOld: boolean;
}

export interface Plan {
  seed: number;
  league: AuctionLeague;
  players: PlayerWithStats[];
  phones: PhonePlan[];
  /** Lines break, phones sleep and apps end. */
  isTroubled: boolean;
}

const names = ['ada', 'bice', 'ciro', 'dina', 'elio', 'fosca', 'gino', 'iole', 'livio', 'mina'];

/**
 * A player gets one of the inner lists whole, so a D may be both Dd and E.
 */
const mantraOf: Record<ClassicRole, MantraRole[][]> = {
  P: [['Por']],
  D: [['Dc'], ['Dd', 'E'], ['Ds', 'Dc']],
  C: [['M', 'C'], ['W', 'T'], ['C'], ['T', 'A']],
  A: [['A'], ['Pc']],
};

/** Small rosters: an evening is over after few sales, and limits are met early. */
function rosterRule(dice: Dice): RosterSettings {
  const limits = (least: number, most: number) => ({ min: least, max: most });
  // Four kinds of rule with equal chances. The most players that any of them demands is 6, for
  // static with two D and two C, so the 12 credits that a team has at least can pay for them at 1
  // each.
  switch (dice.whole(0, 3)) {
    case 0:
      return {
        number_of_players_selection: 'static',
        players_settings_data: { P: 1, D: dice.whole(1, 2), C: dice.whole(1, 2), A: 1 },
      };
    case 1:
      return {
        number_of_players_selection: 'min-max-per-role',
        players_settings_data: { P: limits(1, 2), D: limits(1, 2), C: limits(1, 1), A: limits(0, 1) },
      };
    case 2:
      return { number_of_players_selection: 'no-limit-per-role', players_settings_data: limits(3, 5) };
    default:
      return {
        number_of_players_selection: 'min-max-goalie-others',
        players_settings_data: { P: limits(1, 1), otherRoles: limits(2, 4) },
      };
  }
}

function planPhones(seed: number, league: AuctionLeague, dice: Dice): PhonePlan[] {
  // Drawn once for the evening, then again for each phone: in about three evenings of four no
  // phone is old at all, and the administrator's phones never are.
  const hasOldPhones = dice.chance(0.25);
  // A team without a user gets no phone.
  return league.fantateams.flatMap(({ user_id }) => {
    if (!user_id) return [];
    const isAdministrator = user_id === league.admin_id;
    const count = dice.chance(isAdministrator ? 0.3 : 0.15) ? 2 : 1;
    // The first phone's index 0 leaves no mark in its name: with seed 7, ada has ada-7 and perhaps
    // ada1-7. This keeps the names of one user's two phones apart.
    return Array.from({ length: count }, (_, index) => ({
      name: `${user_id}${index || ''}-${seed}`,
      uid: user_id,
      lead: dice.chance(0.4) ? dice.whole(-20_000, 20_000) : dice.whole(-300, 300),
      isOld: hasOldPhones && !isAdministrator && dice.chance(0.3),
    }));
  });
}

/** What the seed makes of an evening: who plays, by which rules, for whom. */
export function planEvening(seed: number): Plan {
  const dice = openDice(`evening ${seed}`);
  const count = dice.whole(4, names.length);
  const uids = names.slice(0, count);
  const credits = dice.whole(12, 60);
  // Picked from the players' own uids, so the administrator also has a team.
  const admin_id = dice.pick(uids);
  // A value that is listed more than once is drawn more often: chiamata fills three of five places
  // and comes up in about 60 percent of evenings.
  const league = readLeague({
    fantaleague_id: 'league',
    db: 3,
    admin_id,
    num_credits: credits,
    fantateams: uids.map((uid, index) => ({
      fantateam_id: `t-${uid}`,
      team_name: uid,
      max_credits: credits,
      position: index + 1,
      user_id: uid,
    })),
    asta_type: dice.pick(['classic', 'mantra']),
    raise_mode: dice.pick(['free', 'ordered']),
    asta_mode: dice.pick(['chiamata', 'chiamata', 'chiamata', 'random', 'alphabetic']),
    counter_time_first: dice.whole(5, 20),
    counter_time: dice.whole(5, 10),
    call_at_quotaz: dice.chance(0.2),
    max_purchases_per_player: dice.chance(0.2) ? 2 : 1,
    ...rosterRule(dice),
  });
  // Three players per team in each role: 4 teams get 12 of each, while a static rule lets them buy
  // 8 at most, so the supply lasts even when each player is sold once.
  const players = (['P', 'D', 'C', 'A'] as const).flatMap((role) =>
    Array.from({ length: 3 * count }, (_, index) =>
      samplePlayer(`${role}${index}`, role, dice.pick(mantraOf[role]), {
        quotazione: dice.whole(0, 3),
        quotazione_mantra: dice.whole(0, 3),
      }),
    ),
  );
  // The shuffle mixes the roles, which were built one after the other. It draws from the same dice
  // before the phones and the trouble do.
  return {
    seed,
    league,
    players: shuffled(players, dice.random),
    phones: planPhones(seed, league, dice),
    isTroubled: dice.chance(0.7),
  };
}
