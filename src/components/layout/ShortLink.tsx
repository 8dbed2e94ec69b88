/*
 * Shows an invitation's short link beside a button that copies it. `useSmartLink` supplies the
 * link, and until there is one the row holds a spinner and a disabled button. Once the hook
 * reports a failure, `LoadFailure` takes the place of the whole row and hands its retry back to
 * the hook. How a copy went is told by a snackbar through the store.
 */
import { Button, CircularProgress, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { type Invitation, useSmartLink } from '@/links';
import { copyText } from '@/platform/clipboard';
import { useAppDispatch } from '@/store/hooks';
import { setShowSnackbar } from '@/store/slices/appGeneral';
import { LoadFailure } from './LoadFailure';

interface ShortLinkProps {
  invitation: Invitation;
  testID: string;
}

/** The short link that stands for the invitation, to be copied. */
export function ShortLink({ invitation, testID }: ShortLinkProps) {
  const dispatch = useAppDispatch();
  const { link, hasFailed, retry } = useSmartLink(invitation);

  async function copy(text: string) {
    const isCopied = await copyText(text);
    const message = translation.t(isCopied ? 'link_copied_text' : 'action_failed_text');
    dispatch(setShowSnackbar({ message, failed: !isCopied }));
  }

  // Checked before the link, so a failure hides the row whether or not a link is there.
  if (hasFailed) return <LoadFailure onRetry={retry} />;
  return (
    <View direction="row" alignItems="center" spacing={1} minHeight={44}>
      <View flex={1}>
        {link ? (
          <Typography selectable noWrap testID={testID}>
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
        testID={`copy-${testID}`}
      >
        {translation.t('copy_content_button')}
      </Button>
    </View>
  );
}
