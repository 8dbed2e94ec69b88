import { Dialog, TIME_TO_SEE } from '@/components/MD';
import { translation } from '@/i18n';
import { startCase } from '@/i18n/startCase';
import { selectActivePlayer } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import { useRoom } from '../RoomContext';
import { useLasting } from './useLasting';

interface QuickActionsProps {
  open: boolean;
  onClose: () => void;
}

/** What the administrator can do about a player in play without the menu. */
export function QuickActions({ open, onClose }: QuickActionsProps) {
  const room = useRoom();
  const name = useAppSelector((state) => selectActivePlayer(state)?.name ?? '');

  /** On a small phone they come up where the finger has just opened them. */
  const isSeen = useLasting(open, TIME_TO_SEE);

  function act(action: 'cancel' | 'skip') {
    if (!isSeen) return;
    onClose();
    if (action === 'cancel') room.handleCancelPlayer();
    else room.handleSkipPlayer();
  }
  return (
    <Dialog
      open={open}
      onClose={onClose}
      hideXClose
      noActions
      title={translation.t('quick_actions_label')}
      type="list"
      list={[
        { id: 'cancel' as const, value: translation.t('cancel_call') },
        { id: 'skip' as const, value: `${translation.t('discard_label')} ${startCase(name)}`.trim() },
      ]}
      onListElementClicked={act}
    />
  );
}
