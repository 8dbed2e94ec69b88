/*
 * Lists creators' public videos and private documents, and lets a creator save or delete his own
 * documents. Saving is both create and update, decided by whether the id is known. `documentOf`
 * searches the documents of all creators, so both writers compare the owner before they change
 * anything.
 */
import type { Call } from '../../http/call';
import { type ChecksOf, givenFields, isText, oneOf, orNull, type Sent } from '../../http/givenFields';
import { RawReply, Refusal } from '../../http/replies';
import { type Account, lookUp } from '../../state/state';
import { checklist } from '../../world/creators';
import { ownCreator } from './experts';

export function listPublicVideos(call: Call) {
  return lookUp(call.context.state.creators.publicVideos, call.requiredText('creator_id')) ?? [];
}

export function listPrivateDocs(call: Call) {
  const creator = call.requiredText('creator_id');
  const wanted = call.requiredText('type');
  // The checklist is stored with a bare path, and the caller's origin is put in front at each
  // reading. This happens on a copy, so the stored link does not change.
  return call.context.state.creators.privateDocs
    .filter(({ creator_id, type }) => creator_id === creator && type === wanted)
    .map((doc) => (doc.link === checklist.path ? { ...doc, link: `${call.origin}${doc.link}` } : doc));
}

export const sendChecklist = () => new RawReply(200, 'text/csv', checklist.content);

const documentOf = (call: Call) => {
  const wanted = call.requiredText('id');
  return call.context.state.creators.privateDocs.find(({ id }) => id === wanted);
};

export function savePrivateDoc(call: Call, account: Account) {
  const { privateDocs } = call.context.state.creators;
  const { expert_id } = ownCreator(call, account);
  const known = documentOf(call);
  if (known && known.creator_id !== expert_id) throw new Refusal(403, 'Questo contenuto non è tuo');
  const given = givenFields(call, {
    type: oneOf('video', 'file'),
    link: orNull(isText),
    description: orNull(isText),
  } satisfies ChecksOf<Sent<'updatePrivateDoc'>, 'id' | 'title' | 'creator_id'>);
  // Later entries win: the known document replaces the default type, the given fields replace the
  // known ones, and the owner is always the caller.
  const doc = {
    type: 'file' as const,
    ...known,
    ...given,
    id: call.requiredText('id'),
    title: call.requiredText('title'),
    creator_id: expert_id,
  };
  // Assigning into the known object keeps its place in the list.
  if (known) Object.assign(known, doc);
  else privateDocs.push(doc);
  return doc;
}

export function deletePrivateDoc(call: Call, account: Account) {
  const { creators } = call.context.state;
  const { expert_id } = ownCreator(call, account);
  const doc = documentOf(call);
  if (!doc) throw new Refusal(404, 'Questo contenuto non esiste');
  if (doc.creator_id !== expert_id) throw new Refusal(403, 'Questo contenuto non è tuo');
  creators.privateDocs = creators.privateDocs.filter((other) => other !== doc);
}
