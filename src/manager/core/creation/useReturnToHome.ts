import { useEffect } from 'react';
import { type AppScreenProps, navigationRef } from '@/navigation';

/** However a page is opened, its way back leads to the home. */
export function useReturnToHome(navigation: AppScreenProps<'Iniziamo BRV'>['navigation']) {
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        const isWayBack = action.type === 'GO_BACK' || action.type === 'POP';
        // The page has to be gone first.
        if (isWayBack) setTimeout(() => navigationRef.navigate('Home'));
      }),
    [navigation],
  );
}
