import { asyncStorage } from '@/platform/asyncStorage';
import { uuid } from '@/platform/uuid';

/**
 * The id of the link that offers this person's friendship, always the same on one phone. Somebody else who signs in
 * there gets an id of his own: whoever follows a link that was sent before must not become his friend.
 */
export async function friendLinkId(user_id: string): Promise<string> {
  const [id, owner] = await Promise.all([
    asyncStorage.getItem('user_friend_id'),
    asyncStorage.getItem('user_friend_id_owner'),
  ]);
  const ownerOf = (link: string) => `${user_id} ${link}`;
  if (id && owner === ownerOf(id)) return id;

  const created = uuid();
  await asyncStorage.setItem('user_friend_id', created);
  await asyncStorage.setItem('user_friend_id_owner', ownerOf(created));
  return created;
}
