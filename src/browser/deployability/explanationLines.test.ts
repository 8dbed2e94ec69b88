/*
 * Checks how a player's reasons become lines: which are kept, in what order, and with which
 * verdict and number of marks. The cases build small reason lists on one fixed player and pass
 * them through `explain`, so that only the reasons vary.
 */
import { translation } from '@/i18n';
import type { DeployabilityReason, PlayerTableRow } from '@/players/table/PlayerTableRow';
import { explanationLines } from './explanationLines';

// The expected sentences are Italian, so the language must be set before any of them is made.
beforeAll(() => translation.changeLanguage('it'));

const player: PlayerTableRow = {
  player_id: 'p',
  name: 'SPARAVENTI',
  role: 'P',
  mantra_roles: ['Por'],
  team_name_short: 'LEC',
};

/**
 * Puts `value` both on the reason and in its `specific` part, next to the weight that decides rank
 * and marks.
 */
const reason = (name: string, value: number, weight: number): DeployabilityReason => ({
  ...{ type: 'normal', name, value },
  specific: { value, weight, role: 'P', myTeam: 'Lecce', opponentTeam: 'Pisa', opponentLevel: 'low' },
});

const explain = (deployabilitySub?: DeployabilityReason[]) =>
  explanationLines({ ...player, deployabilitySub });

test('of eight reasons the six that count most are told: what speaks for him, neither way, against him', () => {
  // By absolute weight 0.09, 0.08, 0.06 and 0.02 stay, with the two fixed reasons, while 0.01 and
  // 0.001 drop out. Grouping by verdict comes after that cut, so 0.06 is told below 0.02 because
  // it speaks against him.
  const lines = explain([
    reason('cleanSheets', 0.9, 0.001),
    reason('generalMedie', 0.8, 0.02),
    reason('last5Medie', 0.75, 0.09),
    reason('layerMedie', 0.6, 0.08),
    reason('attackDefenseGeneral', 0.55, -0.01),
    reason('attackDefenseLast5', 0.4, -0.06),
    { type: 'fixed', name: 'rigorista' },
    { type: 'fixed-negative', name: 'wasInjured' },
    { type: 'prov', name: 'Result', value: 0.7 },
  ]);
  expect(lines.map(({ sentence, verdict, count }) => [sentence, verdict, count])).toEqual([
    ['Buone MV e FMV nelle ultime 5 partite', 'up', 3],
    ['Ottime MV e FMV per il suo ruolo', 'up', 2],
    ['È rigorista', 'up', 2],
    ['Discrete MV e FMV contro le squadre di basso livello', 'neutral', 1],
    ['Stato di forma squadre: difesa del Lecce VS attacco del Pisa', 'down', 3],
    ['Ritorna da un lungo infortunio', 'down', 2],
  ]);
});

test.each([
  [0.6, 0.08, 'neutral', 1],
  [0.58, -0.08, 'neutral', 1],
  [0.7, 0.03, 'up', 3],
  [0.7, 0.029, 'up', 2],
  [0.9, 0.007, 'up', 2],
  [0.9, 0.006, 'up', 1],
  [0.57, -0.03, 'down', 3],
  [0.57, -0.007, 'down', 2],
  [0.57, -0.006, 'down', 1],
])('a value of %d that moves the score by %d is %s, with %d marks', (value, weight, verdict, count) => {
  expect(explain([reason('cleanSheets', value, weight)])).toMatchObject([{ verdict, count }]);
});

test('without reasons there is nothing to tell', () => {
  expect(explain()).toEqual([]);
});
