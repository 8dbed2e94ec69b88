import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useGetExperts, useGetPublicStrategies } from '@/api/main/hooks';
import { selectStrategy } from '@/auth/selectStrategy';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setNotAvailableModal } from '@/store/slices/appGeneral';
import { AllCreators } from './AllCreators';
import { type CreatorEntry, creatorEntries, publicStrategyOf } from './creatorEntries';

interface PublishedCreatorsProps {
  /** The title of the page that opens the strategy. */
  from: string;
  /** A text's key. */
  title?: string;
  /** Before the creators. */
  otherElements?: ReactNode;
  /** Onto further lines, in place of scrolling sideways. */
  wrap?: boolean;
}

/** A tap opens what the creator has published. */
export function PublishedCreators({ from, ...strip }: PublishedCreatorsProps) {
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
    const preferred = preferences?.[published.strategy_id];
    selectStrategy({ ...published, credits: preferred || published.credits });
    navigation.navigate('Strategia', { from });
  }

  const isKnown = creators || status === 'rejected';
  return (
    <AllCreators
      {...strip}
      experts={isKnown ? creatorEntries(creators, strategies) : undefined}
      showActive
      onClick={openCreator}
    />
  );
}
