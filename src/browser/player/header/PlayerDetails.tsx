import { format } from 'date-fns/format';
import { Flag, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import { calculateAge } from '@/players/score/calculateAge';
import type { PlayerWithStats } from '@/store/records/players';

/** In years. Whoever seems older has a wrong date of birth. */
const OLDEST = 45;

export function PlayerDetails({ player: { country, height, date_of_birth } }: { player: PlayerWithStats }) {
  const age = date_of_birth ? calculateAge(date_of_birth, format(new Date(), 'yyyy-MM-dd')) : OLDEST;
  return (
    <View direction="row" wrap divider={rgba('white', 0.3)} dividerMargin={1}>
      {country ? (
        <View direction="row" alignItems="center" spacing={0.5}>
          <Flag country={country} type="round" height={14} />
          <Typography variant="body2" capitalize maxLines={1}>
            {country.toLowerCase()}
          </Typography>
        </View>
      ) : null}
      {height ? <Typography variant="body2">{`${height}cm`}</Typography> : null}
      {age < OLDEST ? (
        <Typography variant="body2">{`${age} ${translation.t('age_label')}`}</Typography>
      ) : null}
    </View>
  );
}
