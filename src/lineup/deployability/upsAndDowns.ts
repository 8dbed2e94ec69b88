/*
 * Turns the reasons behind a player's score into translated sentences, ordered from the highest
 * value to the lowest. Ordinary reasons get their wording from their name, value, role and clubs;
 * fixed ones have one text and a set value and weight. A reason for which no sentence is found
 * disappears from the result. Texts are looked up by key at call time, so the sentences follow the
 * language active at that moment.
 */
import { type TextKey, translation } from '@/i18n';
import type { DeployabilityReason } from '@/players/table/PlayerTableRow';
import type { ClubTier } from '@/store/records/seasons';

type Details = NonNullable<DeployabilityReason['specific']>;

export interface DeployabilitySentence {
  sentence: string;
  /** From 0 to 1. */
  value: number;
  /** Below 0 when the reason lowered the score. */
  weight: number;
  /**
   * Size of the effect without its direction: a weight of -0.1 gives 0.1.
   */
  weight_abs: number;
}

/**
 * Keyed by the reason's name. A name that is absent here produces no line.
 */
const fixedReasonTexts: Readonly<Record<string, TextKey | undefined>> = {
  offensivo: 'reason_offensive_midfielder',
  rigorista: 'reason_penalty_taker',
  tantiCartellini: 'reason_many_cards',
  wasInjured: 'reason_back_from_injury',
  dif_costante: 'reason_constant_defender',
  att_costante: 'reason_frequent_bonuses',
};

/** Only Italian sentences put an article before a club. */
const clubsByArticle = {
  'del ': [
    ...['Frosinone', 'Cagliari', 'Sassuolo', 'Genoa', 'Parma', 'Venezia', 'Napoli', 'Bologna', 'Milan'],
    ...['Torino', 'Chievo', 'Verona', 'Crotone', 'Lecce', 'Brescia', 'Benevento', 'Como', 'Monza', 'Pisa'],
  ],
  'della ': [...['Salernitana', 'SPAL', 'Juventus', 'Roma', 'Lazio', 'Sampdoria', 'Fiorentina', 'Cremonese']],
  "dell'": ['Atalanta', 'Empoli', 'Udinese', 'Inter'],
  'dello ': ['Spezia'],
};

/**
 * Turned round for lookup by club, so Inter leads to "dell'". The articles carry their own
 * trailing space except "dell'", which joins the name directly. A club in no list gets undefined.
 */
const articles = new Map(
  Object.entries(clubsByArticle).flatMap(([article, clubs]) => clubs.map((club) => [club, article])),
);

/** What a value is called from each bound up, the highest bound first. */
type Grades = readonly [from: number, word: TextKey][];

/**
 * Bounds are inclusive: 0.58 is fair, 0.57 is low.
 */
const averageGrades: Grades = [
  [0.8, 'reason_averages_excellent'],
  [0.7, 'reason_averages_good'],
  [0.58, 'reason_averages_fair'],
  [0.5, 'reason_averages_low'],
  [0, 'reason_averages_bad'],
];
const scoringGrades: Grades = [
  [0.8, 'reason_probability_very_high'],
  [0.7, 'reason_probability_high'],
  [0.58, 'reason_probability_fair'],
  [0.4, 'reason_probability_low'],
  [0, 'reason_probability_very_low'],
];
/** The better a defence, the less likely is a goal. */
const concedingGrades: Grades = [
  [0.8, 'reason_probability_very_low'],
  [0.7, 'reason_probability_low'],
  [0.58, 'reason_probability_fair'],
  [0.4, 'reason_probability_high'],
  [0, 'reason_probability_very_high'],
];

/**
 * The first bound reached wins, so the lists must stay in descending order: 0.75 fails 0.8 and
 * stops at 0.7. NaN reaches no bound and gives undefined.
 */
function gradeOf(value: number, grades: Grades): string | undefined {
  const grade = grades.find(([from]) => value >= from);
  return grade && translation.t(grade[1]);
}

const levels: Readonly<Record<ClubTier, TextKey>> = {
  top: 'reason_level_high',
  mid: 'reason_level_medium',
  low: 'reason_level_low',
};

function clubsIn({ myTeam = '', opponentTeam = '' }: Details) {
  return {
    myTeam,
    myTeamArticle: articles.get(myTeam),
    opponentTeam,
    opponentTeamArticle: articles.get(opponentTeam),
  };
}

/**
 * Wording depends on the value inside `specific`, not on the reason's outer value, so callers must
 * fill in both. Without an opponentLevel the opponent counts as low.
 */
function getSentence(name: string, specific: Details): string | undefined {
  const t = translation.t;
  const { value = Number.NaN, role, opponentLevel = 'low' } = specific;
  const defends = role === 'P' || role === 'D';
  const average = { objective: gradeOf(value, averageGrades), subject: t('reason_averages') };
  // Goalkeepers and defenders set their club's defence against the other's attack. Other roles,
  // and a missing one, do the reverse.
  const [own, other] = defends
    ? (['reason_defence', 'reason_attack'] as const)
    : (['reason_attack', 'reason_defence'] as const);
  const positions = { myTeamPosition: t(own), opponentPosition: t(other) };
  const level = t(levels[opponentLevel]);

  switch (name) {
    case 'generalMedie':
      return t('objective_subject_role', average);
    case 'last5Medie':
      return t('objective_subject_last5', average);
    case 'layerMedie':
      return t('objective_subject_against_level', { ...average, level });
    case 'attackDefenseGeneral':
      return t('team_value_comparison', { ...positions, ...clubsIn(specific) });
    case 'attackDefenseLast5':
      return t('team_form_status', { ...positions, ...clubsIn(specific) });
    // The same value reads in opposite ways by role: 0.85 is a very high chance of scoring for a
    // forward, but a very low chance of conceding for a defender.
    case 'attackDefenseLevels':
      return t('team_probability', {
        objective: gradeOf(value, defends ? concedingGrades : scoringGrades),
        what: t(defends ? 'reason_conceding' : 'reason_scoring'),
        level,
        ...clubsIn(specific),
      });
    case 'cleanSheets':
      return t('clean_sheets_percentage');
    case 'titolarita':
      return t(value < 0.4 ? 'high_probability_no_vote' : 'risk_no_vote');
    case 'balanceWinLoss':
      return t('team_results_vs', clubsIn(specific));
    case 'levelsComparisonStatic':
      // From 0.5 to 0.66 inclusive the clubs are too close for a remark, so nothing is returned.
      if (value > 0.66) return t('opponent_strength_lower');
      return value < 0.5 ? t('opponent_strength_higher') : undefined;
    default:
      return undefined;
  }
}

/** What speaks for a player and what against him, from the highest value to the lowest. */
export function createDeployabilityUpsAndDowns(
  reasons: readonly DeployabilityReason[] = [],
): DeployabilitySentence[] {
  // Types that are not asked for below, such as the 'prov' steps of the sum, never reach the list.
  const ofType = (wanted: DeployabilityReason['type']) => reasons.filter(({ type }) => type === wanted);
  // The empty array makes flatMap drop a reason without a sentence.
  const line = (sentence: string | undefined, value: number, weight: number) =>
    sentence ? { sentence, value, weight, weight_abs: Math.abs(weight) } : [];
  const fixed = (name: string) => fixedReasonTexts[name] && translation.t(fixedReasonTexts[name]);

  // Values that are NaN go before sorting, because a comparison with NaN has no order. Fixed
  // reasons take 0.7 or 0.4 purely as their place in the list and their shown value. The sort
  // works on a new array, so the caller's reasons keep their order.
  return [
    ...ofType('normal').flatMap(({ name, value = Number.NaN, specific = {} }) =>
      Number.isNaN(value) ? [] : line(getSentence(name, specific), value, specific.weight ?? 0),
    ),
    ...ofType('fixed').flatMap(({ name }) => line(fixed(name), 0.7, 0.015)),
    ...ofType('fixed-negative').flatMap(({ name }) => line(fixed(name), 0.4, -0.015)),
  ].sort((one, other) => other.value - one.value);
}
