import { translation } from '@/i18n';
import { chosenSeason } from '@/players/loading/chosenSeason';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats } from '@/store/records/players';
import type { StatisticGroup } from './statisticGroups';
import { StatsGrid } from './statistics/StatsGrid';
import type { GridType } from './statistics/statisticTile';

interface SeasonGridProps {
  group: StatisticGroup;
  player: PlayerWithStats;
  mode: GridType;
  isMantra: boolean;
}

/** One group of the player's figures, measured against everybody's in the chosen season. */
export function SeasonGrid({ group, player, mode, isMantra }: SeasonGridProps) {
  const season = useAppSelector(chosenSeason);
  const players = useAppSelector((state) => state.player.allPlayers[season]);
  const minMax = useAppSelector((state) => state.player.min_max?.[season]?.[player.role]);
  return (
    <StatsGrid
      title={translation.t(group.title)}
      icon={group.icon}
      stats={group.stats}
      player={player}
      players={players ?? []}
      minMax={minMax}
      type={mode}
      isMantra={isMantra}
    />
  );
}
