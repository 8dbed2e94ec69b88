import { HttpError } from './http';

/** The browser has no documents folder: the site's own cache of that name stands in. */
const openFolder = () => caches.open('documents');

export async function documentExists(name: string) {
  const folder = await openFolder();
  return (await folder.match(`/${name}`)) !== undefined;
}

export async function readDocument(name: string): Promise<Uint8Array | undefined> {
  const folder = await openFolder();
  const reply = await folder.match(`/${name}`);
  return reply && new Uint8Array(await reply.arrayBuffer());
}

export async function downloadDocument(
  url: string,
  name: string,
  verify: (content: Uint8Array) => Promise<unknown>,
) {
  const reply = await fetch(url);
  if (!reply.ok) throw new HttpError(reply.status, '');
  const content = await reply.arrayBuffer();
  await verify(new Uint8Array(content));
  const folder = await openFolder();
  await folder.put(`/${name}`, new Response(content));
}
