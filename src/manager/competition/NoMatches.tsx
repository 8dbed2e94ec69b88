import { Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

/** For somebody who has played none. */
export const NoMatches = () => (
  <View flex1 centerCenter p={3}>
    <Typography align="center">{translation.t('no_match_label')}</Typography>
  </View>
);
