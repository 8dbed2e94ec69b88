import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { mixpanel_events, trackEvent } from '@/analytics';
import { useGetBRVInfo, useGetEvent } from '@/api/game/hooks';
import { Dialog, rgba, Typography, theme, View } from '@/components/MD';
import { RichText, translation } from '@/i18n';
import { navigationRef, topPage } from '@/navigation';
import { isTyping } from '@/platform/isTyping';
import { isWindowOpen } from '@/platform/windowRoom';
import type { BRVEvent } from '@/store/records/game';
import { setBrvBanner } from '@/store/slices/persisted';
import { store } from '@/store/store';
import { InvitationScene } from './InvitationScene';

/** In ms: from the start, and between one try and the next while the person is busy. */
const PATIENCE = 60_000;
/** Nobody is called away from these pages. */
const busyPages: readonly (string | undefined)[] = ['Asta', 'Iniziamo BRV'];

const isInvited = () => {
  const { auth, persisted } = store.getState();
  return !persisted.brv_banner && !auth.user?.brv;
};

/** Invites once in the life of this installation, during a special event, whoever has no team in the game yet. */
export function BannerGame() {
  const [event] = useGetEvent(undefined);
  const [info] = useGetBRVInfo();
  const [shown, setShown] = useState<BRVEvent>();

  const decide = useEffectEvent(() => {
    if (!event || info !== null || busyPages.includes(topPage()) || !isInvited()) return;
    store.dispatch(setBrvBanner(Date.now()));
    setShown(event);
    trackEvent(mixpanel_events.gioco_show_banner);
  });
  useEffect(() => {
    if (!isInvited()) return;
    const timer = setInterval(() => {
      // The invitation would take a field's letters, and iOS would not show it.
      if (isTyping() || isWindowOpen()) return;
      clearInterval(timer);
      decide();
    }, PATIENCE);
    return () => clearInterval(timer);
  }, []);

  function close() {
    trackEvent(mixpanel_events.gioco_close_banner);
    setShown(undefined);
  }
  function accept() {
    trackEvent(mixpanel_events.gioco_accept_banner);
    setShown(undefined);
    navigationRef.navigate('Iniziamo BRV', { from: 'Home' });
  }
  return shown ? <Invitation event={shown} onClose={close} onAccept={accept} /> : null;
}

interface InvitationProps {
  event: BRVEvent;
  onClose: () => void;
  onAccept: () => void;
}

function Invitation({ event, onClose, onAccept }: InvitationProps) {
  const marked = <Typography variant="h7" color="warning" />;
  return (
    <Dialog
      open
      fullScreen
      onClose={onClose}
      actionClick={onAccept}
      actionButtonText={translation.t('register_for_free_label')}
      actionButtonColor="contrast"
      actionButtonIcon="check"
      hideCloseButton
      testID="game-invitation"
    >
      <View alignItems="center" spacing={2} fullWidth>
        <View px={4}>
          <Typography variant="h5" uppercase weight={700} align="center">
            {translation.t('special_event', { day: event.day })}
          </Typography>
        </View>
        <View direction="row" centerCenter spacing={1} fullWidth>
          <LinearGradient {...sideways} colors={[faint, contrast.main]} style={styles.bar} />
          <View flexShrink>
            <Typography variant="h2" uppercase weight={700} color="contrast" align="center" maxLines={2}>
              {event.expert.name}
            </Typography>
          </View>
          <LinearGradient {...sideways} colors={[contrast.main, faint]} style={styles.bar} />
        </View>
        <Typography variant="h5" uppercase weight={700} align="center">
          <RichText
            text={translation.t('on_brivolo_manager')}
            tags={{ bold: <Typography variant="h5" weight={700} color="contrast" /> }}
          />
        </Typography>
        <Typography variant="h7" align="center" color="textSecondary">
          <RichText text={translation.t('new_fanta_manager_text')} tags={{ highlight: marked }} />
        </Typography>
        <Typography variant="h7" align="center">
          <RichText
            text={translation.t('beat_and_win_medal')}
            tags={{ highlight: <Typography variant="h7" color="primary" /> }}
          />
        </Typography>
        <InvitationScene event={event} />
      </View>
    </Dialog>
  );
}

const { contrast } = theme.palette;
const faint = rgba(contrast.main, 0);
const sideways = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

const styles = StyleSheet.create({ bar: { flex: 1, minWidth: 16, maxWidth: 120, height: 50 } });
