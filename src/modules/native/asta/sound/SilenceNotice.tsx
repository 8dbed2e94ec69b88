import { StyleSheet } from 'react-native';
import { alpha, PlatformView, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';

interface SilenceNoticeProps {
  /** 0 when it lasts until the administrator ends it. */
  seconds: number;
}

/** Why no clip can be sent. Lies over the list's foot, so that none moves under a finger when the silence ends. */
export function SilenceNotice({ seconds }: SilenceNoticeProps) {
  return (
    <PlatformView style={styles.box} pointerEvents="none" testID="sound-silence">
      {seconds > 0 ? (
        <>
          <Typography align="center">{translation.t('audio_disabled_for_text')}</Typography>
          <Typography align="center" variant="h6">
            {seconds} {translation.t('seconds_label')}
          </Typography>
        </>
      ) : (
        <Typography align="center">{translation.t('audio_closed_text')}</Typography>
      )}
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 8,
    padding: 8,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: alpha('white', 0.4),
    backgroundColor: alpha(theme.palette.error.main, 0.4),
  },
});
