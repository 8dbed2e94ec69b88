/*
 * Shows two translated lines with an hourglass between them that turns over again and again. The
 * styles stand below the component, which works because they are read only when it renders.
 */
import Animated, { css } from 'react-native-reanimated';
import { assets } from '@/assets';
import { Image, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

/** Stands for a page that so far only the web app has. */
export function DevelopmentView() {
  return (
    <View flex1 centerCenter spacing={2} px={3}>
      <Typography variant="h5" align="center">
        {translation.t('page_under_development')}
      </Typography>
      <Animated.View style={styles.turning}>
        <Image src={assets.general.hourglass} resizeMode="contain" width={200} height={150} />
      </Animated.View>
      <Typography variant="h7" color="textSecondary" align="center">
        {translation.t('access_from_web_app')}
      </Typography>
    </View>
  );
}

/**
 * With a duration of 5000 ms the picture rests for 4 s, then makes its half turn in the last one.
 * Each round starts again at 0 degrees, without turning back.
 */
const turn = css.keyframes({
  '0%': { transform: [{ rotate: '0deg' }] },
  '80%': { transform: [{ rotate: '0deg' }] },
  '100%': { transform: [{ rotate: '180deg' }] },
});

const styles = {
  turning: { animationName: turn, animationDuration: 5000, animationIterationCount: 'infinite' },
} as const;
