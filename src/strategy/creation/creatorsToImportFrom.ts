import type { PublicStrategy } from '@/api/main/strategies';
import { type CreatorEntry, creatorEntries } from '@/creators/creatorEntries';
import { withoutHouseCreators } from '@/creators/houseCreators';
import { setObjectAsFirst } from '@/plain/rows';
import type { Expert } from '@/store/records/creators';

/** Whose strategies can be imported: those who have published one first, and before them whoever was asked for. */
export function creatorsToImportFrom(
  experts: readonly Expert[] | undefined,
  published: readonly PublicStrategy[] | undefined,
  wanted?: string,
): CreatorEntry[] {
  if (!experts || !published) return [];
  const creators = withoutHouseCreators(creatorEntries(experts, published));
  return (wanted && setObjectAsFirst(creators, 'expert_id', wanted)) || creators;
}
