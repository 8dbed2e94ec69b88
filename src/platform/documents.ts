import { File, Paths } from 'expo-file-system';

export const documentExists = async (name: string) => new File(Paths.document, name).exists;

/** The bytes of a file in the app's documents folder; nothing when there is no such file. */
export async function readDocument(name: string): Promise<Uint8Array | undefined> {
  const file = new File(Paths.document, name);
  return file.exists ? file.bytes() : undefined;
}

export async function readText(name: string): Promise<string | undefined> {
  const file = new File(Paths.document, name);
  return file.exists ? file.text() : undefined;
}

export async function writeText(name: string, text: string) {
  const arriving = new File(Paths.cache, name);
  arriving.create({ overwrite: true });
  arriving.write(text);
  await arriving.move(new File(Paths.document, name), { overwrite: true });
}

export async function removeDocument(name: string) {
  const file = new File(Paths.document, name);
  if (file.exists) file.delete();
}

/**
 * Puts what an address sends into the documents folder. Rejects for a refusal, a broken connection and content that
 * `verify` rejects; the document that was there before then stays.
 */
export async function downloadDocument(
  url: string,
  name: string,
  verify: (content: Uint8Array) => Promise<unknown>,
) {
  const arriving = new File(Paths.cache, name);
  await File.downloadFileAsync(url, arriving, { idempotent: true });
  await verify(await arriving.bytes());
  await arriving.move(new File(Paths.document, name), { overwrite: true });
}
