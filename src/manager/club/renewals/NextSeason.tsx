import { CountDown, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { useNow } from '@/platform/useNow';

interface NextSeasonProps {
  date?: string;
  /** A palette entry's name. */
  timeColor: string;
}

/** How long it takes until the next season begins. The game may follow some time after the date. */
export function NextSeason({ date, timeColor }: NextSeasonProps) {
  const isDue = useNow(date) >= Date.parse(date ?? '');
  return (
    <View centerCenter testID="next-season">
      <Typography variant="h6" align="center">
        {translation.t(isDue ? 'new_year_soon' : 'new_year_countdown')}
      </Typography>
      {isDue ? null : <CountDown deadline={date} timeColor={timeColor} generalSpacing={1} p={1} />}
    </View>
  );
}
