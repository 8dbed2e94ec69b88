import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';
import { assets } from '@/assets';
import { Image, PlatformView, Typography } from '@/components/MD';
import { translation } from '@/i18n';

/** Leads to the creators' tiers. */
export function ImportCreatorBanner({ onClick }: { onClick: () => void }) {
  return (
    <Pressable role="button" onPress={onClick} style={styles.strip} testID="import-creator-banner">
      <PlatformView style={styles.picture}>
        <Image src={assets.general.creators_banner} width={220} height={100} />
      </PlatformView>
      <LinearGradient colors={FADING_BROWN} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
      <Typography variant="h6" uppercase style={styles.text}>
        {translation.t('import_creator_levels')}
      </Typography>
    </Pressable>
  );
}

const FADING_BROWN = ['#7A4318', '#7A4318', 'rgba(122, 67, 24, 0)', 'rgba(122, 67, 24, 0)'] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const styles = StyleSheet.create({
  strip: { height: 90, borderRadius: 16, overflow: 'hidden', justifyContent: 'center' },
  picture: { position: 'absolute', top: 0, right: 0 },
  text: { width: '45%', marginLeft: 2 },
});
