import { assets } from '@/assets';
import { rgba, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { CardTable } from '@/players/table/CardTable';
import type { StandingsTable } from './createStandings';

/** The Serie A table. */
export function StandingView({ standings: { rows, columns } }: { standings: StandingsTable }) {
  return (
    <View fullWidth minWidth={300}>
      <ViewHeader
        icon={assets.icons.light.serie_a}
        title={translation.t('ranking_title')}
        justify="center"
        divider={false}
      />
      <View backgroundColor={rgba('black', 0.5)} borderRadius={5} px={0.5} pb={1} overflowHidden>
        <CardTable
          rows={rows}
          columns={columns}
          mainId="standing_id"
          minCellHeight={55}
          virtual={false}
          clickableRow={false}
          skipOrder
          fullWidth
          highlightRows
        />
      </View>
    </View>
  );
}
