import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { settings } from '@/settings';
import { crashReporter } from './crashReporter';
import { writeText } from './documents';
import { downloadName } from './downloadName';
import { downloadAndShareFile, shareTextFile } from './shareFile';
import * as web from './shareFile.web';

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn(async () => {}) }));
jest.mock('./documents', () => ({ writeText: jest.fn(async () => {}) }));
jest.mock('expo-file-system', () => ({
  Paths: { document: 'file:///documents' },
  File: Object.assign(
    jest.fn(function (this: { uri: string }, ...parts: string[]) {
      this.uri = parts.join('/');
    }),
    { downloadFileAsync: jest.fn(async (_url: string, target: unknown) => target) },
  ),
}));

const download = jest.mocked(File.downloadFileAsync);
const share = jest.mocked(shareAsync);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(crashReporter, 'report').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test.each([
  ['https://a.example/docs/guida.pdf', 'Guida all’asta: più crediti', 'Guida all asta più crediti.pdf'],
  ['https://a.example/guida.pdf?v=1.2&key=a.b/c', 'Guida', 'Guida.pdf'],
  ['https://a.example/docs/guida', 'Guida', 'Guida.example'],
  ['https://a.example/x.pdf/../../y', '../../etc/passwd', 'etc passwd'],
  ['https://a.example/x.%2e%2e%2fy', '%2e%2e%2f.hidden\\..\\\n', '2e 2e 2f hidden'],
  ['https://a.example/x.pdf', '..', 'file.pdf'],
])('%s with the title %j is saved as %j', (url, title, name) => {
  expect(downloadName(url, title)).toBe(name);
});

test('the saved file goes to the share sheet, in place of an earlier one of its name', async () => {
  await downloadAndShareFile('https://a.example/guida.pdf', '../Guida');
  const [url, target, options] = download.mock.calls[0] ?? [];
  expect([url, target?.uri, options]).toEqual([
    'https://a.example/guida.pdf',
    'file:///documents/Guida.pdf',
    { idempotent: true },
  ]);
  expect(share).toHaveBeenCalledWith('file:///documents/Guida.pdf', { dialogTitle: '../Guida' });
});

test('released apps ask for a document of an http address by https', async () => {
  await downloadAndShareFile('http://a.example/guida.pdf', 'Guida');
  jest.replaceProperty(settings, 'mainApiUrl', 'https://main.example/');
  await downloadAndShareFile('http://a.example/guida.pdf', 'Guida');
  expect(download.mock.calls.map(([url]) => url)).toEqual([
    'http://a.example/guida.pdf',
    'https://a.example/guida.pdf',
  ]);
});

test('whoever does not get the file can be told so', async () => {
  download.mockRejectedValueOnce(new Error('offline'));
  await expect(downloadAndShareFile('https://a.example/guida.pdf', 'Guida')).rejects.toThrow('offline');
  expect(share).not.toHaveBeenCalled();
  share.mockRejectedValueOnce(new Error('no app takes it'));
  await expect(downloadAndShareFile('https://a.example/guida.pdf', 'Guida')).rejects.toThrow('no app');
});

test.each([
  'file:///data/user/0/tokens',
  'content://contacts',
  'javascript:alert(1)//.pdf',
  '//a.example/x.pdf',
  '',
])('nothing is had from %j', async (address) => {
  await expect(downloadAndShareFile(address, 'Guida')).rejects.toThrow();
  expect(download).not.toHaveBeenCalled();
  await expect(web.downloadAndShareFile(address, 'Guida')).rejects.toThrow('Not a web address');
});

test('a text is written, and then shared under its name', async () => {
  shareTextFile('rose.csv', 'Squadra');
  expect(share).not.toHaveBeenCalled();
  await jest.requireActual('node:timers/promises').setImmediate();
  expect(writeText).toHaveBeenCalledWith('rose.csv', 'Squadra');
  expect(share).toHaveBeenCalledWith('file:///documents/rose.csv', { dialogTitle: 'rose.csv' });
});

test('nothing is shared when the text cannot be written', async () => {
  jest.mocked(writeText).mockRejectedValueOnce(new Error('full'));
  shareTextFile('rose.csv', 'Squadra');
  await jest.requireActual('node:timers/promises').setImmediate();
  expect(share).not.toHaveBeenCalled();
  expect(crashReporter.report).toHaveBeenCalledWith('A file could not be shared', expect.any(Error));
});
