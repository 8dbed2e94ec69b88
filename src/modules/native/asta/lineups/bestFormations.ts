import { calcBestModuloClassic } from '@/lineup/best/calcBestModuloClassic';
import { calcBestModuloMantra } from '@/lineup/best/calcBestModuloMantra';
import type { getFormazionePlayers } from '@/lineup/best/getFormazionePlayers';
import type { FormationModule } from '@/lineup/modules/pitchLines';
import type { PlayersById } from '@/modules/shared/asta/selectors';

type TeamPlayers = ReturnType<typeof getFormazionePlayers>;

/** Each team's best formation by its id, laid over the remembered ones; a team of no worth loses its own. */
export function bestFormations(
  remembered: Readonly<Record<string, FormationModule>>,
  teams: Readonly<Record<string, TeamPlayers>>,
  players: PlayersById,
): Record<string, FormationModule> {
  const formations = { ...remembered };
  for (const [fantateam_id, bought] of Object.entries(teams)) {
    const best = Array.isArray(bought)
      ? calcBestModuloMantra(bought, players)
      : calcBestModuloClassic(bought);
    if (best) formations[fantateam_id] = best;
    else delete formations[fantateam_id];
  }
  return formations;
}
