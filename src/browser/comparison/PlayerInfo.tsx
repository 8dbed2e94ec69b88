/*
 * Draws one column of the comparison card. The header describes the player as he is today, while
 * the heatmap and the profile follow the season selected for this side. That season belongs to the
 * parent: the select only reports a change, and the new value comes back as a prop.
 */
import { useGetHeatmap } from '@/api/main/hooks';
import { assets } from '@/assets';
import { readableWidth, useViewport, View } from '@/components/MD';
import appConfig from '@/config';
import { SeasonSelect } from '@/players/loading/SeasonSelection';
import { playersOfSeason } from '@/players/loading/serieAPlayers';
import { useAppSelector } from '@/store/hooks';
import type { PlayerWithStats, SeasonCode } from '@/store/records/players';
import { PlayerMainInfo } from '../PlayerMainInfo';
import { PlayerHeatmap } from '../player/heatmap/PlayerHeatmap';
import { PlayerProfile } from './PlayerProfile';

interface PlayerInfoProps {
  /** As he was when he was picked. */
  comparisonData?: PlayerWithStats | null;
  seasonSelected: SeasonCode;
  onSeasonSelectedChanged: (season: SeasonCode) => void;
  isMantra: boolean;
  /** "flex-start" for the left one of two players. */
  alignItems: 'flex-start' | 'flex-end';
}

/** One of two compared players: who he is, the season to look at, where he played in it, and how well. */
export function PlayerInfo({ comparisonData, alignItems, ...shown }: PlayerInfoProps) {
  // The outer view stays even without a player, so the other column keeps to its half. Column is
  // separate because its hooks need a player_id, and hooks cannot be called conditionally.
  return (
    <View flex1 minWidth={0} spacing={1} alignItems={alignItems}>
      {comparisonData ? <Column saved={comparisonData} justify={alignItems} {...shown} /> : null}
    </View>
  );
}

interface ColumnProps extends Omit<PlayerInfoProps, 'comparisonData' | 'alignItems'> {
  saved: PlayerWithStats;
  justify: PlayerInfoProps['alignItems'];
}

function Column({ saved, justify, seasonSelected, onSeasonSelectedChanged, isMantra }: ColumnProps) {
  const { player_id } = saved;
  // The saved record may be out of date, so the current season's one is preferred. The saved one
  // still fills the header while that list is missing or if he is no longer in it.
  const current = useAppSelector((state) =>
    playersOfSeason(state, appConfig.currentSeason)?.find((player) => player.player_id === player_id),
  );
  const [heatmap] = useGetHeatmap({ season: seasonSelected, player_id });
  // Each pitch takes 45% of this: 180 px of 400, which leaves 40 px for the gaps between and
  // around the two.
  const width = readableWidth(useViewport().width);
  return (
    <>
      <PlayerMainInfo type="comparison" justify={justify} player={current ?? saved} isMantra={isMantra} />
      <SeasonSelect value={seasonSelected} onChange={onSeasonSelectedChanged} />
      <PlayerHeatmap
        heatmapData={heatmap}
        pitchImage={assets.general.pitch_3}
        width={width * 0.45}
        borderRadius={2}
      />
      <PlayerProfile player_id={player_id} season={seasonSelected} />
    </>
  );
}
