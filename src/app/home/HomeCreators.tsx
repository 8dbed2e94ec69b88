/*
 * Joins the creators with the strategies they have published and lists them. A tap on a creator
 * with a published strategy selects it and moves to the strategy page; for one without, it raises
 * the "not available" modal through the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useGetExperts, useGetPublicStrategies } from '@/api/main/hooks';
import { selectStrategy } from '@/auth/selectStrategy';
import { AllCreators } from '@/creators/AllCreators';
import { type CreatorEntry, creatorEntries, publicStrategyOf } from '@/creators/creatorEntries';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setNotAvailableModal } from '@/store/slices/appGeneral';

/** A tap opens what the creator has published. */
export function HomeCreators({ from }: { from: string }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const preferences = useAppSelector(({ persisted }) => persisted.creditsPreference);
  const [creators, status] = useGetExperts();
  const [strategies] = useGetPublicStrategies();

  function openCreator(creator: CreatorEntry) {
    const published = publicStrategyOf(creator, strategies);
    if (!published) {
      dispatch(setNotAvailableModal(creator));
      return;
    }
    // The user's own credits for this strategy win over the published ones. A preference of 0
    // counts as none, so 0 against a published 500 gives 500.
    const preferred = preferences?.[published.strategy_id];
    // Selected before navigating, and as a copy, so the fetched record keeps its own credits.
    selectStrategy({ ...published, credits: preferred || published.credits });
    navigation.navigate('Strategia', { from });
  }

  // Undefined means still waiting. After a failed request the entries are built without creators,
  // so the list doesn't wait forever.
  const isKnown = creators || status === 'rejected';
  return (
    <AllCreators
      experts={isKnown ? creatorEntries(creators, strategies) : undefined}
      showActive
      onClick={openCreator}
    />
  );
}
