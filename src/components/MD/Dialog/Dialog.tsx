import { type NavigationAction, NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { translation } from '@/i18n';
import { WindowRoom } from '@/platform/windowRoom';
import type { DialogProps } from './DialogProps';
import { OpenDialog } from './OpenDialog';
import { guardTaps } from './TapGuard';
import { useUnsavedForm } from './unsavedForms';
import { useDialogWindow } from './useDialogWindow';
import { useHeldPage } from './useHeldPage';
import { useLeftPage } from './useLeftPage';

/** What the dialog keeps for itself (a busy or a failed action) lasts as long as it is open. */
export function Dialog<Element>({
  onGone,
  isChanged = false,
  saveChanges,
  onClose,
  ...others
}: DialogProps<Element>) {
  const [isAsking, setIsAsking] = useState(false);
  const close = onClose && isChanged ? () => setIsAsking(true) : onClose;
  const isWanted = others.open ?? false;
  const isAway = useLeftPage(isWanted, close, isChanged);
  const open = isWanted && !isAway;

  useUnsavedForm(isWanted && isChanged);
  useEffect(() => (open ? guardTaps : undefined), [open]);
  const { settings, countInner } = useDialogWindow(open, onGone);

  // Absent where the dialog belongs to no page.
  const page = useContext(NavigationContext);
  /** What would have taken the page away, with what the person has changed. */
  const [held, setHeld] = useState<NavigationAction>();
  // The question lies over the dialog, which has to be there first.
  useEffect(() => {
    if (open && held) setIsAsking(true);
  }, [open, held]);
  if (isAsking && !open) stay();
  function stay() {
    setIsAsking(false);
    setHeld(undefined);
  }
  function goOn() {
    stay();
    if (held) page?.dispatch(held);
  }
  const props = { ...others, open, onClose: close };
  return (
    <>
      {page && isWanted && isChanged && onClose ? <HeldPage onHold={setHeld} /> : null}
      <Modal
        onRequestClose={close}
        aria-label={props.title}
        {...props}
        {...settings}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
      >
        <WindowRoom isOpen={open} countInner={countInner}>
          {open ? <OpenDialog {...props} /> : null}
          {open && isAsking ? (
            <UnsavedQuestion
              onStay={stay}
              onDrop={() => {
                onClose?.();
                goOn();
              }}
              save={
                saveChanges &&
                (async () => {
                  await saveChanges();
                  goOn();
                })
              }
            />
          ) : null}
        </WindowRoom>
      </Modal>
    </>
  );
}

function HeldPage({ onHold }: { onHold: (action: NavigationAction) => void }) {
  const show = useHeldPage(true, (action) => {
    show();
    onHold(action);
  });
  return null;
}

interface UnsavedQuestionProps {
  onStay: () => void;
  onDrop: () => void;
  /** Absent where what has been made cannot be saved in one go. */
  save?: () => unknown;
}

/** Comes before a form closes that has something unsaved. */
export const UnsavedQuestion = ({ onStay, onDrop, save }: UnsavedQuestionProps) => (
  <Dialog
    open
    onClose={onStay}
    text={translation.t('close_without_saving_text')}
    closeButtonText={translation.t('dont_save_text')}
    onSecondButtonClick={onDrop}
    actionClick={save ?? onStay}
    actionButtonText={translation.t(save ? 'save_changes_text' : 'keep_editing_text')}
    iconPosition={save ? 'start' : 'none'}
    testID="unsaved"
  />
);
