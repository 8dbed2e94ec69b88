/*
 * Lays out the top of a player's page: his picture on the left, and beside it his name and team,
 * his rating with the season selection, and his details. All but the rating is read from the
 * player handed in. The rating comes from his record of the current season and falls back to that
 * same player when there is no such record.
 */
import { Rating, TeamWithColor, Typography, View } from '@/components/MD';
import appConfig from '@/config';
import { SeasonSelection } from '@/players/loading/SeasonSelection';
import type { PlayerWithStats } from '@/store/records/players';
import { mapTeams } from '@/store/records/teams';
import { useSeasonRecord } from '../useSeasonRecord';
import { PlayerDetails } from './PlayerDetails';
import { PlayerPicture } from './PlayerPicture';
import { useIsNarrow } from './useIsNarrow';

interface HeaderProps {
  player: PlayerWithStats;
  /**
   * Decides which of the two ratings is shown, and is passed on so that the badges on the picture
   * match it.
   */
  isMantra: boolean;
}

/** Who a player is, and the season of the figures below. */
export function FullHeader({ player, isMantra }: HeaderProps) {
  // Only the records of the current season are rated.
  const rated = useSeasonRecord(player.player_id, appConfig.currentSeason) ?? player;
  const rating = isMantra ? rated.rating_mantra : rated.rating_classic || 0.5;
  // Both conditions must hold for the smaller type: at a width of 350 px a name of 11 characters
  // is set in h7, one of 10 stays in h5.
  const isNarrow = useIsNarrow();
  return (
    <View direction="row" alignItems="flex-end" spacing={1.5} px={2} pt={5}>
      <PlayerPicture player={player} isMantra={isMantra} />
      {/* On narrow phones the lines are higher than the picture, and reach the sheet's close button. */}
      <View flex1 spacing={0.5} pt={1.5}>
        <View direction="row" alignItems="center" spacing={1}>
          <Typography
            variant={isNarrow && player.name.length > 10 ? 'h7' : 'h5'}
            capitalize
            maxLines={1}
            style={{ flexShrink: 1 }}
          >
            {player.name.toLowerCase()}
          </Typography>
          <TeamWithColor
            team={mapTeams[player.team_name_short] ?? player.team_name_short}
            logo="official"
            logoSize={20}
            shorter
            noBackground
            uppercase={false}
            textColor="textSecondary"
            textProps={{ fontSize: 'lg', weight: 300 }}
          />
        </View>
        <View direction="row" alignItems="center" spacing={1} wrap>
          <Rating value={rating} size={20} />
          <SeasonSelection />
        </View>
        <PlayerDetails player={player} />
      </View>
    </View>
  );
}
