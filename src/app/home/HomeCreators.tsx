import { useNavigation } from '@react-navigation/native';
import { useGetExperts, useGetPublicStrategies } from '@/api/main/hooks';
import { selectStrategy } from '@/auth/selectStrategy';
import { AllCreators } from '@/creators/AllCreators';
import { type CreatorEntry, creatorEntries, publicStrategyOf } from '@/creators/creatorEntries';
import { setNotAvailableModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';

/** A tap opens what the creator has published. */
export function HomeCreators({ from }: { from: string }) {
  const navigation = useNavigation();
  const [creators] = useGetExperts();
  const [strategies] = useGetPublicStrategies();

  function openCreator(creator: CreatorEntry) {
    const published = publicStrategyOf(creator, strategies);
    if (!published) {
      store.dispatch(setNotAvailableModal(creator));
      return;
    }
    const preferred = store.getState().persisted.creditsPreference?.[published.strategy_id];
    selectStrategy({ ...published, credits: preferred || published.credits });
    navigation.navigate('Strategia', { from });
  }

  return <AllCreators experts={creatorEntries(creators, strategies)} showActive onClick={openCreator} />;
}
