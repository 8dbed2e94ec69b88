import { useEffect } from 'react';
import { assets } from '@/assets';
import { FilterStats } from '@/browser/FilterStats';
import { Input, LazyLoading, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { advancedStats } from '@/players/catalogue/advancedStats';
import { defaultMatchViewStats } from '@/players/list/defaultStatistics';
import { CardTable } from '@/players/table/CardTable';
import type { PlayerTable } from '@/players/table/TableColumn';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import { setSelectedMatchViewStats } from '@/store/slices/persisted';

interface RosterProps {
  table: PlayerTable;
  isMantra: boolean;
  /** Whom the person may add. */
  players: readonly PlayerWithStats[];
  onChange: (type: 'create' | 'delete', player_id: string) => void;
}

/** Columns. */
const MOST_STATISTICS = 11;
/** In ms: the page or sheet is open by then. */
const TABLE_DELAY = 500;

/** A team's players, to look at and to change. */
export function Roster({ table, isMantra, players, onChange }: RosterProps) {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ persisted }) => persisted.selectedMatchViewStats);
  useEffect(() => {
    if (!saved) dispatch(setSelectedMatchViewStats(defaultMatchViewStats));
  }, [saved, dispatch]);
  return (
    <View>
      <ViewHeader
        icon={assets.icons.light.field}
        title={translation.t('team_roster')}
        size="small"
        px={2}
        childrenAlign="flex-end"
        fullWidth={false}
      >
        <FilterStats
          maxStatsSelection={MOST_STATISTICS}
          defaultSelection={defaultMatchViewStats}
          filterMap={advancedStats()}
          savedSelection={saved ?? null}
          onSavedStats={(selection) => dispatch(setSelectedMatchViewStats(selection))}
        />
      </ViewHeader>
      <LazyLoading ready delay={TABLE_DELAY} loading="circular">
        <CardTable
          {...table}
          mainId="player_id"
          isMantra={isMantra}
          virtual={false}
          highlightRows
          isAnimatedTableContent
          onRowUpdate={(event, player_id) => {
            if (event === 'delete') onChange(event, player_id);
          }}
          testID="my-team"
        />
        <View p={1}>
          <Input
            type="autocomplete"
            buttonVersion
            icon="add"
            size="small"
            fullWidth
            minWidth={300}
            placeholder={translation.t('add_player_to_roster')}
            isMantra={isMantra}
            options={players}
            value={null}
            onChange={(_, player) => {
              if (player) onChange('create', player.player_id);
            }}
            testID="add-player-team"
          />
        </View>
      </LazyLoading>
    </View>
  );
}
