/*
 * Keeps the advice and scores that creators give players for a match day, all in one list in the
 * sandbox's state. Reading filters that list by creator and day, or gathers the creators who have
 * given scores. Saving goes through ownCreator, whose expert_id decides under which name an entry
 * is stored.
 */
import { settings } from '@/settings';
import type { DeployabilityEntry } from '@/store/records/seasons';
import type { Call } from '../../http/call';
import { type ChecksOf, givenFields, isNumber, oneOf, orNull, type Sent } from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import type { Account } from '../../state/state';
import { ownCreator } from '../creators/experts';

/**
 * Both ends count: 0 and 10 are valid scores.
 */
const isScore = (value: unknown): value is number => isNumber(value) && value >= 0 && value <= 10;

export function listDeployability(call: Call): DeployabilityEntry[] {
  const creator = call.requiredText('creator_id');
  // Compared as it was sent, without conversion: "30" as text does not match the number 30.
  const { day } = call.fields;
  return call.context.state.seasons.deployability.filter(
    (entry) => entry.creator_id === creator && entry.day === day,
  );
}

/** Whoever has given a value for any match day; the house's own editor publishes advice alone. */
export function listIndexCreators({ context }: Call): Pick<DeployabilityEntry, 'creator_id'>[] {
  const { seasons, creators } = context.state;
  const publishers = new Set(
    seasons.deployability
      .filter(({ deployability_value }) => deployability_value != null)
      .map(({ creator_id }) => creator_id),
  );
  publishers.delete(settings.houseCreatorIds.editor);
  // Going through the experts yields each creator once and in order of position, where a missing
  // position counts as 0.
  return Object.values(creators.experts)
    .filter(({ expert_id }) => publishers.has(expert_id))
    .sort((one, other) => (one.position ?? 0) - (other.position ?? 0))
    .map(({ expert_id }) => ({ creator_id: expert_id }));
}

export function saveDeployability(call: Call, account: Account): DeployabilityEntry {
  const { seasons } = call.context.state;
  const { expert_id } = ownCreator(call, account);
  const deployability_id = call.requiredText('deployability_id');
  const known = seasons.deployability.find((entry) => entry.deployability_id === deployability_id);
  if (known && known.creator_id !== expert_id) throw new Refusal(403, 'Questo valore non è tuo');
  // A known entry lends its day when none is sent; a new one must bring its own.
  const { day = known?.day, ...given } = givenFields(call, {
    day: isNumber,
    advise: orNull(oneOf('up', 'down', 'bet', '')),
    deployability_value: orNull(isScore),
  } satisfies ChecksOf<Sent<'updateDeployabilityValue'>, 'deployability_id' | 'player_id' | 'creator_id'>);
  if (day === undefined) throw new Refusal(400, '"day" is missing');
  const player_id = call.requiredText('player_id');
  // Later parts win: sent fields replace stored ones, and the creator is the account's own
  // whatever the call says.
  const entry = { ...known, ...given, deployability_id, player_id, day, creator_id: expert_id };
  // Changes the stored object in place, so an update adds no second entry.
  if (known) Object.assign(known, entry);
  else seasons.deployability.push(entry);
  return entry;
}
