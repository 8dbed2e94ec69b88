/*
 * Builds the descriptive part of a player's record, mostly by copying fields of the file's record,
 * with the mantra roles put in order and the age worked out. The season is needed because the age
 * is taken at that season's `ageDay`, not today.
 */
import appConfig from '@/config';
import { isoDate } from '@/plain/dates';
import { playerPicture } from '@/players/pictures';
import type { MantraRole, PlayerIdentity } from '@/store/records/players';
import { orderMantraRoles } from '../roles/roles';
import { ageDay, calculateAge } from '../score/calculateAge';
import type { Built } from './Built';
import type { PlayerSeasonData } from './PlayerSeasonData';

export function identity(
  { record, season }: PlayerSeasonData,
  mantraRoles: readonly MantraRole[],
): Built<PlayerIdentity> {
  const { player_id, role, team_name_short } = record;
  // A missing or empty date passes through as it is, and `player_age` is then undefined.
  const date_of_birth = record.date_of_birth && isoDate(record.date_of_birth);
  // `active` depends on the record's own season and the configured next one, not on the `season`
  // asked for.
  return {
    player_id,
    // Lists search and sort by it.
    name: record.name ?? '',
    role,
    roles: [role],
    mantra_roles: orderMantraRoles(mantraRoles),
    team: team_name_short,
    team_name_short,
    active: record.season === appConfig.nextSeason,
    extra: record.extra,
    height: record.height,
    date_of_birth,
    player_age: date_of_birth ? calculateAge(date_of_birth, ageDay(season)) : undefined,
    country: record.country,
    preferred_foot: record.preferred_foot,
    jersey_number: record.jersey_number,
    media: record.media,
    player_image: playerPicture(player_id),
    revidazurid_id: record.revidazurid_id,
    f_def: record.f_def,
    p_def: record.p_def,
    tit_index: record.tit_index,
    aff_index: record.aff_index,
    inf_index: record.inf_index,
  };
}
