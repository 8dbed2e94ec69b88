import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { assets } from '@/assets';
import { ProfilePage } from '@/auth/ProfilePage';
import { MainLayout } from '@/components/layout/MainLayout';
import { MyTabBar } from '@/components/layout/MyTabBar';
import { type GlyphName, Icon, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

const Tabs = createMaterialTopTabNavigator();

/** Route names are what the person reads under the icons. */
const names = {
  home: translation.t('home_nav_label'),
  auctions: translation.t('auction_tab'),
  game: translation.t('game_eng_tab'),
  creators: translation.t('creators_title'),
  profile: translation.t('profile_label'),
};

const glyphs: Record<string, GlyphName> = {
  [names.home]: 'home',
  [names.auctions]: 'gavel',
  [names.creators]: 'groups',
  [names.profile]: 'person',
};

function getIconForRoute(name: string, focused: boolean) {
  // Its whole disc is dimmed while another tab is open.
  if (name === names.game) return <Icon src={assets.logo.light.logo_icon} fontSize={25} />;
  const opacity = focused ? 1 : 0.5;
  return <Icon name={glyphs[name]} fontSize={20} sx={{ opacity }} />;
}

export function HomeSkeleton() {
  const { bottom } = useSafeAreaInsets();
  return (
    <MainLayout divider={false} withoutTopSafeArea withoutBottomSafeArea>
      <Tabs.Navigator
        tabBarPosition="bottom"
        screenOptions={{ lazy: true, sceneStyle: { backgroundColor: 'transparent' } }}
        tabBar={({ state, navigation }) => (
          <MyTabBar
            state={state}
            navigation={navigation}
            bottom={bottom}
            getIconForRoute={getIconForRoute}
            raisedRoute={names.game}
          />
        )}
      >
        <Tabs.Screen name={names.home} component={EmptyTab} />
        <Tabs.Screen name={names.auctions} component={EmptyTab} />
        <Tabs.Screen name={names.game} component={EmptyTab} />
        <Tabs.Screen name={names.creators} component={EmptyTab} />
        <Tabs.Screen name={names.profile} component={ProfilePage} />
      </Tabs.Navigator>
    </MainLayout>
  );
}

/** A tab whose feature is still to come. */
function EmptyTab({ route }: { route: { name: string } }) {
  return (
    <MainLayout divider={false} withoutBottomSafeArea>
      <View flex1 centerCenter spacing={1} px={3}>
        <Typography variant="h4">{route.name}</Typography>
        <Typography color="textSecondary" align="center">
          {translation.t('page_under_development')}
        </Typography>
      </View>
    </MainLayout>
  );
}
