import { useEffect } from 'react';
import { store } from '@/store/store';
import type { AppScreenProps } from './screens';

type Navigate = AppScreenProps<'Tutorial Iniziale'>['navigation']['navigate'];

/** Leads whoever has not seen it yet to the tutorial about what the page is for. */
export function useTutorial({ navigate }: { navigate: Navigate }, from: string, tutorial: string) {
  useEffect(() => {
    if (store.getState().persisted.tutorialChecked?.includes(tutorial)) return;
    navigate('Tutorial Iniziale', { from, tutorial });
  }, [navigate, from, tutorial]);
}
