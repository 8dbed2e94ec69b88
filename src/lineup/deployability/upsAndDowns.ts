import { translation } from '@/i18n';
import type { DeployabilityReason } from '@/players/table/PlayerTableRow';
import type { ClubTier } from '@/store/records/seasons';

type Details = NonNullable<DeployabilityReason['specific']>;

export interface DeployabilitySentence {
  sentence: string;
  /** From 0 to 1. */
  value: number;
  /** Below 0 when the reason lowered the score. */
  weight: number;
  weight_abs: number;
}

/** The words that fill the sentences in are Italian in every language, and so are these. */
const fixedReasonTexts: Readonly<Record<string, string | undefined>> = {
  offensivo: 'Centrcampista che gioca offensivo',
  rigorista: 'È rigorista',
  tantiCartellini: 'Prende molti cartellini',
  wasInjured: 'Ritorna da un lungo infortunio',
  dif_costante: 'Difensore costante',
  att_costante: 'Elevata frequenza di bonus',
};

const clubsByArticle = {
  'del ': [
    ...['Frosinone', 'Cagliari', 'Sassuolo', 'Genoa', 'Parma', 'Venezia', 'Napoli', 'Bologna', 'Milan'],
    ...['Torino', 'Chievo', 'Verona', 'Crotone', 'Lecce', 'Brescia', 'Benevento', 'Como', 'Monza', 'Pisa'],
  ],
  'della ': [...['Salernitana', 'SPAL', 'Juventus', 'Roma', 'Lazio', 'Sampdoria', 'Fiorentina', 'Cremonese']],
  "dell'": ['Atalanta', 'Empoli', 'Udinese', 'Inter'],
  'dello ': ['Spezia'],
};

const articles = new Map(
  Object.entries(clubsByArticle).flatMap(([article, clubs]) => clubs.map((club) => [club, article])),
);

/** What a value is called from each bound up, the highest bound first. */
type Grades = readonly [from: number, word: string][];

const averageGrades: Grades = [
  [0.8, 'Ottime'],
  [0.7, 'Buone'],
  [0.58, 'Discrete'],
  [0.5, 'Basse'],
  [0, 'Pessime'],
];
const scoringGrades: Grades = [
  [0.8, 'Altissima'],
  [0.7, 'Alta'],
  [0.58, 'Discreta'],
  [0.4, 'Bassa'],
  [0, 'Bassissima'],
];
/** The better a defence, the less likely is a goal. */
const concedingGrades: Grades = [
  [0.8, 'Bassissima'],
  [0.7, 'Bassa'],
  [0.58, 'Discreta'],
  [0.4, 'Alta'],
  [0, 'Altissima'],
];

const gradeOf = (value: number | undefined, grades: Grades) =>
  grades.find(([from]) => value !== undefined && value >= from)?.[1];

const levels: Readonly<Record<ClubTier, string>> = { top: 'alto', mid: 'medio', low: 'basso' };

function clubsIn({ myTeam = '', opponentTeam = '' }: Details) {
  return {
    myTeam,
    myTeamArticle: articles.get(myTeam),
    opponentTeam,
    opponentTeamArticle: articles.get(opponentTeam),
  };
}

function getSentence(name: string, specific: Details): string | undefined {
  const t = translation.t;
  const { value = Number.NaN, role, opponentLevel = 'low' } = specific;
  const defends = role === 'P' || role === 'D';
  const average = { objective: gradeOf(value, averageGrades), subject: 'MV e FMV' };
  const positions = defends
    ? { myTeamPosition: 'difesa', opponentPosition: 'attacco' }
    : { myTeamPosition: 'attacco', opponentPosition: 'difesa' };
  const level = levels[opponentLevel];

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
    case 'attackDefenseLevels':
      return t('team_probability', {
        objective: gradeOf(value, defends ? concedingGrades : scoringGrades),
        what: defends ? 'di subire gol' : 'di fare gol',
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
  const ofType = (wanted: DeployabilityReason['type']) => reasons.filter(({ type }) => type === wanted);
  const line = (sentence: string | undefined, value: number, weight: number) =>
    sentence ? { sentence, value, weight, weight_abs: Math.abs(weight) } : [];

  return [
    ...ofType('normal').flatMap(({ name, value = Number.NaN, specific = {} }) =>
      Number.isNaN(value) ? [] : line(getSentence(name, specific), value, specific.weight ?? 0),
    ),
    ...ofType('fixed').flatMap(({ name }) => line(fixedReasonTexts[name], 0.7, 0.015)),
    ...ofType('fixed-negative').flatMap(({ name }) => line(fixedReasonTexts[name], 0.4, -0.015)),
  ].sort((one, other) => other.value - one.value);
}
