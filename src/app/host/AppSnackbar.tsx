import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlatformView, Typography, theme } from '@/components/MD';
import { serverText } from '@/i18n';
import { TopLayer } from '@/platform/topLayer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeRequest } from '@/store/slices/appGeneral';

const SHOWN_MS = 3000;
/** In px: the home tabs' bar, and a little air. */
const ABOVE_TABS = 65;
const ABOVE_EDGE = 16;

export function AppSnackbar() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const shown = useAppSelector(({ appGeneral }) => appGeneral.showSnackbar);

  useEffect(() => {
    if (!shown) return;
    // A newer message has its own time, and a sign-out leaves none behind.
    setTimeout(() => dispatch(closeRequest(shown.number)), SHOWN_MS);
  }, [dispatch, shown]);

  if (!shown) return null;
  return (
    <TopLayer>
      <PlatformView
        pointerEvents="none"
        style={[styles.place, { bottom: bottom + (shown.withMargin ? ABOVE_TABS : ABOVE_EDGE) }]}
      >
        <Animated.View role="status" aria-live="polite" style={[styles.bar, styles.rising]}>
          <Typography color="textLight">{serverText(shown.message)}</Typography>
        </Animated.View>
      </PlatformView>
    </TopLayer>
  );
}

const rise = css.keyframes({
  from: { opacity: 0, transform: [{ translateY: 16 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
});

const styles = {
  ...StyleSheet.create({
    place: { position: 'absolute', left: 12, right: 12, alignItems: 'center' },
    bar: {
      width: '100%',
      maxWidth: 560,
      paddingVertical: 14,
      paddingHorizontal: 16,
      borderRadius: 12,
      backgroundColor: theme.palette.background.tertiary,
    },
  }),
  rising: { animationName: rise, animationDuration: 150 },
};
