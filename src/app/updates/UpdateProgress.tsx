import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Icon, PlatformView, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { TopLayer } from '@/platform/topLayer';
import type { UpdateStage } from './useCodeUpdates';

interface UpdateProgressProps {
  stage: UpdateStage;
  /** Of the download, from 0 to 100. */
  percent: number;
}

/** Lies over everything, and lets every tap through: the download may take long. */
export function UpdateProgress({ stage, percent }: UpdateProgressProps) {
  return (
    <TopLayer>
      <PlatformView pointerEvents="none" style={styles.foot}>
        <Animated.View style={[styles.card, styles.rising]}>
          {stage === 'downloading' ? (
            <PlatformView
              accessible
              role="progressbar"
              aria-label={translation.t('update_available_label')}
              aria-valuenow={percent}
              style={styles.track}
            >
              <PlatformView style={[styles.bar, { width: `${percent}%` }]} />
            </PlatformView>
          ) : (
            <PlatformView style={styles.done}>
              <Icon name="check_circle" color="success" fontSize="medium" />
              <Typography variant="body2" oppositeColor style={{ flexShrink: 1 }}>
                {translation.t('app_relaunch_label')}
              </Typography>
            </PlatformView>
          )}
        </Animated.View>
      </PlatformView>
    </TopLayer>
  );
}

const rise = css.keyframes({
  from: { transform: [{ translateY: 100 }] },
  to: { transform: [{ translateY: 0 }] },
});

const styles = {
  ...StyleSheet.create({
    foot: { position: 'absolute', left: 8, right: 8, bottom: 50 },
    card: { backgroundColor: 'white', borderRadius: 1000, padding: 12 },
    track: {
      height: 5,
      borderRadius: 5,
      overflow: 'hidden',
      backgroundColor: theme.palette.colors.grey[300],
    },
    bar: { height: '100%', backgroundColor: theme.palette.primary.main },
    done: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  }),
  rising: { animationName: rise, animationDuration: 300 },
};
