import { StackActions, useNavigation } from '@react-navigation/native';
import type { AppScreens } from '@/navigation';

const PAGE = 'Crea Nuova Strategia' satisfies keyof AppScreens;

/** Leads to the page that imports a creator's strategy, from which the auction room can be gone back to. */
export function useImportPage(isAsta: boolean) {
  const navigation = useNavigation();
  const openPage = isAsta ? StackActions.push : StackActions.replace;
  const params: AppScreens[typeof PAGE] = { from: isAsta ? 'Asta' : 'Strategie', importFromCreator: true };

  return () => {
    if (navigation.isFocused()) navigation.dispatch(openPage(PAGE, params));
  };
}
