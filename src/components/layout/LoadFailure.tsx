import { useState } from 'react';
import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

interface LoadFailureProps {
  /** What happened; that Brivolo is out of reach unless given. */
  text?: string;
  /** The control is busy until what this returns has ended. */
  onRetry: () => unknown;
}

/** In place of what could not be had, with a way to ask again. */
export function LoadFailure({ text = translation.t('start_failed_text'), onRetry }: LoadFailureProps) {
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
      <Typography align="center">{text}</Typography>
      <Button color="primary" loading={busy} onClick={retry} testID="load-retry">
        {translation.t('retry_button_label')}
      </Button>
    </View>
  );
}
