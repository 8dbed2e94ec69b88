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
type RoomParams = AppScreens['Asta'];
type Tabs = TabNavigationState<ParamListBase>;

const GAME: AppScreenName = 'Game';
const HOME: AppScreenName = 'HomeSkeleton';
const HOME_TAB: AppScreenName = 'Home';
const ROOM: AppScreenName = 'Asta';

/**
 * Whoever opens the home goes back to the one at the foot of the stack. Its tabs "Home" and "Game" can be opened from
 * every screen like pages of the stack. An auction's room takes the place of the one that is open: the store holds a
 * single one, and a second room would take it away from the first.
 */
export function withOneHomeAndRoom<Action extends NavigationAction>(
  stack: Router<Stack, Action>,
): Partial<Router<Stack, Action>> {
  return {
    getStateForAction(state, action, options) {
      const take = (from: Stack, step: NavigationAction) =>
        stack.getStateForAction(from, step as Action, options);
      const [first = action, second] = wayBack(state, action);
      const reached = take(state, first);
      return second && reached ? take(reached as Stack, second) : reached;
    },
  };
}

/** The steps that lead there by pages that are open already. */
function wayBack({ routes }: Stack, action: NavigationAction): NavigationAction[] {
  switch (nameIn(action)) {
    case GAME:
      return [StackActions.popTo(HOME, { screen: tabNames.game })];
    case HOME_TAB:
      return [StackActions.popTo(HOME, { screen: tabNames.home })];
    case HOME:
      return [StackActions.popTo(HOME)];
    case ROOM: {
      const { params } = action.payload as { params?: RoomParams };
      const open = routes.find(({ name }) => name === ROOM);
      if (!open) return [];
      const goBack = StackActions.popTo(ROOM, params);
      const wanted = auctionIn(params);
      const isOpen = !wanted || wanted === auctionIn(open.params as RoomParams);
      // Another auction gets a page of its own, so that the one before is left, and can object.
      return isOpen ? [goBack] : [goBack, StackActions.replace(ROOM, params)];
    }
    default:
      return [];
  }
}

const auctionIn = (params: RoomParams) => params?.asta_id || params?.asta;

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
