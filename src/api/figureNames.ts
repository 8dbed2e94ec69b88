/*
 * Collects from the reply types of three endpoint tables the names of the members that are
 * numbers, and holds them as the keys of one object. The types do the collecting at compile time:
 * one walks a single reply, one gathers a whole table, and the last joins the tables and drops the
 * exceptions. The object must match that union exactly, so a new numeric member in a reply stops
 * compilation until its name is added, and a name that no reply uses any more is rejected too.
 */
import type { ReplyOf } from './endpoint';
import type { gameMethodsMap } from './game/gameMethodsMap';
import type { methodsMap } from './main/methodsMap';
import type { lambdaMethodsMap } from './serverless/lambdaMethodsMap';

/** The members that are numbers, at any depth. */
type Figures<Value> = Value extends readonly (infer Member)[]
  ? Figures<Member>
  : Value extends object
    ? {
        /**
         * "-?" keeps undefined out of the union for optional members. A plain string key is data,
         * not a name, so only its value is searched; otherwise "string" would swallow every
         * literal name. The brackets stop a union from being split: "renew?: number" gives
         * "renew", but "category_bonus_value?: number | string" gives nothing.
         */
        [Name in keyof Value]-?: string extends Name
          ? Figures<Value[Name]>
          : [NonNullable<Value[Name]>] extends [number]
            ? Name
            : Figures<NonNullable<Value[Name]>>;
      }[keyof Value]
    : never;

/**
 * Indexing by the table's own keys turns the rows into one union. A row whose reply is unknown
 * adds nothing.
 */
type FiguresIn<Table> = { [Name in keyof Table]: Figures<ReplyOf<Table[Name]>> }[keyof Table];

/** They come in a form of their own, which the player file has too. */
type PlayerList = 'getPlayers' | 'getPlayersWithStats' | 'getExtraPlayerStats';

/**
 * Exclusion goes by bare name, wherever the member sits. A name that stays says only that some
 * reply has a number there: "type" is listed, though a prize room's type is text.
 */
type FigureName = Exclude<
  | FiguresIn<Omit<typeof methodsMap, PlayerList>>
  | FiguresIn<typeof gameMethodsMap>
  | FiguresIn<typeof lambdaMethodsMap>,
  // Ids stay what they are, and dates are read as such.
  number | 'id' | 'revidazurid_id' | 'created_at' | 'updated_at' | 'start_date' | `serie_a_${string}`
>;

/** Each member that a record's type calls a number has its name here. */
export const figureNames: Record<FigureName, true> = {
  A: true,
  aff_index: true,
  attack: true,
  away: true,
  away_bonus: true,
  away_result: true,
  bonus: true,
  bonus_value: true,
  brv_league_id: true,
  C: true,
  calculated_ranking_points: true,
  category_level: true,
  category_level_max: true,
  condition_value: true,
  count: true,
  counter_time: true,
  counter_time_first: true,
  credits: true,
  credits_cost: true,
  D: true,
  day: true,
  db: true,
  defense: true,
  defense_bonus_away: true,
  defense_bonus_home: true,
  deployability_value: true,
  difficulty: true,
  draws: true,
  end_day: true,
  fascia: true,
  fascia_second: true,
  fascia_third: true,
  goalkeeper_bonus_away: true,
  goalkeeper_bonus_home: true,
  home: true,
  home_bonus: true,
  home_result: true,
  index: true,
  inf_index: true,
  level: true,
  losses: true,
  match_day: true,
  matches: true,
  matches_drawn: true,
  matches_lost: true,
  matches_won: true,
  max: true,
  max_credits: true,
  max_player: true,
  max_purchases_per_player: true,
  min: true,
  min_android_build: true,
  min_audio_wait: true,
  min_ios_build: true,
  min_player: true,
  num_credits: true,
  num_teams: true,
  old_credits: true,
  P: true,
  people: true,
  perc: true,
  perc_price: true,
  percentage: true,
  players_version: true,
  points: true,
  points_away: true,
  points_home: true,
  position: true,
  position_max: true,
  position_min: true,
  prev: true,
  prev_leaderboard: true,
  prev_position: true,
  price: true,
  price_discount: true,
  price_percentage: true,
  progress: true,
  promotion_bonus: true,
  ranking_points_away: true,
  ranking_points_home: true,
  rating_classic: true,
  rating_mantra: true,
  recurring_price: true,
  regation_bonus: true,
  renew: true,
  result_away: true,
  result_home: true,
  reward_quantity: true,
  scores_against: true,
  scores_for: true,
  stack_required: true,
  start_day: true,
  start_price: true,
  T: true,
  tit_index: true,
  toSelect: true,
  total_points: true,
  type: true,
  used_credits: true,
  user_count: true,
  value: true,
  wins: true,
  x: true,
  xfmv: true,
  y: true,
};
