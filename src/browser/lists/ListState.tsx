import { LoadFailure } from '@/components/layout/LoadFailure';
import { CircularProgress, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

interface ListStateProps {
  isLoaded: boolean;
  /** Asks again for what could not be had. */
  retry?: () => unknown;
}

/** In place of rows: that there are none, that they are on their way, or that they could not be had. */
export function ListState({ isLoaded, retry }: ListStateProps) {
  return (
    <View centerCenter minHeight={160} px={2}>
      {retry ? (
        <LoadFailure onRetry={retry} />
      ) : isLoaded ? (
        <Typography role="status" color="textSecondary">
          {translation.t('no_players_label')}
        </Typography>
      ) : (
        <CircularProgress />
      )}
    </View>
  );
}
