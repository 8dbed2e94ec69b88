import {
  type NavigationAction,
  type ParamListBase,
  type Router,
  StackActions,
  type StackNavigationState,
  type TabNavigationState,
} from '@react-navigation/native';
import type { AppScreenName, AppScreens } from '@/navigation';
import { tabNames } from '../tabs/tabNames';
import { screens } from './screens';

type Stack = StackNavigationState<AppScreens>;
type Tabs = TabNavigationState<ParamListBase>;

const GAME: AppScreenName = 'Game';
const HOME: AppScreenName = 'HomeSkeleton';

/**
 * Whoever opens the home goes back to the one at the foot of the stack. Its tab "Game" can be opened from every screen
 * like a page of the stack.
 */
export function withOneHome<Action extends NavigationAction>(
  stack: Router<Stack, Action>,
): Partial<Router<Stack, Action>> {
  return {
    getStateForAction(state, action, options) {
      const name = nameIn(action);
      if (name !== GAME && name !== HOME) return stack.getStateForAction(state, action, options);
      const goHome = StackActions.popTo(HOME, name === GAME ? { screen: tabNames.game } : undefined);
      return stack.getStateForAction(state, goHome as NavigationAction as Action, options);
    },
  };
}

/**
 * Leaves the names of pages to the stack: in some languages a tab is called like a page. Whoever means the tab jumps
 * to it.
 */
export function withoutPageNames<Action extends NavigationAction>(
  tabs: Router<Tabs, Action>,
): Partial<Router<Tabs, Action>> {
  return {
    getStateForAction(state, action, options) {
      const isPage = action.type === 'NAVIGATE' && nameIn(action) in screens;
      return isPage ? null : tabs.getStateForAction(state, action, options);
    },
  };
}

function nameIn({ payload }: NavigationAction): string {
  return payload && 'name' in payload ? String(payload.name) : '';
}
