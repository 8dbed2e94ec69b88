import {
  type NavigationAction,
  StackActions,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';

/**
 * Keeps the page on which this stands, as long as `isHeld`. `ask` is called with whatever would have removed the page,
 * which can be dispatched again. Returns what brings the page into sight when others lie over it: nobody would see
 * what the question is about, and iOS opens no window out of a covered page.
 */
export function useHeldPage(isHeld: boolean, ask: (action: NavigationAction) => void): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  usePreventRemove(isHeld, ({ data: { action } }) => ask(action));

  return () => {
    const { routes = [] } = navigation.getState() ?? {};
    const pagesAbove = routes.length - 1 - routes.findIndex((route) => route.key === key);
    if (pagesAbove > 0) navigation.dispatch(StackActions.pop(pagesAbove));
  };
}
