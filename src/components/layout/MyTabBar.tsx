import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { mixpanel_events, trackEvent } from '@/analytics';
import { darken, rgba, Typography, theme } from '@/components/MD';

interface MyTabBarProps extends Pick<MaterialTopTabBarProps, 'state' | 'navigation'> {
  /** The bottom safe-area inset, kept free below the buttons. */
  bottom: number;
  getIconForRoute: (name: string, focused: boolean) => ReactNode;
  /** The route whose button stands out of the bar as a disc. */
  raisedRoute?: string;
}

const BAR_HEIGHT = 64;
/** What the buttons leave free of the window's width, in px. */
const FREE_WIDTH = 52;

/** The bar at the foot of a set of tabs. Route names are the labels. */
export function MyTabBar({ state, navigation, bottom, getIconForRoute, raisedRoute }: MyTabBarProps) {
  const { width } = useWindowDimensions();
  const buttonWidth = (width - FREE_WIDTH) / state.routes.length;

  function open(index: number) {
    const route = state.routes[index];
    if (!route) return;
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (state.index !== index && !event.defaultPrevented) navigation.navigate(route.name, route.params);
    trackEvent(mixpanel_events.stagione_tab_cliccata, { type: route.name });
  }

  return (
    <View style={{ height: BAR_HEIGHT + bottom }}>
      <LinearGradient
        colors={['#160337', '#080426']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.backdrop}
      />
      <View style={[styles.buttons, { paddingBottom: bottom }]} accessibilityRole="tablist">
        {state.routes.map((route, index) => {
          const focused = state.index === index;
          const raised = route.name === raisedRoute;
          return (
            <Pressable
              key={route.key}
              onPress={() => open(index)}
              accessibilityRole="tab"
              accessibilityState={{ selected: focused }}
              testID={`${route.name}-btn-MTB`}
              style={[
                styles.button,
                { width: buttonWidth },
                raised && [styles.raised, { height: buttonWidth, opacity: focused ? 1 : 0.5 }],
              ]}
            >
              {raised && (
                <LinearGradient
                  colors={['#44069B', '#170862']}
                  start={{ x: 0, y: 0 }}
                  end={{ x: 1, y: 1 }}
                  style={StyleSheet.absoluteFill}
                />
              )}
              {getIconForRoute(route.name, focused)}
              <Typography
                fontSize={11}
                noWrap
                color={focused || raised ? 'textPrimary' : darken(theme.palette.text.secondary, 0.4)}
              >
                {route.name}
              </Typography>
            </Pressable>
          );
        })}
      </View>
    </View>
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
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 4 },
  raised: {
    marginTop: -24,
    borderRadius: 1000,
    borderWidth: 1,
    borderColor: 'white',
    overflow: 'hidden',
  },
});
