import type { ClonePart } from '@/api/main/strategies';
import type { PlayerOverride, PlayerStrategy, Simulation, Strategy } from '@/store/records/strategies';

export interface StoredStrategy {
  record: Strategy & { user_id: string };
  players: PlayerStrategy[];
  /** Each person's own squad, by account id. */
  simulations?: Record<string, Simulation | null>;
  /** Everybody may see and copy it. */
  isPublic?: boolean;
  /** On a copy that follows its original: what it takes over when the original changes. */
  followedParts?: ClonePart[];
}

export const emptyStrategies = () => ({
  /** By `strategy_id`. */
  byId: {} as Record<string, StoredStrategy>,
  /** Of strategies and leagues alike. */
  overrides: [] as PlayerOverride[],
});
