import { DecodeUTF8, Gunzip } from 'fflate';
import { crashReporter } from './crashReporter';
import { downloadDocument, readDocument, readText, removeDocument, writeText } from './documents';
import { parseJson } from './json';
import { startPacing } from './pacing';

/**
 * The text of a gzip file is kept beside it: to unpack it takes longer than all else that a start does with it. The
 * text goes before another file comes, so it is never that of an earlier one.
 */
const unpacked = (path: string) => `${path}.json`;

/** What a gzip file of JSON in the documents folder holds; nothing when it is missing or cannot be read. */
export async function readAndDecompressFile<Content>(path: string): Promise<Content | undefined> {
  const start = Date.now();
  try {
    const text = (await readText(unpacked(path))) ?? (await unpack(path));
    if (text === undefined) return undefined;
    const content = parseJson(text) as Content;
    console.log(`${path}: ${Date.now() - start} ms`);
    return content;
  } catch (error) {
    crashReporter.report('A file could not be read', error);
    return undefined;
  }
}

async function unpack(path: string): Promise<string | undefined> {
  const bytes = await readDocument(path);
  return bytes && decompress(bytes);
}

/** Rejects, and leaves the file of that name as it was, unless a whole gzip file arrives. */
export async function downloadCompressedFile(url: string, path: string) {
  let text = '';
  await downloadDocument(url, path, async (bytes) => {
    text = await decompress(bytes);
    await removeDocument(unpacked(path));
  });
  // Without it the file is unpacked at each start.
  await writeText(unpacked(path), text).catch((error) => console.warn('No room for a text', error));
}

/** In bytes; a slow phone takes some ms for each. */
const SLICE = 8 * 1024;
const SHORTEST_FILE = 18;

async function decompress(bytes: Uint8Array): Promise<string> {
  if (bytes.length < SHORTEST_FILE) throw new Error('No gzip file');
  const pause = startPacing();
  const texts: string[] = [];
  let length = 0;
  const decoder = new DecodeUTF8((text) => texts.push(text));
  const gunzip = new Gunzip((content, isLast) => {
    length += content.length;
    decoder.push(content, isLast);
  });
  for (let start = 0; start < bytes.length; start += SLICE) {
    gunzip.push(bytes.subarray(start, start + SLICE), start + SLICE >= bytes.length);
    await pause();
  }
  // The last four bytes tell the content's length: without this test a file could end early unnoticed.
  const told = new DataView(bytes.buffer, bytes.byteOffset + bytes.length - 4).getUint32(0, true);
  if (length !== told) throw new Error('An incomplete gzip file');
  return texts.join('');
}
