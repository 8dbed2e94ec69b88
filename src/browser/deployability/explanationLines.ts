import {
  createDeployabilityUpsAndDowns,
  type DeployabilitySentence,
} from '@/lineup/deployability/upsAndDowns';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';

type Verdict = 'up' | 'neutral' | 'down';

interface Marks {
  verdict: Verdict;
  /** From 1 to 3, by how much the reason counts. */
  count: number;
}

export interface ExplanationLine extends Marks {
  sentence: string;
}

const MOST_LINES = 6;
const verdicts: readonly Verdict[] = ['up', 'neutral', 'down'];

/** What moved a player's score most: what speaks for him, then what does neither, then what speaks against him. */
export function explanationLines({ deployabilitySub }: PlayerTableRow): ExplanationLine[] {
  const lines = createDeployabilityUpsAndDowns(deployabilitySub)
    .sort((one, other) => other.weight_abs - one.weight_abs)
    .slice(0, MOST_LINES)
    .map((line) => ({ sentence: line.sentence, ...getIcons(line) }));
  return verdicts.flatMap((verdict) => lines.filter((line) => line.verdict === verdict));
}

function getIcons({ value, weight, weight_abs }: DeployabilitySentence): Marks {
  if (value >= 0.58 && value < 0.7) return { verdict: 'neutral', count: 1 };
  const count = weight_abs >= 0.03 ? 3 : weight_abs >= 0.007 ? 2 : 1;
  return { verdict: weight > 0 ? 'up' : 'down', count };
}
