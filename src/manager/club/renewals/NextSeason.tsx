import { CountDown, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';

interface NextSeasonProps {
  date?: string;
  /** A palette entry's name. */
  timeColor: string;
}

/** How long it takes until the next season begins. */
export function NextSeason({ date, timeColor }: NextSeasonProps) {
  return (
    <View centerCenter testID="next-season">
      <Typography variant="h6" align="center">
        {translation.t('new_year_countdown')}
      </Typography>
      <CountDown deadline={date} timeColor={timeColor} generalSpacing={1} p={1} />
    </View>
  );
}
