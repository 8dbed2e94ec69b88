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
const HOME_TAB: AppScreenName = 'Home';
const ROOM = 'Asta' satisfies AppScreenName;

/**
 * Whoever opens the home goes back to the one at the foot of the stack. Its tabs "Home" and "Game" can be opened from
 * every screen like pages of the stack. Whoever opens an auction's room while one is open goes back to that one, too,
 * which changes to the auction: the store holds a single one, and a second room would take it away from the first.
 */
export function withOneHomeAndRoom<Action extends NavigationAction>(
  stack: Router<Stack, Action>,
): Partial<Router<Stack, Action>> {
  return {
    getStateForAction(state, action, options) {
      const goBack = wayBack(state, action) as NavigationAction | undefined;
      return stack.getStateForAction(state, (goBack as Action) ?? action, options);
    },
  };
}

function wayBack({ routes }: Stack, action: NavigationAction) {
  switch (nameIn(action)) {
    case GAME:
      return StackActions.popTo(HOME, { screen: tabNames.game });
    case HOME_TAB:
      return StackActions.popTo(HOME, { screen: tabNames.home });
    case HOME:
      return StackActions.popTo(HOME);
    case ROOM: {
      const { params } = action.payload as { params?: AppScreens[typeof ROOM] };
      return routes.some(({ name }) => name === ROOM) ? StackActions.popTo(ROOM, params) : undefined;
    }
  }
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
