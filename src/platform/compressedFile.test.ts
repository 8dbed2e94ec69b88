/*
 * Checks what `readAndDecompressFile` makes of whole, missing and damaged gzip files. The mocked
 * `readText` never finds an unpacked text, so each read has to decompress the bytes that `holds`
 * has laid ready.
 */
import { gzipSync } from 'node:zlib';
import { readAndDecompressFile } from './compressedFile';
import { crashReporter } from './crashReporter';
import { readDocument } from './documents';

jest.mock('./documents', () => ({ readDocument: jest.fn(), readText: async () => undefined }));

const players = [{ name: 'Però', role: 'C' }];

const whole = new Uint8Array(gzipSync(JSON.stringify(players)));
/**
 * Serves one read only, so each read needs a call of its own before it.
 */
const holds = (bytes?: Uint8Array) => jest.mocked(readDocument).mockResolvedValueOnce(bytes);

let reported: jest.SpyInstance;
beforeEach(() => {
  reported = jest.spyOn(crashReporter, 'report').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('a file is read, a missing one gives nothing', async () => {
  holds(whole);
  expect(await readAndDecompressFile('players.gz')).toEqual(players);
  holds(undefined);
  expect(await readAndDecompressFile('players.gz')).toBeUndefined();
  expect(reported).not.toHaveBeenCalled();
});

// The plain JSON has 29 bytes, enough to pass the test for the shortest file, so the unpacking
// itself has to refuse it. Without its last two bytes a file tells a length of at least 29 * 65536
// instead of 29.
test.each([
  ['no gzip file', new TextEncoder().encode(JSON.stringify(players))],
  ['empty', new Uint8Array()],
  ['cut off in its content', whole.slice(0, whole.length - 12)],
  ['cut off in its last bytes', whole.slice(0, -2)],
])('a file that is %s gives nothing and is reported', async (_, bytes) => {
  holds(bytes);
  expect(await readAndDecompressFile('players.gz')).toBeUndefined();
  expect(reported).toHaveBeenCalledTimes(1);
});
