import { type ComponentType, type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Guard } from '@/components/layout/Guard';
import { useCode } from '@/components/layout/useCode';
import { CircularProgress, LazyLoading, PlatformView, rgba } from '@/components/MD';
import { TopLayer } from '@/platform/topLayer';
import { OutOfTopWindow } from '@/platform/windowRoom';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeDialog, type DialogMember } from '@/store/slices/appGeneral';
import { tellFailure } from '@/store/tellFailure';

interface HostedDialogProps {
  /** Of the store; opens the dialog. */
  member: DialogMember;
  /** Called when the dialog is wanted for the first time. */
  load: () => Promise<ComponentType>;
}

/** Draws a dialog as long as it is asked for. One that cannot be shown is closed, so that the next request works. */
export function HostedDialog({ member, load }: HostedDialogProps) {
  const isWanted = useAppSelector(({ appGeneral }) => Boolean(appGeneral[member]));
  if (!isWanted) return null;
  const failure = <Failure member={member} />;
  return (
    <OutOfTopWindow>
      <Guard name={member} fallback={() => failure}>
        <LoadedDialog load={load} failure={failure} />
      </Guard>
    </OutOfTopWindow>
  );
}

function LoadedDialog({ load, failure }: Pick<HostedDialogProps, 'load'> & { failure: ReactNode }) {
  const { Code: Dialog, hasFailed } = useCode(load);
  if (Dialog) return <Dialog />;
  return hasFailed ? failure : <Loading />;
}

function Failure({ member }: Pick<HostedDialogProps, 'member'>) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(closeDialog(member));
    tellFailure('dialog_failed_text');
  }, [dispatch, member]);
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
