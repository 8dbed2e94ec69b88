import { gzipSync } from 'node:zlib';
import { readAndDecompressFile } from './compressedFile';
import { readDocument } from './documents';

jest.mock('./documents', () => ({ readDocument: jest.fn() }));

const players = [{ name: 'Però', role: 'C' }];

test('a file is read, and one that is missing or broken gives nothing; only the broken one is logged', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  const holds = (bytes?: Uint8Array) => jest.mocked(readDocument).mockResolvedValueOnce(bytes);

  holds(new Uint8Array(gzipSync(JSON.stringify(players))));
  expect(await readAndDecompressFile('players.gz')).toEqual(players);
  holds(undefined);
  expect(await readAndDecompressFile('players.gz')).toBeUndefined();
  expect(logged).not.toHaveBeenCalled();
  holds(new TextEncoder().encode(JSON.stringify(players)));
  expect(await readAndDecompressFile('players.gz')).toBeUndefined();
  expect(logged).toHaveBeenCalledTimes(1);
});
