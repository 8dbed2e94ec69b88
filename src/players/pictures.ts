import { assets, type Picture, pictureAt, teams } from '@/assets';
import { settings } from '@/settings';
import { mapTeams, type TeamCode } from '@/store/records/teams';

/** A player's cartoon; without an id the outline that stands for nobody. */
export function playerPicture(player_id: string): string;
export function playerPicture(player_id: string | null | undefined): string | Picture;
export function playerPicture(player_id: string | null | undefined) {
  return player_id ? `${settings.contentUrl}cartoon/${player_id}.webp` : assets.general.empty_player;
}

/** The pictures of clubs go by their names. Live matches name them so; everything else has codes. */
const pictureName = (club: TeamCode | undefined) => club && (mapTeams[club] ?? club).toLowerCase();

/** None for a club that the app does not know. */
export const clubLogo = (club: TeamCode | undefined) => pictureAt(teams.loghi, pictureName(club));
export const clubShirt = (club: TeamCode | undefined) => pictureAt(teams.shirts, pictureName(club));
