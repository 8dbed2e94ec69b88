import { Button, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

/** In place of what could not be had, with a way to ask again. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  return (
    <View flexGrow centerCenter spacing={2} px={2}>
      <Typography align="center">{translation.t('start_failed_text')}</Typography>
      <Button color="primary" onClick={onRetry} testID="load-retry">
        {translation.t('retry_button_label')}
      </Button>
    </View>
  );
}
