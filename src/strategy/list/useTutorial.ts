import { useEffect } from 'react';
import type { AppScreenProps } from '@/navigation';
import { store } from '@/store/store';

const TUTORIAL = 'welcome_strategy';

/** Leads whoever has not seen it yet to the tutorial about strategies. */
export function useTutorial(navigation: AppScreenProps<'Strategie'>['navigation'], from: string) {
  useEffect(() => {
    if (store.getState().persisted.tutorialChecked?.includes(TUTORIAL)) return;
    navigation.navigate('Tutorial Iniziale', { from, tutorial: TUTORIAL });
  }, [navigation, from]);
}
