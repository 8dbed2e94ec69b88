import type { PublicStrategy } from '@/api/main/strategies';
import { setObjectAsFirst } from '@/api/rows';
import { type CreatorEntry, creatorEntries } from '@/creators/creatorEntries';
import { settings } from '@/settings';
import type { Expert } from '@/store/records/creators';

const houseCreators: readonly string[] = Object.values(settings.houseCreatorIds);

/** Whose strategies can be imported: those who have published one first, and before them whoever was asked for. */
export function creatorsToImportFrom(
  experts: readonly Expert[] | undefined,
  published: readonly PublicStrategy[] | undefined,
  wanted?: string,
): CreatorEntry[] {
  if (!experts || !published) return [];
  const creators = creatorEntries(experts, published).filter(
    ({ expert_id }) => !houseCreators.includes(expert_id),
  );
  return (wanted && setObjectAsFirst(creators, 'expert_id', wanted)) || creators;
}
