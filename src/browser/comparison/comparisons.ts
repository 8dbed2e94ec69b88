import { parseJson } from '@/platform/json';
import type { PlayerWithStats } from '@/store/records/players';
import { isRecord } from '@/store/savedKinds';

export interface ComparedPlayer extends PlayerWithStats {
  /** Shown unasked, to somebody who has compared nobody yet. */
  isExample?: boolean;
}

/** Nobody stands on a side that was cleared or never chosen. */
export type Pair = readonly [left?: ComparedPlayer | null, right?: ComparedPlayer | null];

export type Side = 0 | 1;

/** The last pair is empty: there the person starts the next one. */
export type Comparisons = readonly Pair[];

const openSlot: Pair = [];

const isEmpty = (pair: Pair) => !pair[0] && !pair[1];

/** What a league's saved text says; nothing if it names nobody. */
export function readComparisons(text: unknown): Comparisons | undefined {
  let saved: unknown;
  try {
    saved = parseJson(String(text));
  } catch {
    return undefined;
  }
  if (!Array.isArray(saved)) return undefined;
  const pairs = saved
    .filter(Array.isArray)
    .map(([left, right]): Pair => [readPlayer(left), readPlayer(right)])
    .filter((pair) => !isEmpty(pair));
  return pairs.length > 0 ? [...pairs, openSlot] : undefined;
}

function readPlayer(saved: unknown) {
  const isPlayer = isRecord(saved) && typeof saved.player_id === 'string' && typeof saved.name === 'string';
  return isPlayer ? (saved as unknown as ComparedPlayer) : null;
}

/** Without the match days, four fifths of a record: all that the app saves has to fit into one text. */
export function writeComparisons(comparisons: Comparisons): string {
  return JSON.stringify(comparisons, (name, value) => (name === 'gamestats' ? undefined : value));
}

/** Those of the two players who are in the season. */
export function exampleComparisons(
  players: readonly PlayerWithStats[],
  [left, right]: readonly string[],
): Comparisons {
  const example = (id?: string): ComparedPlayer | null => {
    const player = players.find(({ player_id }) => player_id === id);
    return player ? { ...player, isExample: true } : null;
  };
  const pair: Pair = [example(left), example(right)];
  return isEmpty(pair) ? [openSlot] : [pair, openSlot];
}

/** With somebody else, or nobody, on a side of one pair. A pair without players goes. */
export function withPlayer(
  comparisons: Comparisons,
  index: number,
  side: Side,
  player: PlayerWithStats | null,
): Comparisons {
  const [left, right] = comparisons[index] ?? openSlot;
  const pair: Pair = side === 0 ? [player, right] : [left, player];
  const before = comparisons.slice(0, index);
  const after = comparisons.slice(index + 1);
  const changed = isEmpty(pair) ? [...before, ...after] : [...before, pair, ...after];
  const last = changed.at(-1);
  return last && isEmpty(last) ? changed : [...changed, openSlot];
}
