/*
 * Lets a tab bar announce a press to listeners first and switch tabs afterwards.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { TabActions } from '@react-navigation/native';

/** Opens a tab, unless a listener of "tabPress" prevents it. */
export function pressTab(
  { state, navigation }: Pick<MaterialTopTabBarProps, 'state' | 'navigation'>,
  index: number,
) {
  const route = state.routes[index];
  if (!route) return;
  const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
  // Checked after the event, so listeners also hear a press on the tab already open.
  if (state.index === index || event.defaultPrevented) return;
  navigation.dispatch({ ...TabActions.jumpTo(route.name, route.params), target: state.key });
}
