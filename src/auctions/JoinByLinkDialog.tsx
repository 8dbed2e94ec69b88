import { useEffect, useState } from 'react';
import { Dialog, Input, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { followSmartLink, lookForPendingActions, smartLinkIn } from '@/links';

interface JoinByLinkDialogProps {
  open: boolean;
  onClose: () => void;
}

/**
 * Follows an invitation that the person pastes. What it asks for opens once the dialog has closed; so does, with the
 * page that has the dialog, an invitation that was still waiting.
 */
export function JoinByLinkDialog({ open, onClose }: JoinByLinkDialogProps) {
  const [text, setText] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);
  useEffect(lookForPendingActions, []);

  async function follow() {
    const id = smartLinkIn(text);
    if (!id || !(await followSmartLink(id))) {
      setIsInvalid(true);
      return;
    }
    onClose();
    lookForPendingActions();
  }

  return (
    <Dialog
      open={open}
      onClose={onClose}
      title={translation.t('enter_league_label')}
      actionButtonText={translation.t('confirm_dialog_action_btn')}
      actionClick={follow}
      testID="join-by-link"
    >
      <View spacing={2} px={1} pb={1}>
        <Typography align="center">{translation.t('paste_shared_link')}</Typography>
        <Input
          fullWidth
          borderRadius={24}
          placeholder="Link"
          aria-label="Link"
          autoCapitalize="none"
          autoCorrect={false}
          value={text}
          error={isInvalid ? translation.t('invalid_invite_text') : null}
          onChange={({ value }) => {
            setText(value);
            setIsInvalid(false);
          }}
          testID="join-by-link-text"
        />
      </View>
    </Dialog>
  );
}
