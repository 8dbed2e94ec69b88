/*
 * Draws one row of country, height and age, in which a missing value takes its whole item along,
 * so that no empty place is left between the dividers.
 */
import { Flag, rgba, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { PlayerWithStats } from '@/store/records/players';
import { playerAge } from './playerAge';

export function PlayerDetails({ player }: { player: PlayerWithStats }) {
  const { country, height } = player;
  // Undefined without a date of birth or from 45 years on, and the item is then dropped.
  const age = playerAge(player);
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
      {age ? <Typography variant="body2">{`${age} ${translation.t('age_label')}`}</Typography> : null}
    </View>
  );
}
