import type { Fantaleague, Fantateam } from '@/store/records/auctions';
import { isFlag, isNumber, isRecord, isText, mapOf, oneOf, orNull } from '../../http/givenFields';

const isPositive = (value: unknown): value is number => isNumber(value) && value > 0;
const isOptional = (value: unknown, isValue: (value: unknown) => boolean) =>
  value === undefined || value === null || isValue(value);

const isLimits = (value: unknown) => isRecord(value) && isNumber(value.min) && isNumber(value.max);

/** The figures of any roster rule. */
const isRoster = (value: unknown): value is NonNullable<Fantaleague['players_settings_data']> =>
  isRecord(value) && Object.values(value).every((figure) => isNumber(figure) || isLimits(figure));

/** What an administrator may change about a league. */
export const changeableFields = {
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
export const fieldsAtCreation = {
  ...changeableFields,
  asta_type: oneOf('classic', 'mantra'),
  players_list: orNull(oneOf('serie-a', 'euroleghe')),
  playing_mode: orNull(oneOf('alone')),
};

export type TeamChange = Pick<Fantateam, 'fantateam_id'> &
  Partial<Pick<Fantateam, 'team_name' | 'max_credits' | 'position'>>;

export function isTeamChange(value: unknown): value is TeamChange {
  return (
    isRecord(value) &&
    isText(value.fantateam_id) &&
    isOptional(value.team_name, isText) &&
    isOptional(value.max_credits, isNumber) &&
    isOptional(value.position, isNumber)
  );
}
