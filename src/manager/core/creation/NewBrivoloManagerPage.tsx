import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { assets } from '@/assets';
import { MatchCountDown, PlatformView, rgba, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { settings } from '@/settings';
import { Backdrop } from '../../shared/Backdrop';

/** In px, like all measures here. */
const TAB_BAR = 50;

/** Announces the new manager game. */
export function NewBrivoloManagerPage() {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <PlatformView style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <PlatformView style={[styles.frame, { marginBottom: TAB_BAR + bottom }]}>
        <Backdrop src={assets.general.banner_brv} resizeMode="cover" />
        <Typography variant="h5" uppercase align="center">
          {translation.t('game_coming_soon')}
        </Typography>
        <MatchCountDown
          date={settings.managerGameLaunch}
          hideInitials
          textColor="white"
          fontSize={40}
          fontFamily="Anton"
          alignItems="center"
        />
      </PlatformView>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16 },
  frame: {
    flex: 1,
    alignItems: 'center',
    paddingTop: 100,
    overflow: 'hidden',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: rgba('white', 0.5),
  },
});
