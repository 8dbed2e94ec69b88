import { LoadFailure } from '@/components/layout/LoadFailure';
import { Button, CircularProgress, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useSmartLink } from '@/links';
import { copyText } from '@/platform/clipboard';
import { settings } from '@/settings';
import { useAppDispatch } from '@/store/hooks';
import { setShowSnackbar } from '@/store/slices/appGeneral';

interface InvitationLinkProps {
  invite_code: string;
  league_id: string;
}

/** The short link that leads others to a public league. */
export function InvitationLink({ invite_code, league_id }: InvitationLinkProps) {
  const dispatch = useAppDispatch();
  const url = `${settings.siteUrl}/join-league?invitation_id=${invite_code}`;
  const { link, hasFailed, retry } = useSmartLink({ id: invite_code, data: { url, league_id } });

  async function copy(text: string) {
    const isCopied = await copyText(text);
    const message = translation.t(isCopied ? 'link_copied_text' : 'action_failed_text');
    dispatch(setShowSnackbar({ message, failed: !isCopied }));
  }

  if (hasFailed) return <LoadFailure onRetry={retry} />;
  return (
    <View direction="row" alignItems="center" spacing={1} minHeight={44}>
      <View flex={1}>
        {link ? (
          <Typography selectable noWrap testID="league-link">
            {link}
          </Typography>
        ) : (
          <CircularProgress />
        )}
      </View>
      <Button
        color="warning"
        startIcon="content_copy"
        disabled={!link}
        onClick={() => link && copy(link)}
        testID="copy-league-link"
      >
        {translation.t('copy_content_button')}
      </Button>
    </View>
  );
}
