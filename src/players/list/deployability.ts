import type { DeployabilityEntry, DeployabilityInput } from '@/store/records/seasons';
import { brivoloOpt } from '@/store/slices/season';
import type { DeployabilityScore, PlayerTableRow } from '../table/PlayerTableRow';

type ByPlayer<Value> = Readonly<Record<string, Value>>;

/** The shown table: the house's computed inputs or a creator's entries. */
type DeployabilityTable = ByPlayer<DeployabilityInput | DeployabilityEntry>;

export interface DeployabilitySource {
  /** A creator's id, or the house option's. */
  sourceId: string;
  /** The signed-in person is a creator, who sees scores before entering any. */
  isCreator: boolean;
  deployability: DeployabilityTable | undefined;
  deployableValues: ByPlayer<DeployabilityInput> | undefined;
  /** Given by the house editor. */
  deployabilityVarno: ByPlayer<DeployabilityEntry> | undefined;
  /** Gives 0 for a player who is not available. */
  calculateDeployability(input: DeployabilityInput | undefined): DeployabilityScore | 0;
}

export function creatorEntry(
  table: DeployabilityTable | undefined,
  player_id: string,
): DeployabilityEntry | undefined {
  const entry = table?.[player_id];
  return entry && isCreatorEntry(entry) ? entry : undefined;
}

function isCreatorEntry(entry: DeployabilityInput | DeployabilityEntry): entry is DeployabilityEntry {
  return !('isAvailable' in entry);
}

/** Whether a creator has published his scores: advice alone is none. */
export const hasGivenScores = (table: DeployabilityTable) =>
  Object.values(table).some((entry) => isCreatorEntry(entry) && entry.deployability_value != null);

/** Otherwise the house's would pass for those of the creator who is chosen. */
export const hasScores = ({
  sourceId,
  isCreator,
  deployability = {},
}: Omit<DeployabilitySource, 'calculateDeployability'>) =>
  sourceId === brivoloOpt.id || isCreator || hasGivenScores(deployability);

const givenScore = (entry: DeployabilityEntry | undefined) => entry?.deployability_value?.toFixed(1);

/** Reads the score in a player's row: the chosen creator's, else the house editor's, else the computed one. */
export function deployabilityReader(source: DeployabilitySource) {
  const { sourceId, deployability, deployableValues, deployabilityVarno } = source;
  const isHouse = sourceId === brivoloOpt.id;
  const isPublished = hasScores(source);

  return (player_id: string): Pick<PlayerTableRow, 'deployability' | 'deployabilitySub'> => {
    const computed = source.calculateDeployability(deployableValues?.[player_id]) || undefined;
    const creators = isHouse ? undefined : givenScore(creatorEntry(deployability, player_id));
    const score = creators ?? givenScore(deployabilityVarno?.[player_id]) ?? computed?.value ?? '-';
    return { deployability: isPublished ? score : undefined, deployabilitySub: computed?.subValues };
  };
}
