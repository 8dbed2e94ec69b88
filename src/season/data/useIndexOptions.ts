import { useGetExperts, useGetIndexCreators } from '@/api/main/hooks';
import { useAppSelector } from '@/store/hooks';
import type { IndexOption } from '@/store/records/seasons';
import { brivoloOpt } from '@/store/slices/season';

/** Whose deployability index the person can follow: the house's first, then a creator's own, or those published. */
export function useIndexOptions(): readonly IndexOption[] {
  const user = useAppSelector(({ auth }) => auth.user);
  const [experts] = useGetExperts();
  const [publishers] = useGetIndexCreators({ skip: Boolean(user?.creator_id) });
  if (user?.creator_id) {
    return [brivoloOpt, { id: user.creator_id, name: user.username ?? '', image: user.image }];
  }
  const creators = (publishers ?? []).flatMap(({ creator_id }) => {
    const expert = experts?.find(({ expert_id }) => expert_id === creator_id);
    return expert ? [{ id: creator_id, name: expert.name, image: expert.profile_image }] : [];
  });
  return [brivoloOpt, ...creators];
}
