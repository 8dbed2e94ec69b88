import { type ReactNode, useDeferredValue } from 'react';
import { useWindowDimensions } from 'react-native';
import { useGetHeatmap, useGetPlayedMatches } from '@/api/main/hooks';
import { assets } from '@/assets';
import {
  CircularProgress,
  GroupButtons,
  type PictureSource,
  readableWidth,
  rgba,
  theme,
  View,
  ViewHeader,
} from '@/components/MD';
import appConfig from '@/config';
import { translation } from '@/i18n';
import { createPlayerSeries } from '@/players/charts/createPlayerSeries';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import { PlayerHeatmap } from './heatmap/PlayerHeatmap';
import { SeasonGrid } from './SeasonGrid';
import { groupsOfRole, seasonFigures } from './statisticGroups';
import { IconsFill } from './statistics/IconsFill';
import { PlayerMainCharts } from './statistics/PlayerMainCharts';
import type { GridType } from './statistics/statisticTile';

interface StatisticsTabProps {
  player: PlayerWithStats;
  isMantra: boolean;
  mode: GridType;
  setMode: (mode: GridType) => void;
}

export function StatisticsTab({ player, isMantra, mode, setMode }: StatisticsTabProps) {
  const season = useAppSelector(chosenSeason);
  const [heatmap] = useGetHeatmap({ season, player_id: player.player_id });
  const width = readableWidth(useWindowDimensions().width);
  // Some hundred boxes: they are worked out while the page already answers.
  const isDrawn = useDeferredValue(true, false);
  return (
    <View p={2} spacing={2}>
      <View alignItems="center">
        <GroupButtons
          buttons={[
            { id: 'allStats', label: translation.t('value_label') },
            { id: 'ranking', label: translation.t('ranking_label') },
          ]}
          value={mode}
          onChange={setMode}
        />
      </View>
      <View alignItems="center">
        <PlayerHeatmap
          heatmapData={heatmap}
          pitchImage={assets.general.pitch_3}
          width={width * (width > 500 ? 0.5 : 0.8)}
        />
      </View>
      {isDrawn ? <Figures player={player} isMantra={isMantra} mode={mode} /> : <CircularProgress />}
    </View>
  );
}

function Figures({ player, ...shown }: Omit<StatisticsTabProps, 'setMode'>) {
  const season = useAppSelector(chosenSeason);
  const [playedMatches] = useGetPlayedMatches({});
  const { gamestats = [], team_name_short, role } = player;
  const series = createPlayerSeries(gamestats, playedMatches, season, team_name_short, shown.isMantra);
  const lastDay = Math.max(0, ...gamestats.map(({ day }) => day));
  return (
    <View spacing={2}>
      <SeasonGrid group={seasonFigures} player={player} {...shown} />
      <Box title={translation.t('performance_graph_title')} icon={assets.icons.light.graph_1}>
        {series ? <PlayerMainCharts player={player} series={series} /> : null}
      </Box>
      {groupsOfRole(role).map((group) => (
        <SeasonGrid key={group.title} group={group} player={player} {...shown} />
      ))}
      {season === appConfig.currentSeason ? (
        <Box
          title={translation.t('appearances_cartable_title').toUpperCase()}
          icon={assets.icons.light.field}
        >
          <IconsFill
            series={gamestats}
            max={lastDay}
            size={30}
            fontSize={theme.typography.size.lg}
            showNumber
            legend
          />
        </Box>
      ) : null}
    </View>
  );
}

interface BoxProps {
  title: string;
  icon: PictureSource;
  children: ReactNode;
}

function Box({ title, icon, children }: BoxProps) {
  return (
    <View backgroundColor={rgba('black', 0.7)} borderRadius={4} p={1.5} spacing={1.5}>
      <ViewHeader size="small" title={title} icon={icon} divider={false} px={0} py={0} />
      {children}
    </View>
  );
}
