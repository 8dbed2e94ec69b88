/*
 * Finds leagues and teams on behalf of an account and refuses those of others. Handlers go through
 * these functions so that the owner is checked before a stored record is read or changed; whoever
 * changes one calls `touch` afterwards.
 */
import type { SeasonTeam } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/replies';
import type { StoredSeason } from '../../state/seasons';
import { type Account, lookUp } from '../../state/state';

export const ownSeasons = ({ context }: Call, { id }: Pick<Account, 'id'>) =>
  Object.values(context.state.seasons.byId).filter(({ user_id }) => user_id === id);

/** A league is followed by one person alone. */
export function ownSeason(call: Call, { id }: Account, season_id = call.requiredText('season_id')) {
  const season = lookUp(call.context.state.seasons.byId, season_id);
  if (!season) throw new Refusal(404, 'Questa lega non esiste');
  if (season.user_id !== id) throw new Refusal(403, 'Questa lega non è tua');
  return season;
}

export function ownTeam(
  call: Call,
  account: Account,
  season_team_id = call.requiredText('season_team_id'),
): { season: StoredSeason; team: SeasonTeam } {
  // Searches the caller's own leagues alone, so somebody else's team gives the same 404 as one
  // that does not exist, whereas `ownSeason` answers 403.
  for (const season of ownSeasons(call, account)) {
    const team = season.teams.find((one) => one.season_team_id === season_team_id);
    if (team) return { season, team };
  }
  throw new Refusal(404, 'Questa squadra non esiste');
}

export function touch({ record }: StoredSeason, now: number) {
  record.updated_at = new Date(now).toISOString();
}
