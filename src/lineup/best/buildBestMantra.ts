import type { FormationModule } from '../modules/pitchLines';
import { arrangeMantra, type PlayersById } from './arrangeMantra';
import type { LineupCriterion, LineupPlayer, MantraLineup } from './LineupPlayer';

/**
 * The module's eleven out of a squad whose best players come first. Null for a classic squad, which needs
 * none: the first players of each role fill its lines.
 */
export function buildBestMantra<Player extends LineupPlayer>(
  players: readonly Player[] | null | undefined,
  playersById: PlayersById,
  isMantra: boolean,
  module: FormationModule,
  criterion?: LineupCriterion,
): MantraLineup<Player> | null | undefined {
  if (!isMantra) return null;
  if (!players) return undefined;
  const lineup: MantraLineup<Player> = {};
  for (const { player, role, ruoliOccupati } of arrangeMantra(players, playersById, module, criterion)) {
    lineup[role] = [...(lineup[role] ?? []), { ...player, ruoliOccupati }];
  }
  return lineup;
}
