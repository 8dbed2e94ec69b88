/*
 * Shows the store's current message near the bottom of the window and asks the store to close it
 * after three seconds. The message decides its own distance from the edge, its colour and whether
 * it is drawn here at all. Closing goes by the message's number, so a timer stays tied to the
 * message that started it.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon, PlatformView, Typography, theme } from '@/components/MD';
import { serverText } from '@/i18n';
import { TopLayer } from '@/platform/topLayer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { SnackbarMessage } from '@/store/records/requests';
import { closeRequest } from '@/store/slices/appGeneral';

const SHOWN_MS = 3000;
/** In px: the home tabs' bar, and a little air. */
const ABOVE_TABS = 65;
const ABOVE_EDGE = 16;

/**
 * `true` leaves the distance to the page: 65 with tabs, 16 without. Another truthy value is used
 * as it is, and 0, false or undefined give 16. The safe area is added by the caller: an inset of
 * 34 above tabs makes 99.
 */
function marginOf({ withMargin }: SnackbarMessage, hasTabs: boolean) {
  if (withMargin === true) return hasTabs ? ABOVE_TABS : ABOVE_EDGE;
  return withMargin || ABOVE_EDGE;
}

interface AppSnackbarProps {
  /** Whether the pages here may have a tab bar below. */
  hasTabs?: boolean;
}

export function AppSnackbar({ hasTabs = true }: AppSnackbarProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const shown = useAppSelector(({ appGeneral }) => appGeneral.showSnackbar);

  useEffect(() => {
    if (!shown) return;
    // A newer message has its own time, and a sign-out leaves none behind.
    setTimeout(() => dispatch(closeRequest(shown.number)), SHOWN_MS);
  }, [dispatch, shown]);

  // Stands below the effect, so a message that is marked as aside isn't drawn here but still gets
  // closed in time.
  if (!shown || shown.isAside) return null;
  // The bar takes no touches, so what lies under it can still be pressed.
  return (
    <TopLayer>
      <PlatformView
        pointerEvents="none"
        style={[styles.place, { bottom: bottom + marginOf(shown, hasTabs) }]}
      >
        <Animated.View style={[styles.bar, shown.failed && styles.failed, styles.rising]}>
          {shown.failed ? <Icon name="error_outline" fontSize={20} color="light" /> : null}
          <Typography role="status" color="textLight" style={styles.text}>
            {serverText(shown.message)}
          </Typography>
        </Animated.View>
      </PlatformView>
    </TopLayer>
  );
}

const rise = css.keyframes({
  from: { opacity: 0, transform: [{ translateY: 16 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
});

/**
 * `rising` holds CSS animation properties, which Reanimated's `Animated.View` understands, so it
 * is kept apart from the plain React Native styles.
 */
const styles = {
  ...StyleSheet.create({
    place: { position: 'absolute', left: 12, right: 12, alignItems: 'center' },
    bar: {
      width: '100%',
      maxWidth: 560,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      paddingVertical: 14,
      paddingHorizontal: 16,
      borderRadius: 12,
      backgroundColor: theme.palette.background.tertiary,
    },
    failed: { backgroundColor: theme.palette.error.gradient },
    text: { flexShrink: 1 },
  }),
  rising: { animationName: rise, animationDuration: 150 },
};
