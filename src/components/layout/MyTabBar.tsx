import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { mixpanel_events, trackEvent } from '@/analytics';
import { PlatformView, rgba } from '@/components/MD';
import { translation } from '@/i18n';
import { ScrollView } from '@/platform/scrollers';
import { pressTab } from './pressTab';
import { TabButton } from './TabButton';

interface MyTabBarProps extends Pick<MaterialTopTabBarProps, 'state' | 'navigation'> {
  /** The bottom safe-area inset, kept free below the buttons. */
  bottom: number;
  getIconForRoute: (name: string, focused: boolean) => ReactNode;
  /** How many buttons fit the window's width: all of them unless given. */
  fixedNumberToView?: number;
  /** "auto" lets a row that is wider than the window scroll. */
  overflow?: 'visible' | 'auto';
  /** Shows the icons alone. */
  hideName?: boolean;
  testID?: string;
  /** The tab whose press calls `navigationOverride`, when there is one, in place of opening it. */
  routeOverride?: string;
  navigationOverride?: () => void;
}

const BAR_HEIGHT = 64;
/** What the buttons leave free of the window's width, in px. */
const FREE_WIDTH = 52;

/** The bar at the foot of a set of tabs. Route names are the labels. */
export function MyTabBar({
  state,
  navigation,
  bottom,
  getIconForRoute,
  fixedNumberToView,
  overflow = 'visible',
  hideName = false,
  testID,
  routeOverride,
  navigationOverride,
}: MyTabBarProps) {
  const { width } = useWindowDimensions();
  const buttonWidth = (width - FREE_WIDTH) / (fixedNumberToView ?? state.routes.length);

  const row = useRef<ScrollView>(null);
  // A tab that was swiped to may lie beyond the row's edge.
  useEffect(() => {
    row.current?.scrollTo({ x: (state.index + 0.5) * buttonWidth - width / 2 });
  }, [state.index, buttonWidth, width]);

  function press(index: number) {
    const route = state.routes[index];
    if (!route) return;
    trackEvent(mixpanel_events.stagione_tab_cliccata, { type: route.name });
    if (navigationOverride && route.name === routeOverride) return navigationOverride();
    pressTab({ state, navigation }, index);
  }

  const buttons = (
    <PlatformView
      style={[styles.buttons, { paddingBottom: bottom }, !fixedNumberToView && { width }]}
      role="tablist"
    >
      {state.routes.map(({ key, name }, index) => {
        const focused = state.index === index;
        return (
          <TabButton
            key={key}
            name={name}
            focused={focused}
            raised={name === translation.t('game_eng_tab')}
            hideName={hideName}
            width={buttonWidth}
            onPress={() => press(index)}
            testID={`${testID ? `${testID}-` : ''}${name}-btn-MTB`}
          >
            {getIconForRoute(name, focused)}
          </TabButton>
        );
      })}
    </PlatformView>
  );

  return (
    <PlatformView style={{ width, height: BAR_HEIGHT + bottom }}>
      <LinearGradient
        colors={['#160337', '#080426']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.backdrop}
      />
      {overflow === 'auto' ? (
        <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false}>
          {buttons}
        </ScrollView>
      ) : (
        buttons
      )}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    inset: 0,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: rgba('white', 0.4),
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' },
});
