import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useGetPublicStrategies, useGetStrategies } from '@/api/main/hooks';
import type { AppScreens } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setStrategy } from '@/store/slices/strategy';
import { useFreshPlanOnPage } from '../../rereadPlan';
import { isDeletionOpen } from '../../strategies/strategyActions';
import { chooseStrategy } from './chooseStrategy';

/**
 * Sees to it that the planner has a strategy to work on, or leads to the page that makes one. It decides on lists
 * that are not being read again: a strategy that was just made may be missing from the old ones.
 */
export function useOpenStrategy(isAsta: boolean) {
  const [strategies, status, refetch] = useGetStrategies();
  const [published, publishedStatus, refetchPublished] = useGetPublicStrategies();
  const isLoaded = strategies !== undefined && published !== undefined;
  const isSettled = status === 'fulfilled' && publishedStatus === 'fulfilled';

  const open = useAppSelector(({ strategy }) => strategy.strategy);
  const isDeleting = useAppSelector(isDeletionOpen);
  const listed = isLoaded && isSettled ? chooseStrategy(open, strategies, published) : open;
  // The only strategy comes back if its deletion is refused.
  const chosen = listed ?? (isDeleting ? open : undefined);
  const isOpen = ({ strategy_id }: { strategy_id: string }) => strategy_id === open?.strategy_id;
  const isOwn = strategies?.some(isOpen);

  const dispatch = useAppDispatch();
  const createStrategy = useCreateStrategy(isAsta);
  const isLedToCreation = useRef(false);
  // What the lists lack, another phone may have made since they were read.
  const [isReadAgain, setIsReadAgain] = useState(false);
  const settle = useEffectEvent(() => {
    if (chosen !== open) dispatch(setStrategy(chosen ?? null));
    if (chosen || isDeleting || isLedToCreation.current) return;
    if (!isReadAgain) {
      refetch().then(() => setIsReadAgain(true));
      return;
    }
    isLedToCreation.current = true;
    createStrategy();
  });
  const isFocused = useIsFocused();
  useFreshPlanOnPage();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the strategy chosen and the open one decide
  useEffect(() => {
    if (isFocused && isSettled) settle();
  }, [isFocused, isSettled, isDeleting, isReadAgain, chosen, open]);

  return {
    strategies: strategies ?? [],
    strategy: isLoaded && chosen === open ? open : undefined,
    /** Of the creator whose public strategy is open; absent for one of the user's own. */
    creator_id: isOwn ? undefined : published?.find(isOpen)?.app_user.creator_id,
    isMissing: isSettled && isReadAgain && !isDeleting && !chosen,
    createStrategy,
    isFailed: !(isLoaded && open) && (status === 'rejected' || publishedStatus === 'rejected'),
    retry() {
      refetch();
      refetchPublished();
    },
  };
}

/** Opens the page that creates a strategy: in the planner's place, but over an auction, which goes on. */
function useCreateStrategy(isAsta: boolean) {
  const navigation = useNavigation<NativeStackNavigationProp<AppScreens>>();
  return () => {
    const params = { from: isAsta ? 'Asta' : 'Strategie', importFromCreator: false };
    if (isAsta) navigation.push('Crea Nuova Strategia', params);
    else navigation.replace('Crea Nuova Strategia', params);
  };
}
