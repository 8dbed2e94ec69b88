import type { PlayerWithStats } from '@/store/records/players';
import { modulesListMantra } from '../modules/mantraModules';
import { type FormationModule, lineNames, type PitchLine } from '../modules/pitchLines';
import type { LinePlayers } from './LinePlayers';

/**
 * Spreads a real club's starters, who come from the goalkeeper to the forwards, over the lines of its module.
 * Those for whom the module has no place are left out.
 */
export function getFormazione(
  players: readonly PlayerWithStats[],
  starters: readonly ({ player_id: string } | null | undefined)[],
  module: FormationModule,
): LinePlayers {
  const lines: LinePlayers = { P: [], D: [], E: [], C: [], T: [], A: [] };
  const places = placesOf(module);
  for (const [index, starter] of starters.entries()) {
    const line = places[index];
    // Whoever is given last in a line is drawn first.
    if (line) lines[line].unshift(players.find(({ player_id }) => player_id === starter?.player_id));
  }
  return lines;
}

/** The line of each place, such as P, D, D, D, D, C and so on. */
function placesOf(module: FormationModule): PitchLine[] {
  const lines = modulesListMantra[module];
  if (!lines) return ['P'];
  return (['P', 'D', 'E', 'C', 'T', 'A'] as const).flatMap((line) => {
    const name = lineNames[line];
    const count = name === 'portieri' ? 1 : (lines[name]?.n ?? 0);
    return Array.from({ length: count }, () => line);
  });
}
