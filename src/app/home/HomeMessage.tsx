/*
 * Shows the store's current snackbar message on the home if it is marked `isAside`, and nothing
 * for the others. It lies outside the layout's flow, so the logo doesn't move when a message comes
 * or goes.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PlatformView, rgba, Typography } from '@/components/MD';
import { serverText } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

/** News of what the app has done by itself, in the sky above the logo. */
export function HomeMessage() {
  const { top } = useSafeAreaInsets();
  // Turns an empty value such as `false` or null into undefined, so the one check below covers
  // both no message and a message of the other kind.
  const shown = useAppSelector(({ appGeneral }) => appGeneral.showSnackbar) || undefined;
  if (!shown?.isAside) return null;
  return (
    <PlatformView style={[styles.place, { top: top + 12 }]}>
      <Typography role="status" fontSize={13} color="textLight">
        {serverText(shown.message)}
      </Typography>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: rgba('black', 0.5),
  },
});
