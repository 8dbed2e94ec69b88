/*
 * Shows one kind of advice as a block: icon and title above, the players below through
 * `StatusList`. `advices` is drawn in the order in which it comes, so sorting is up to the caller.
 */
import type { Picture } from '@/assets';
import { Icon, Typography, theme, View } from '@/components/MD';
import type { PlayerTableRow } from '@/players/table/PlayerTableRow';
import { StatusList } from './StatusList';

interface AdviceProps {
  icon: Picture;
  title: string;
  advices: readonly PlayerTableRow[];
  isMantra: boolean;
}

/** The players of a match for whom a creator has the same advice. */
export function Advice({ icon, title, advices, isMantra }: AdviceProps) {
  // With no players the heading stays and a dash takes the place of the list, so that a kind
  // without players is still seen as such.
  return (
    <View spacing={1}>
      <View direction="row" alignItems="center" spacing={1} px={1}>
        <Icon src={icon} fontSize={20} round />
        <Typography variant="h7" role="heading">
          {title}
        </Typography>
      </View>
      <View backgroundColor="secondary" borderRadius={theme.borders.borderRadius.card} p={1}>
        {advices.length > 0 ? (
          <StatusList list={advices} isMantra={isMantra} />
        ) : (
          <Typography align="center" color="textSecondary">
            –
          </Typography>
        )}
      </View>
    </View>
  );
}
