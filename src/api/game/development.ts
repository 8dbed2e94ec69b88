import type { TrainedPlayers } from '@/store/records/game';
import type { ClassicRole } from '@/store/records/players';
import { type AnyFields, rowsTagged, withPatches } from '../endpoint';
import { byKey, list, listOf, orEmpty, orNull, present, type ReplyReader, record } from '../replies';
import type { GameTag } from '../tags';
import { unlessRefused } from './refusal';

export const developmentNames = {
  GET_BRV_TRAINING: 'get_brv_training',
  START_TRAINING: 'startTraining',
  END_TRAINING: 'endTraining',
  GET_TRAINED_PLAYERS: 'getTrainedPlayers',
  GET_BRV_SCOUTING: 'getBrvScouting',
  START_SCOUTING: 'startScouting',
  END_SCOUTING: 'endScouting',
  CHECKED_SCOUTING: 'checkedScouting',
  GET_BRV_PACKS: 'getBrvPacks',
  OPEN_PACK: 'openPack',
  CREATE_PACK: 'createPack',
  GET_UNLOCKED_PLAYERS: 'getUnlockedPlayers',
} as const;

interface TrainingStart {
  id: number;
  /** In ms. */
  start_date: number;
  day: number;
}

/** A match day's training. */
export interface BRVTrainingSession extends Partial<Omit<TrainingStart, 'start_date'>> {
  /** In ms until it comes from the server. */
  start_date?: number | string;
  /** Set once the training is over. */
  end_date?: string | null;
  /** Below 0 for a malus. */
  brv_training_players?: { player_id: string; value: number }[];
}

/** What the scout looks for; an empty text for anything. */
export interface ScoutDirections {
  role: ClassicRole | '';
  /** A club's code. */
  team: string;
  /** Game credits. */
  price: '0-25' | '25-50' | '50-100' | '100+' | '';
}

export interface BRVScout {
  id: string;
  directions: ScoutDirections;
  end_date: string;
  /** Set when the manager has called the scout back. */
  redeemed_date?: string | null;
  /** Set when he has accepted the result. */
  checked_date?: string | null;
  /** "failed" when nobody was found. */
  player_id?: string | null;
}

interface ScoutKey {
  scout_id: string;
}

export interface BRVPack {
  id: string;
  /** `content_id` is a player's id. */
  brv_consumable_contents: { content_id: string; brv_pack_players?: AnyFields }[];
}

/** The server may leave out, or send as null, what the scout was not told. */
const directions: ReplyReader<ScoutDirections> = (json) => {
  const { role, team, price } = (json ?? {}) as Partial<ScoutDirections>;
  return { role: role || '', team: team || '', price: price || '' };
};

const { query, mutation } = rowsTagged<GameTag>();

export const developmentEndpoints = withPatches(
  {
    [developmentNames.GET_BRV_TRAINING]: query<void, BRVTrainingSession | null>({
      url: '/get-brv-training',
      reply: orNull(record({}, 'id', 'start_date', 'end_date', 'brv_training_players')),
      tags: ['Training'],
    }),
    [developmentNames.START_TRAINING]: mutation<TrainingStart>({ url: '/start-training' }),
    [developmentNames.END_TRAINING]: mutation<void>({
      url: '/end-training',
      // The day's matches carry the trained players, who count in their live points.
      invalidatesTags: ['Training', 'TrainedPlayers', 'BRVMatches'],
    }),
    [developmentNames.GET_TRAINED_PLAYERS]: query<void, TrainedPlayers>({
      url: '/get-trained-players',
      reply: byKey,
      tags: ['TrainedPlayers'],
    }),
    [developmentNames.GET_BRV_SCOUTING]: query<void, BRVScout[]>({
      url: '/get-brv-scouting',
      reply: orEmpty(listOf(record({ id: present, directions }))),
      tags: ['Scouting'],
    }),
    [developmentNames.START_SCOUTING]: mutation<{ directions: ScoutDirections }>({
      url: '/start-scout',
      invalidatesTags: ['Scouting'],
    }),
    [developmentNames.END_SCOUTING]: mutation<ScoutKey>({
      url: '/end-scouting',
      invalidatesTags: unlessRefused('Scouting', 'UnlockedPlayers'),
    }),
    [developmentNames.CHECKED_SCOUTING]: mutation<ScoutKey>({
      url: '/check-scout',
      invalidatesTags: unlessRefused('Scouting'),
    }),
    [developmentNames.GET_BRV_PACKS]: query<void, BRVPack[]>({
      url: '/get-brv-packs',
      reply: orEmpty(listOf(record({ brv_consumable_contents: list }))),
      tags: ['BRVPacks'],
    }),
    /** The pack's players join the collection. */
    [developmentNames.OPEN_PACK]: mutation<Pick<BRVPack, 'id'>>({
      url: '/use-consumable',
      invalidatesTags: unlessRefused('UnlockedPlayers'),
    }),
    [developmentNames.CREATE_PACK]: mutation<AnyFields>({
      url: '/create-pack',
      invalidatesTags: ['UnlockedPlayers'],
    }),
    /** Player ids. */
    [developmentNames.GET_UNLOCKED_PLAYERS]: query<void, string[]>({
      url: '/get-unlocked-players',
      reply: orEmpty(list),
      tags: ['UnlockedPlayers'],
    }),
  },
  {
    [developmentNames.START_TRAINING]: [{ function: developmentNames.GET_BRV_TRAINING, type: 'replace' }],
    [developmentNames.OPEN_PACK]: [
      { function: developmentNames.GET_BRV_PACKS, type: 'delete', findKeys: ['id'] },
    ],
  },
);
