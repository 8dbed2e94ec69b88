import type { Fantaleague, Fantateam, Purchase, SoundBoardAudio } from '@/store/records/auctions';
import type { PlayerOverride } from '@/store/records/strategies';
import { type AnyFields, rowsTagged, withPatches } from '../endpoint';
import { list, listOf, orNull, present, record } from '../replies';
import type { MainTag } from '../tags';
import { leagueBoardEndpoints, leagueBoardNames } from './leagueBoard';
import { league } from './leagueReplies';

export const auctionNames = {
  GET_FANTA_LEAGUES: 'getFantaLeagues',
  GET_FANTALEAGUE: 'getFantaleague',
  GET_FANTALEAGUE_BY_INVITATION: 'getFantaleagueByInvitation',
  ADD_FANTALEAGUE: 'addFantaleague',
  UPDATE_FANTALEAGUE: 'updateFantaleague',
  JOIN_FANTATEAM: 'joinFantateam',
  UNJOIN_FANTATEAM: 'unjoinFantateam',
  ADD_FANTA_TEAMS: 'addFantaTeams',
  DELETE_FANTA_TEAMS: 'deleteFantaTeams',
  KICK_PLAYER: 'kickPlayer',
  REFETCH_FANTALEAGUES: 'refetchFantaleagues',
  ADD_PURCHASE: 'addPurchase',
  DELETE_PURCHASE: 'deletePurchase',
  DOWNLOAD_EXCEL: 'downloadExcel',
  GET_INVITATION_LINK: 'getInvitationLink',
  GET_SOUNDBOARD_AUDIOS: 'getSoundboardAudios',
  SET_ASTA_LIVE: 'setAstaLive',
  GET_LIVE_FANTALEAGUES: 'getLiveFantaleagues',
  GET_LIVE_FANTALEAGUES_COUNT: 'getLiveFantaleaguesCount',
  ...leagueBoardNames,
} as const;

type LeagueKey = Pick<Fantaleague, 'fantaleague_id'>;

/** A team as the creator of a league describes it. */
export interface NewFantateam {
  /** A number for a team that has no id yet. */
  fantateam_id: string | number;
  fantateam_name?: string;
  /** In place of `fantateam_name` on an imported team. */
  team_name?: string;
  team_id?: Fantateam['team_id'];
  /** The creator's own id on his team; empty or null on the others. */
  user_id: string | null;
  max_credits?: number;
}

type NewFantaleague = Omit<Fantaleague, 'fantateams' | 'admin_id' | 'db'> & {
  invitation_id: string;
  fanta_teams: NewFantateam[];
  overrides?: PlayerOverride[];
  /** Takes over the rosters of a league on the outside platform. */
  type?: 'import';
  lega_slug?: string;
  competition_id?: string | number;
};

type CreatedFantaleague = Fantaleague & {
  /** Of an imported league: the players whom its teams hold already. */
  purchases?: Purchase[];
};

/** Only the fields that change: an absent one keeps its value, as long as it is not there as undefined. */
type FantaleagueChange = Fantaleague & { type?: 'fantaleague' };

const { query, mutation } = rowsTagged<MainTag>();

export const auctionEndpoints = {
  ...leagueBoardEndpoints,
  ...withPatches(
    {
      [auctionNames.GET_FANTA_LEAGUES]: query<void, Fantaleague[]>({
        url: 'fantaleagues',
        reply: listOf(league),
        tags: ['Fantaleagues'],
      }),
      [auctionNames.GET_FANTALEAGUE]: query<LeagueKey, Fantaleague>({
        url: 'fantaleague/fetch',
        reply: league,
        tags: ['Fantaleague'],
        // Whoever was expelled since his last visit would find the room open.
        keepUnusedDataFor: 0,
      }),
      [auctionNames.GET_FANTALEAGUE_BY_INVITATION]: query<{ invitation_id: string }, Fantaleague | null>({
        url: 'fantaleague/fetchByInvitation',
        reply: orNull(league),
        tags: ['Fantaleagues'],
      }),
      [auctionNames.ADD_FANTALEAGUE]: mutation<NewFantaleague, CreatedFantaleague>({
        url: 'fantaleague/create',
        method: 'PUT',
        invalidatesTags: ['Fantaleague', 'Fantaleagues'],
      }),
      [auctionNames.UPDATE_FANTALEAGUE]: mutation<FantaleagueChange>({ url: 'fantaleague/update' }),
      [auctionNames.JOIN_FANTATEAM]: mutation<{
        invitation_id: string;
        fantateam_id: string;
        user_id: string;
      }>({ url: 'fantaleague/join', invalidatesTags: ['Fantaleagues'] }),
      [auctionNames.UNJOIN_FANTATEAM]: mutation<LeagueKey>({ url: 'fantaleague/unjoin' }),
      [auctionNames.ADD_FANTA_TEAMS]: mutation<LeagueKey & { fantateams: Fantateam[]; num_teams: number }>({
        url: 'fantateams/add',
        invalidatesTags: ['Fantaleague', 'Fantaleagues'],
      }),
      [auctionNames.DELETE_FANTA_TEAMS]: mutation<LeagueKey & { fantateam_ids: string[]; num_teams: number }>(
        { url: 'fantateams/delete', invalidatesTags: ['Fantaleague', 'Fantaleagues'] },
      ),
      [auctionNames.KICK_PLAYER]: mutation<LeagueKey & { team_id: string }>({
        url: 'fantaleague/kick',
        invalidatesTags: ['Fantaleague', 'Fantaleagues'],
      }),
      /** Called for its tag alone: the open league is fetched again. */
      [auctionNames.REFETCH_FANTALEAGUES]: mutation({ url: '/health', invalidatesTags: ['Fantaleague'] }),
      [auctionNames.ADD_PURCHASE]: mutation<Purchase>({ url: 'purchase/create', method: 'PUT' }),
      [auctionNames.DELETE_PURCHASE]: mutation<
        Pick<Purchase, 'purchase_id' | 'fantaleague_id' | 'my_user_id'> & { type?: 'purchase' }
      >({ url: 'purchase/delete', method: 'PUT' }),
      [auctionNames.DOWNLOAD_EXCEL]: mutation<AnyFields>({ url: '/download-excel' }),
      [auctionNames.GET_INVITATION_LINK]: query<AnyFields>({ url: '/fantaleague/get-invitation' }),
      [auctionNames.GET_SOUNDBOARD_AUDIOS]: query<void, SoundBoardAudio[]>({
        url: '/fantaleague/audio',
        reply: list,
      }),
      [auctionNames.SET_ASTA_LIVE]: mutation<LeagueKey & { is_live: boolean }>({
        url: '/fantaleague/set-live',
      }),
      [auctionNames.GET_LIVE_FANTALEAGUES]: query<void, Fantaleague[]>({
        url: '/fantaleagues/live',
        method: 'GET',
        reply: listOf(league),
      }),
      [auctionNames.GET_LIVE_FANTALEAGUES_COUNT]: query<void, { count: number }>({
        url: '/fantaleagues/live/count',
        method: 'GET',
        reply: record({ count: present }),
      }),
    },
    {
      [auctionNames.UPDATE_FANTALEAGUE]: [
        { function: auctionNames.GET_FANTA_LEAGUES, type: 'update', findKeys: ['fantaleague_id'] },
        { function: auctionNames.GET_FANTALEAGUE, type: 'update', params: ['fantaleague_id'] },
      ],
      [auctionNames.UNJOIN_FANTATEAM]: [
        { function: auctionNames.GET_FANTA_LEAGUES, type: 'delete', findKeys: ['fantaleague_id'] },
      ],
    },
  ),
};
