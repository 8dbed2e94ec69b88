import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Guard } from '@/components/layout/Guard';
import { CircularProgress, LazyLoading, PlatformView, rgba } from '@/components/MD';
import { translation } from '@/i18n';
import { TopLayer } from '@/platform/topLayer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { useCode } from '../useCode';
import type { AppDialog } from './dialogs';

interface HostedDialogProps extends AppDialog {
  name: string;
}

/** Draws a dialog as long as it is asked for. One that cannot be shown is closed, so that the next request works. */
export function HostedDialog({ name, request, withdraw, load }: HostedDialogProps) {
  const isWanted = useAppSelector((state) => Boolean(request(state)));
  if (!isWanted) return null;
  const failure = <Failure withdraw={withdraw} />;
  return (
    <Guard name={name} fallback={() => failure}>
      <LoadedDialog load={load} failure={failure} />
    </Guard>
  );
}

function LoadedDialog({ load, failure }: Pick<AppDialog, 'load'> & { failure: ReactNode }) {
  const { Code: Dialog, hasFailed } = useCode(load);
  if (Dialog) return <Dialog />;
  return hasFailed ? failure : <Loading />;
}

function Failure({ withdraw }: Pick<AppDialog, 'withdraw'>) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(withdraw());
    dispatch(setShowSnackbar({ message: translation.t('dialog_failed_text') }));
  }, [dispatch, withdraw]);
  return null;
}

/** Shorter loads show nothing. In ms. */
const UNNOTICED = 300;

/** Everything else stays in reach: whoever does not want to wait goes on. */
function Loading() {
  return (
    <TopLayer>
      <PlatformView pointerEvents="none" style={styles.middle}>
        <LazyLoading ready delay={UNNOTICED}>
          <PlatformView style={styles.disc} testID="dialog-loading">
            <CircularProgress />
          </PlatformView>
        </LazyLoading>
      </PlatformView>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  disc: { padding: 16, borderRadius: 40, backgroundColor: rgba('black', 0.7) },
});
