/*
 * Holds creators' profiles and settles which creator an account is. `creatorOf` finds the profile
 * by its owner, and `ownCreator` builds on it as the gate that writing services pass first, here
 * and in neighbouring modules. Profiles are stored in `state.creators.experts` by `expert_id`,
 * which differs from the account id in `owner_id`.
 */
import { randomUUID } from 'node:crypto';
import type { Call } from '../../http/call';
import {
  type ChecksOf,
  givenFields,
  isNumber,
  isRecord,
  isText,
  listOf,
  oneOf,
  orNull,
  type Sent,
} from '../../http/givenFields';
import { Refusal } from '../../http/replies';
import { type Account, lookUp, type State } from '../../state/state';

const isSocial = (value: unknown): value is { name: string; link: string } =>
  isRecord(value) && isText(value.name) && isText(value.link);

const profile = {
  name: isText,
  description: orNull(isText),
  socials: orNull(listOf(isSocial)),
} satisfies ChecksOf<Sent<'createCreator'>>;

const changeable = {
  is_live: orNull(oneOf('live')),
  last_live_time: isNumber,
} satisfies ChecksOf<Sent<'updateCreator'>, 'owner_id' | 'creator_id'>;

/**
 * Returns undefined for an account without a profile. `createExpert` refuses a second one, so the
 * first match is enough.
 */
export function creatorOf({ creators }: State, { id }: Account) {
  return Object.values(creators.experts).find(({ owner_id }) => owner_id === id);
}

/** The caller's own record as a creator, whom the call may also name by `creator_id`. */
export function ownCreator(call: Call, account: Account) {
  const creator = creatorOf(call.context.state, account);
  if (!creator) throw new Refusal(403, 'Non sei un creator');
  // Ids that are left out default to the caller's own and pass. One that is sent must match:
  // naming another creator's `creator_id` gives 403 even to a creator.
  const { owner_id = creator.owner_id, creator_id = creator.expert_id } = call.fields;
  if (owner_id !== creator.owner_id || creator_id !== creator.expert_id) {
    throw new Refusal(403, 'Questo profilo non è tuo');
  }
  return creator;
}

/** Levels are the manager game's. */
export function listExperts({ context }: Call) {
  // Taking `level` out through destructuring builds new objects, so the stored profiles keep
  // theirs.
  return Object.values(context.state.creators.experts).map(({ level: _, ...expert }) => expert);
}

export function listExpertsShort({ context }: Call) {
  return Object.values(context.state.creators.experts).map(({ expert_id, name, profile_image }) => ({
    expert_id,
    name,
    profile_image,
  }));
}

export function listExpertsOfTheGame({ context }: Call) {
  return Object.values(context.state.creators.experts).filter(({ level }) => level !== undefined);
}

export function createExpert(call: Call, account: Account) {
  const { state, clock } = call.context;
  const user = lookUp(state.users, account.id);
  if (!user) throw new Refusal(404, 'This user has not signed in yet');
  if (creatorOf(state, account)) throw new Refusal(409, 'Sei già un creator');
  // The fields after the spread win over what was sent. With four profiles stored, the new one
  // gets position 5.
  const expert = {
    ...givenFields(call, profile),
    name: call.requiredText('name'),
    expert_id: randomUUID(),
    owner_id: account.id,
    position: Object.keys(state.creators.experts).length + 1,
    profile_image: user.record.profile_image,
    last_update: new Date(clock.now()).toISOString(),
  };
  state.creators.experts[expert.expert_id] = expert;
  // The user record repeats the link to the profile, so both must be written together or they
  // would disagree.
  Object.assign(user.record, { creator_id: expert.expert_id, role: 'creator' });
  return expert;
}

export function updateExpert(call: Call, account: Account) {
  // `ownCreator` runs first, so a refused caller changes nothing.
  return Object.assign(ownCreator(call, account), givenFields(call, changeable));
}

/** How many people have opened the caller's page since the sandbox started. */
export function countVisitors(call: Call, account: Account) {
  // The page is recognised by the creator's first code.
  const [code] = ownCreator(call, account).codes ?? [];
  const visits = call.context.observations.events.filter(
    ({ event, props }) => event === 'page_view' && isRecord(props) && props.page === `/creators/${code}`,
  );
  // Counts devices, not views: three views from two devices give 2.
  return { people: new Set(visits.map(({ device_id }) => device_id)).size };
}
