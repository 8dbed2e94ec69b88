import { settings } from '@/settings';
import type { Expert } from '@/store/records/creators';

/** The editor who keeps the house index, and the editorial account. */
export const HOUSE_CREATOR_IDS: readonly string[] = Object.values(settings.houseCreatorIds);

/** Whom people can follow and ask. */
export const withoutHouseCreators = <Creator extends Pick<Expert, 'expert_id'>>(
  creators: readonly Creator[],
): Creator[] => creators.filter(({ expert_id }) => !HOUSE_CREATOR_IDS.includes(expert_id));
