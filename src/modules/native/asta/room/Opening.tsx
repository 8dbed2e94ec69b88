import { CircularProgress, LazyLoading, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

/** In ms: a room that takes so long waits for its connection. */
const UNUSUAL = 6000;

export function Opening() {
  return (
    <View flex1 centerCenter spacing={3} px={3}>
      <CircularProgress />
      <LazyLoading ready delay={UNUSUAL}>
        <Typography align="center">{translation.t('connection_issues_text')}</Typography>
      </LazyLoading>
    </View>
  );
}
