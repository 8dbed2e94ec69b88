/*
 * Pins down the sentences that explain a score, word for word, in Italian and then in English.
 * Reasons are built by hand and passed to createDeployabilityUpsAndDowns, whose lines are compared
 * by text, value and order. The language is state shared by the tests, so it is set before them
 * and put back by the one that changes it.
 */
import { translation } from '@/i18n';
import type { DeployabilityReason } from '@/players/table/PlayerTableRow';
import { createDeployabilityUpsAndDowns } from './upsAndDowns';

// The promise is returned so that the tests wait until the Italian texts are active.
beforeAll(() => translation.changeLanguage('it'));

type Details = NonNullable<DeployabilityReason['specific']>;

/**
 * The value is stored twice because the sentence is chosen from the one in `specific`, while
 * sorting and the NaN check use the outer one.
 */
const normal = (name: string, value: number | undefined, specific: Details = {}): DeployabilityReason => ({
  ...{ type: 'normal', name, value },
  specific: { value, weight: -0.1, ...specific },
});

// Many values sit on or next to a bound: 0.58 is already fair, and 0.39 and 0.4 fall on either
// side of the limit for titolarita. A defender's 0.3 means a very high chance of conceding, since
// a low value is a weak defence. Altrove is in no article list and so stands without one, and
// Roma's row has no opponentLevel, which reads as low.
test.each<[string, number, Details, string | undefined]>([
  ['generalMedie', 0.45, {}, 'Pessime MV e FMV per il suo ruolo'],
  ['generalMedie', 0.5, {}, 'Basse MV e FMV per il suo ruolo'],
  ['generalMedie', 0.8, {}, 'Ottime MV e FMV per il suo ruolo'],
  ['last5Medie', 0.58, {}, 'Discrete MV e FMV nelle ultime 5 partite'],
  ['layerMedie', 0.7, { opponentLevel: 'mid' }, 'Buone MV e FMV contro le squadre di medio livello'],
  [
    'attackDefenseGeneral',
    0.6,
    { role: 'P', myTeam: 'Juventus', opponentTeam: 'Napoli' },
    'Valore difesa della Juventus VS Valore attacco del Napoli',
  ],
  [
    'attackDefenseLast5',
    0.6,
    { role: 'C', myTeam: 'Spezia', opponentTeam: 'Altrove' },
    'Stato di forma squadre: attacco dello Spezia VS difesa Altrove',
  ],
  [
    'attackDefenseLevels',
    0.3,
    { role: 'D', myTeam: 'Inter', opponentLevel: 'top' },
    "Altissima probabilità dell'Inter di subire gol contro squadre di alto livello",
  ],
  [
    'attackDefenseLevels',
    0.85,
    { role: 'A', myTeam: 'Milan', opponentLevel: 'low' },
    'Altissima probabilità del Milan di fare gol contro squadre di basso livello',
  ],
  [
    'attackDefenseLevels',
    0.5,
    { role: 'D', myTeam: 'Roma' },
    'Alta probabilità della Roma di subire gol contro squadre di basso livello',
  ],
  [
    'balanceWinLoss',
    0.6,
    { myTeam: 'Como', opponentTeam: 'Lazio' },
    'Risultati del Como VS Risultati della Lazio',
  ],
  ['cleanSheets', 0.6, {}, 'Percentuale di clean sheets'],
  ['titolarita', 0.39, {}, 'Alta probabilità di non prendere voto'],
  ['titolarita', 0.4, {}, 'Rischio di non prendere voto'],
  ['levelsComparisonStatic', 0.33, {}, 'Avversario sulla carta superiore'],
  ['levelsComparisonStatic', 0.5, {}, undefined],
  ['levelsComparisonStatic', 0.83, {}, 'Avversario sulla carta inferiore'],
  ['somethingNew', 0.5, {}, undefined],
])('%s of %d with %j', (name, value, specific, sentence) => {
  const lines = createDeployabilityUpsAndDowns([normal(name, value, specific)]);
  // A row without a sentence must yield no line at all, not a line with empty text.
  expect(lines).toEqual(sentence ? [{ sentence, value, weight: -0.1, weight_abs: 0.1 }] : []);
});

test('sentences run from the highest value down, without the steps of the sum and terms without a value', () => {
  const lines = createDeployabilityUpsAndDowns([
    normal('layerMedie', undefined),
    normal('last5Medie', Number.NaN),
    normal('cleanSheets', 0.7),
    normal('titolarita', 0.3),
    { type: 'prov', name: 'Result', value: 1 },
    { type: 'fixed-negative', name: 'wasInjured' },
    { type: 'fixed', name: 'rigorista' },
  ]);
  // Penalty taking has a fixed 0.7 and ties with the clean sheets; the stable sort keeps normal
  // reasons ahead of fixed ones. The injury's fixed 0.4 lands above 0.3.
  expect(lines.map(({ sentence, value, weight }) => [sentence, value, weight])).toEqual([
    ['Percentuale di clean sheets', 0.7, -0.1],
    ['È rigorista', 0.7, 0.015],
    ['Ritorna da un lungo infortunio', 0.4, -0.015],
    ['Alta probabilità di non prendere voto', 0.3, -0.1],
  ]);
  expect(createDeployabilityUpsAndDowns(undefined)).toEqual([]);
});

test('in English a reason is English from its first word to its last', async () => {
  const clubs = { role: 'D', myTeam: 'Inter', opponentTeam: 'Napoli', opponentLevel: 'mid' } as const;
  await translation.changeLanguage('en');
  const lines = createDeployabilityUpsAndDowns([
    normal('layerMedie', 0.6, clubs),
    normal('attackDefenseLevels', 0.5, clubs),
    { type: 'fixed-negative', name: 'wasInjured' },
    normal('attackDefenseLast5', 0.3, clubs),
  ]);
  // Italian returns before the expectation, so a failed comparison cannot leave English switched
  // on.
  await translation.changeLanguage('it');
  // The order follows the values 0.6, 0.5, 0.4 for the injury, and 0.3. No Italian article may
  // slip in before Inter or Napoli.
  expect(lines.map(({ sentence }) => sentence)).toEqual([
    'Fair AR and FAR against medium-level teams',
    'High probability of Inter conceding against medium-level teams',
    'Back from a long injury',
    'Form of the teams: Inter defence VS Napoli attack',
  ]);
});
