import { useEffect, useState } from 'react';
import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, CircularProgress, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import { type Invitation, useSmartLink } from '@/links';
import { copyText } from '@/platform/clipboard';
import { shareLink } from '@/platform/shareLink';
import { settings } from '@/settings';

/** In ms. */
const NOTICE_TIME = 2000;

const invitationTo = (invitation_id: string): Invitation => ({
  id: invitation_id,
  data: { url: `${settings.siteUrl}/join-asta?invitation_id=${invitation_id}`, id: invitation_id },
});

/** The short link that lets people into an auction, to be copied or shared. */
export function CopyToClipboard({ invitationId }: { invitationId: string }) {
  const { link, hasFailed, retry } = useSmartLink(invitationTo(invitationId));
  const [notice, setNotice] = useNotice();

  const tell = (isCopied: boolean) =>
    setNotice(translation.t(isCopied ? 'link_copied_text' : 'action_failed_text'));

  async function copy(text: string) {
    tell(await copyText(text));
  }
  async function share(url: string) {
    const outcome = await shareLink({
      title: translation.t('online_auction_invite_label'),
      message: translation.t('join_online_auction_brivolo_text'),
      url,
    });
    if (outcome !== 'shown') tell(outcome === 'copied');
  }
  return (
    <View
      fullWidth
      spacing={2}
      p={2}
      borderRadius={3}
      backgroundColor={theme.palette.background.tertiary}
      testID="invitation-link"
    >
      <View minHeight={LINK_HEIGHT} centerCenter>
        <Typography role="status" align="center">
          {notice}
        </Typography>
        {notice ? null : link ? (
          <Typography selectable noWrap testID="invitation-link-text">
            {link}
          </Typography>
        ) : hasFailed ? (
          <LoadFailure onRetry={retry} />
        ) : (
          <CircularProgress />
        )}
      </View>
      <View direction="row" spacing={1}>
        <Button
          flex1
          gradient
          color="info"
          height={44}
          startIcon="share"
          disabled={!link}
          onClick={() => link && share(link)}
          testID="share-invitation"
        >
          {translation.t('share_label')}
        </Button>
        <Button
          flex1
          gradient
          color="warning"
          height={44}
          startIcon="content_copy"
          disabled={!link}
          onClick={() => link && copy(link)}
          testID="copy-invitation"
        >
          {translation.t('copy_content_button')}
        </Button>
      </View>
    </View>
  );
}

/** Words that take the link's place, and go by themselves. A snackbar would stand under the dialog on some phones. */
function useNotice() {
  const [notice, setNotice] = useState<{ text: string }>();
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setNotice(undefined), NOTICE_TIME);
    return () => clearTimeout(timer);
  }, [notice]);
  return [notice?.text, (text: string) => setNotice({ text })] as const;
}

/** In px. */
const LINK_HEIGHT = 40;
