import { HttpError } from './http';

/** The browser has no documents folder: the site's own cache of that name stands in. */
const openFolder = () => caches.open('documents');

async function find(name: string): Promise<Response | undefined> {
  const folder = await openFolder();
  return folder.match(`/${name}`);
}

export const documentExists = async (name: string) => (await find(name)) !== undefined;

export async function readDocument(name: string): Promise<Uint8Array | undefined> {
  const reply = await find(name);
  return reply && new Uint8Array(await reply.arrayBuffer());
}

export const readText = async (name: string) => (await find(name))?.text();

async function write(name: string, content: BodyInit) {
  const folder = await openFolder();
  await folder.put(`/${name}`, new Response(content));
}

export const writeText = (name: string, text: string) => write(name, text);

export async function removeDocument(name: string) {
  const folder = await openFolder();
  await folder.delete(`/${name}`);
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
  await write(name, content);
}
