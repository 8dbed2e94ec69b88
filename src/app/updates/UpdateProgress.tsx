import { Modal, StyleSheet } from 'react-native';
import { Icon, PlatformView, Typography, theme } from '@/components/MD';
import { translation } from '@/i18n';
import { WindowRoom } from '@/platform/windowRoom';

interface UpdateProgressProps {
  stage: 'downloading' | 'installed';
  /** Of the download, from 0 to 100. */
  percent: number;
  onClose: () => void;
}

export function UpdateProgress({ stage, percent, onClose }: UpdateProgressProps) {
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <WindowRoom>
        <PlatformView style={styles.foot}>
          <PlatformView style={styles.card}>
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
          </PlatformView>
        </PlatformView>
      </WindowRoom>
    </Modal>
  );
}

const styles = StyleSheet.create({
  foot: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 8, paddingBottom: 50 },
  card: { backgroundColor: 'white', borderRadius: 1000, padding: 12 },
  track: { height: 5, borderRadius: 5, overflow: 'hidden', backgroundColor: theme.palette.colors.grey[300] },
  bar: { height: '100%', backgroundColor: theme.palette.primary.main },
  done: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
