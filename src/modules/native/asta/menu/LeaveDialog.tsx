import { useNavigation } from '@react-navigation/native';
import { Dialog } from '@/components/MD';
import { translation } from '@/i18n';
import { leaveLeague } from '@/modules/shared/asta/league/leaveLeague';
import { selectIsAdministrator } from '@/modules/shared/asta/selectors';
import { useAppSelector } from '@/store/hooks';
import type { MenuDialogProps } from './menuEntries';

/** The room closes with its page, once the league has let the person go. */
export function LeaveDialog({ onClose }: MenuDialogProps) {
  const league = useAppSelector(({ asta }) => asta.asta);
  const isAdministrator = useAppSelector(selectIsAdministrator);
  const navigation = useNavigation();
  return (
    <Dialog
      open
      onClose={onClose}
      title={translation.t(isAdministrator ? 'remove_auction_label' : 'leave_auction_label')}
      text={translation.t(isAdministrator ? 'confirm_auction_deletion_text' : 'leave_auction_text')}
      minWidth={300}
      actionClick={async () => {
        if (league) await leaveLeague(league);
        onClose();
        // Whoever has gone on to another page meanwhile is not to lose that one.
        if (navigation.isFocused()) navigation.goBack();
      }}
      testID="leave-auction"
    />
  );
}
