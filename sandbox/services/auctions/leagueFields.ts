import type { NewFantateam } from '@/api/main/auctions';
import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import {
  type ChecksOf,
  type Given,
  givenFields,
  isFlag,
  isNumber,
  isRecord,
  isText,
  isTextOrNumber,
  isUuid,
  listOf,
  mapOf,
  oneOf,
  orNull,
  type Sent,
} from '../../http/givenFields';
import { isOverride } from '../strategies/players';

const isPositive = (value: unknown): value is number => isNumber(value) && value > 0;

const isLimits = (value: unknown) => isRecord(value) && isNumber(value.min) && isNumber(value.max);

/** The figures of any roster rule. */
const isRoster = (value: unknown): value is NonNullable<Fantaleague['players_settings_data']> =>
  isRecord(value) && Object.values(value).every((figure) => isNumber(figure) || isLimits(figure));

/** What an administrator may change about a league. */
const changeableFields = {
  fantaleague_name: isText,
  num_credits: isPositive,
  asta_mode: orNull(oneOf('chiamata', 'random', 'alphabetic', 'assegna', 'draft')),
  raise_mode: orNull(oneOf('free', 'ordered')),
  auction_running: isFlag,
  call_at_quotaz: isFlag,
  counter_time_first: isPositive,
  counter_time: isPositive,
  number_of_players_selection: orNull(
    oneOf('static', 'min-max-per-role', 'no-limit-per-role', 'min-max-goalie-others'),
  ),
  players_settings_data: orNull(isRoster),
  unlimited_player_per_role: isFlag,
  max_player: orNull(isNumber),
  min_player: orNull(isNumber),
  player_per_position: orNull(mapOf(isNumber)),
  max_purchases_per_player: isPositive,
  mod: (value: unknown): value is 'mod_classic' | 'no_mod' | false | null =>
    value === false || orNull(oneOf('mod_classic', 'no_mod'))(value),
  is_private: isFlag,
  min_audio_wait: isPositive,
  audio_state: oneOf('active', 'off'),
};

/** What stays as the league began. */
const lastingFields = {
  invitation_id: isUuid,
  asta_type: oneOf('classic', 'mantra'),
  players_list: orNull(oneOf('serie-a', 'euroleghe')),
  playing_mode: orNull(oneOf('alone')),
};

/** What the services alone write into a league's record. */
type ServiceField =
  'admin_id' | 'db' | 'is_live' | 'league_id' | 'live_started_at' | 'revidazurid_lega_id' | 'updated_at';

const isNewTeam = (value: unknown): value is NewFantateam => isRecord(value);

export const fieldsOfCreation = {
  ...changeableFields,
  ...lastingFields,
  fantaleague_id: isUuid,
  fanta_teams: listOf(isNewTeam),
  /** As many as there are in `fanta_teams`. */
  num_teams: isNumber,
  overrides: listOf(isOverride),
  type: oneOf('import'),
  lega_slug: isText,
  /** The teams' own ids tell it too. */
  competition_id: isTextOrNumber,
} satisfies ChecksOf<Sent<'addFantaleague'>, ServiceField>;

export type NewLeague = Given<typeof fieldsOfCreation>;

export const isTeam = (value: unknown): value is Fantateam => isRecord(value) && isText(value.fantateam_id);

/** Who holds a team is not decided with it, so that a list read before somebody joined does not put him out. */
const changeableInTeam = {
  team_name: isText,
  max_credits: isNumber,
  position: isNumber,
} satisfies ChecksOf<Fantateam, 'fantateam_id' | 'fantaleague_id' | 'team_id' | 'user_id'>;

/** Teams are sent whole. */
export const teamChange = ({ fantateam_id, ...fields }: Fantateam) => ({
  fantateam_id,
  ...givenFields({ fields }, changeableInTeam),
});

export type TeamChange = ReturnType<typeof teamChange>;

export const fieldsOfUpdate = {
  ...changeableFields,
  fantaleague_id: isText,
  fantateams: listOf(isTeam),
  type: oneOf('fantaleague'),
} satisfies ChecksOf<Sent<'updateFantaleague'>, ServiceField | keyof typeof lastingFields | 'num_teams'>;
