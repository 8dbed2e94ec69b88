import { useSyncExternalStore } from 'react';
import { useHasUnsavedForm } from '@/components/MD';
import { type AppScreenName, navigationRef } from '@/navigation';

const ROOM: AppScreenName = 'Asta';

const isRoomOpen = () =>
  navigationRef.isReady() && Boolean(navigationRef.getRootState()?.routes.some(({ name }) => name === ROOM));
const listenToPages = (listener: () => void) => navigationRef.addListener('state', listener);

/** Whether an update would cost the person something: what he has changed in a form, or the auction that he is in. */
export function useHasToWait(): boolean {
  const isInRoom = useSyncExternalStore(listenToPages, isRoomOpen);
  return useHasUnsavedForm() || isInRoom;
}
