import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { generalApi } from '@/api/main/generalApi';
import { useGetExperts, useGetPublicStrategies } from '@/api/main/hooks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectStrategy } from '@/store/selectStrategy';
import { setNotAvailableModal } from '@/store/slices/appGeneral';
import { store } from '@/store/store';
import { tellFailure } from '@/store/tellFailure';
import { AllCreators } from './AllCreators';
import { type CreatorEntry, creatorEntries, publicStrategyOf } from './creatorEntries';

interface PublishedCreatorsProps {
  /** The title of the page that opens the strategy. */
  from: string;
  /** A text's key. */
  title?: string;
  noHeader?: boolean;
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

  async function openCreator(creator: CreatorEntry) {
    const known = strategies ?? (await readStrategies());
    if (!known || !navigation.isFocused()) return;
    const published = publicStrategyOf(creator, known);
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
      showActive={strategies !== undefined}
      onClick={openCreator}
    />
  );
}

/** For a tap that comes before they are there. Tells the person when they cannot be had. */
async function readStrategies() {
  const { getPublicStrategies } = generalApi.endpoints;
  try {
    return await store.dispatch(getPublicStrategies.initiate(undefined, { subscribe: false })).unwrap();
  } catch {
    tellFailure(undefined, true);
    return undefined;
  }
}
