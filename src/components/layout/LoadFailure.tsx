import { useState } from 'react';
import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useAppSelector } from '@/store/hooks';

interface LoadFailureProps {
  /** What happened; unless given, that Brivolo is out of reach or wants another sign-in. */
  text?: string;
  /** The control is busy until what this returns has ended. */
  onRetry: () => unknown;
}

/** In place of what could not be had, with a way to ask again. */
export function LoadFailure({ text, onRetry }: LoadFailureProps) {
  const [busy, setBusy] = useState(false);

  async function retry() {
    setBusy(true);
    try {
      await onRetry();
    } finally {
      setBusy(false);
    }
  }

  return (
    <View flexGrow centerCenter spacing={2} px={2}>
      <Typography align="center">{text ?? <UsualReason />}</Typography>
      <Button color="primary" loading={busy} onClick={retry} testID="load-retry">
        {translation.t('retry_button_label')}
      </Button>
    </View>
  );
}

function UsualReason() {
  const isExpired = useAppSelector(({ auth }) => auth.isExpired);
  return translation.t(isExpired ? 'sign_in_again_text' : 'start_failed_text');
}
