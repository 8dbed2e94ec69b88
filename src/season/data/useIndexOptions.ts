import { isShut } from '@/api/isShut';
import { generalApi } from '@/api/main/generalApi';
import { useGetExperts, useGetIndexCreators, useGetNextMatches } from '@/api/main/hooks';
import appConfig from '@/config';
import { settings } from '@/settings';
import { useAppSelector } from '@/store/hooks';
import type { IndexOption, NextMatch } from '@/store/records/seasons';
import { brivoloOpt } from '@/store/slices/season';

/** Whose deployability index the person can follow: the house's first, then a creator's own, or those published. */
export function useIndexOptions(): readonly IndexOption[] {
  const user = useAppSelector(({ auth }) => auth.user);
  const [experts] = useGetExperts();
  const [publishers] = useGetIndexCreators({ skip: Boolean(user?.creator_id) });
  // The error stays while the list is asked for again, and with it the chips that do so.
  const isUnknown = useAppSelector((state) =>
    isShut(generalApi.endpoints.getIndexCreators.select()(state).error),
  );
  const [next] = useGetNextMatches({ season: appConfig.season });
  if (user?.creator_id) {
    return [brivoloOpt, { id: user.creator_id, name: user.username ?? '', image: user.image }];
  }
  // Not every service lists them. Whoever forecasts the matches publishes an index, too.
  const substitutes = isUnknown ? forecasters(next?.nextMatches) : [];
  const ids = publishers?.map(({ creator_id }) => creator_id) ?? substitutes;
  const creators = ids.flatMap((creator_id) => {
    const expert = experts?.find(({ expert_id }) => expert_id === creator_id);
    return expert ? [{ id: creator_id, name: expert.name, image: expert.profile_image }] : [];
  });
  return [brivoloOpt, ...creators];
}

function forecasters(matches: readonly NextMatch[] = []): string[] {
  const ids = new Set(matches.flatMap(({ pronostici }) => Object.keys(pronostici ?? {})));
  return [...ids].filter((id) => id !== settings.houseCreatorIds.editor);
}
