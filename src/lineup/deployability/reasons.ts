/*
 * Explains a score that has already been computed. From the input and its terms it builds three
 * lists, which calculateDeployability joins in this order: weighted reasons sorted by value, a
 * fixed sequence of intermediate figures, and traits. The check for bonuses is shared with the
 * modifiers of the score, so trait and bonus appear together. The factors of the reasons repeat by
 * hand the 0.5 and 0.4 that resultOf gives to averages and comparison, so both places have to
 * change together.
 */
import type { DeployabilityReason } from '@/players/table/PlayerTableRow';
import type { ClassicRole } from '@/store/records/players';
import type { DeployabilityInput } from '@/store/records/seasons';
import { comparisonWeights, NEUTRAL, startingWeight, type Term, type Terms, votesOf } from './terms';

/**
 * The limit is exclusive: 40 does not qualify, 40.1 does. Goalkeepers and defenders never do.
 */
export const bringsBonuses = (role: ClassicRole, percentage = 0) =>
  (role === 'A' || role === 'C') && percentage > 40;

/** The terms from the highest to the lowest, those without a value first. */
export function weighedReasons(input: DeployabilityInput, terms: Terms): DeployabilityReason[] {
  const { role, myTeam, opponentTeam, opponentTeamLevel: opponentLevel, cleanSheets } = input;
  const { general, layer, last5, starting } = terms;
  const clubs = { myTeam, opponentTeam };
  const votes = votesOf(input);

  function reason(
    name: string,
    value: Term,
    factor: number,
    specific: DeployabilityReason['specific'],
  ): DeployabilityReason {
    // Negative below NEUTRAL and positive above it, scaled by the factor. A missing value gives
    // NaN and not 0, which would read as neutral.
    const weight = ((value ?? Number.NaN) - NEUTRAL) * factor;
    return { type: 'normal', name, value, specific: { ...specific, weight } };
  }
  const comparison = (name: keyof typeof comparisonWeights, specific: DeployabilityReason['specific']) =>
    reason(name, terms[name], comparisonWeights[name] * 0.4, specific);

  // Entries whose condition fails come out as false and are filtered away. Form needs three
  // ratings, clean sheets a goalkeeper with at least one, and the chance to start is named when it
  // is below NEUTRAL. The exact comparison with 0.67 works because the figure is rounded: equal
  // levels give 0.33 + 0.5 * 0.67 = 0.665, stored as 0.67.
  const reasons = [
    reason('generalMedie', general, 0.45 * 0.5, { value: general, mv: input.mv, fmv: input.fmv }),
    reason('layerMedie', layer, 0.1 * 0.5, {
      value: layer,
      mv: input.mv_layer,
      fmv: input.fmv_layer,
      opponentLevel,
    }),
    comparison('attackDefenseGeneral', { role, ...clubs }),
    comparison('attackDefenseLast5', { role, ...clubs }),
    comparison('attackDefenseLevels', { role, ...clubs, value: terms.attackDefenseLevels, opponentLevel }),
    comparison('balanceWinLoss', clubs),
    votes > 2 && reason('last5Medie', last5, 0.45 * 0.5, { value: last5, mv: input.mv_5, fmv: input.fmv_5 }),
    role === 'P' && votes > 0 && reason('cleanSheets', cleanSheets, 0.5 * 0.5, { value: cleanSheets }),
    starting < NEUTRAL && reason('titolarita', starting, startingWeight(starting), { value: starting }),
    // Clubs of one tier.
    terms.levelsComparisonStatic !== 0.67 &&
      comparison('levelsComparisonStatic', { value: terms.levelsComparisonStatic }),
  ].filter((entry) => entry !== false);
  // 2 lies above the scale of 0 to 1 and so puts entries without a value first. NaN itself would
  // make the comparison useless and the order unreliable.
  const place = ({ value = Number.NaN }: DeployabilityReason) => (Number.isNaN(value) ? 2 : value);
  // filter has made a new array, so sorting in place touches nothing else. Equal values keep the
  // order above.
  return reasons.sort((one, other) => place(other) - place(one));
}

/** How the score came about, for whoever looks into it. */
export function steps(input: DeployabilityInput, terms: Terms, result: number): DeployabilityReason[] {
  const { averages, comparison, starting } = terms;
  const step = (name: string, value: Term): DeployabilityReason => ({ type: 'prov', name, value });
  // Averages, comparison and chance to start appear twice, starred at the head of their parts and
  // plain in the summary before the result. A lookup by name has to include the stars or leave
  // them out accordingly.
  return [
    step('***** MEDIE VALUE', averages),
    step('General Medie', terms.general),
    step('Layer Medie', terms.layer),
    step('clean sheet', input.cleanSheets),
    step('***** COMPARISON BETWEEN TEAMS', comparison),
    step('attackDefenseGeneral', terms.attackDefenseGeneral),
    step('attackDefenseLast5', terms.attackDefenseLast5),
    step('attackDefenseLevels', terms.attackDefenseLevels),
    step('Levels Comparison Static', terms.levelsComparisonStatic),
    step('Balanced Win Loss', terms.balanceWinLoss),
    step('***** TITOLARITA', starting),
    step('Testate', input.titolarita),
    step('Votes Last 5', input.votesInLast5),
    step('Votes In All Matches', input.votesInAllMatches),
    step('*********', undefined),
    step('MEDIE VALUE', averages),
    step('COMPARISON BETWEEN TEAMS', comparison),
    step('TITOLARITA', starting),
    step('teamLevelStaticValue', input.team_level_static),
    step('Result', result),
  ];
}

export function traits(input: DeployabilityInput): DeployabilityReason[] {
  const { role, perc_match_over_6 = 0, perc_match_with_bonus } = input;
  const isOffensive = input.isAttaccante || input.isAla || input.isTrequartista;
  const trait = (has: boolean, type: 'fixed' | 'fixed-negative', name: string) => has && { type, name };
  // dif_costante takes more than 90, while modifiersOf adds its 0.03 above 80, so at 85 the score
  // rises without a trait. The three attacking places share one trait, although their bonuses
  // differ.
  return [
    trait(isOffensive, 'fixed', 'offensivo'),
    trait(input.isRigorista, 'fixed', 'rigorista'),
    trait(input.isTantiCartellini, 'fixed-negative', 'tantiCartellini'),
    trait(input.wasInjured, 'fixed-negative', 'wasInjured'),
    trait(role === 'D' && perc_match_over_6 > 90, 'fixed', 'dif_costante'),
    trait(bringsBonuses(role, perc_match_with_bonus), 'fixed', 'att_costante'),
  ].filter((entry) => entry !== false);
}
