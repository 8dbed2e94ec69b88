/*
 * Frames the market page with its header, tab buttons and background, and shows the view that the
 * route's tab parameter names. Since the tab is kept in the route, other components can switch it
 * through navigation, as the open market does before its leave warning. The market stays mounted
 * and is merely hidden, while the price list and the collection are mounted when shown and lose
 * their local state afterwards.
 */
import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useTrackPage } from '@/analytics';
import { gameApi } from '@/api/game/gameApi';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { Button, GroupButtons, PlatformView, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps, AppScreens } from '@/navigation';
import { claimRoles } from '@/players/loading/roleSources';
import { useAppDispatch } from '@/store/hooks';
import { CollectionList } from '../collection/CollectionList';
import { Market } from './Market';
import { TransferPlayerList } from './TransferPlayerList';

/**
 * Both the screen's params and the tab in them may be missing, hence NonNullable twice.
 */
type Tab = NonNullable<NonNullable<AppScreens['Mercato']>['tab']>;

/** The transfer market, the prices of all players, and the manager's collection. */
export function TransferView() {
  useTrackPage('/mercato');
  // useCallback keeps the effect the same between renders; a new function would run it again on
  // each one. What claimRoles returns is passed on as the cleanup for when the screen loses focus.
  useFocusEffect(useCallback(() => claimRoles('game'), []));
  const navigation = useNavigation<AppScreenProps<'Mercato'>['navigation']>();
  const route = useRoute<RouteProp<AppScreens, 'Mercato'>>();
  const dispatch = useAppDispatch();
  // Opening the screen without params leads to the market.
  const tab = route.params?.tab ?? 'transfer';
  const setTab = (next: Tab) => navigation.setParams({ tab: next });

  // Marks cached replies tagged Price as outdated once per mount, so that prices in use are
  // fetched anew.
  useEffect(() => {
    dispatch(gameApi.util.invalidateTags(['Price']));
  }, [dispatch]);

  return (
    <MainLayout
      route={route}
      navigation={navigation}
      backgroundImage={assets.general.transfer}
      backgroundImageHeight={150}
      withoutBottomSafeArea
      customButtonAction={() => (
        <Button size="small" variant="text" onClick={() => setTab('collection')} testID="open-collection">
          {translation.t('collection_label')}
        </Button>
      )}
    >
      <View p={1}>
        <GroupButtons
          type="tab"
          size="small"
          value={tab}
          onChange={setTab}
          buttons={[
            { id: 'transfer', label: translation.t('market_title') },
            { id: 'listone', label: translation.t('player_list_label') },
          ]}
        />
      </View>
      {/* Whoever looks up a price finds his choices as he left them. */}
      <PlatformView style={tab === 'transfer' ? styles.shown : styles.hidden}>
        <Market />
      </PlatformView>
      {tab === 'listone' ? <TransferPlayerList /> : null}
      {tab === 'collection' ? <CollectionList /> : null}
    </MainLayout>
  );
}

/**
 * display none takes the market out of the layout without unmounting it.
 */
const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
