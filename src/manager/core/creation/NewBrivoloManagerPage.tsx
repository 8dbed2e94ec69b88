/*
 * Shows a framed announcement with a countdown to the launch date from the settings. The picture
 * comes first in the frame, ahead of the title and the countdown. The page takes no props and
 * offers nothing to press.
 */
import { StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { usePageTop } from '@/components/layout/pageTop';
import { MatchCountDown, PlatformView, rgba, Typography } from '@/components/MD';
import { translation } from '@/i18n';
import { settings } from '@/settings';
import { BackPicture } from '../../shared/BackPicture';

/** Announces the new manager game. */
export function NewBrivoloManagerPage() {
  // Known only while rendering, so it is added to the fixed styles in an array instead of standing
  // in the style sheet.
  const top = usePageTop();
  return (
    <PlatformView style={[styles.page, { paddingTop: top }]}>
      <PlatformView style={styles.frame}>
        <BackPicture src={assets.general.banner_brv} resizeMode="cover" />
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

/**
 * `overflow: 'hidden'` makes the frame's rounded corners clip the picture too.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16 },
  frame: {
    flex: 1,
    // The tab bar's middle button stands out of the bar.
    marginBottom: 24,
    alignItems: 'center',
    paddingTop: 100,
    overflow: 'hidden',
    borderRadius: 24,
    borderWidth: 1,
    borderColor: rgba('white', 0.5),
  },
});
