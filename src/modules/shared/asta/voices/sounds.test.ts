import type { SoundBoardAudio, SoundBoardEvent } from '@/store/records/auctions';
import { getSoundBoardData } from './getSoundBoardData';
import { getTopSevenSounds } from './getTopSevenSounds';
import { secondsToWait } from './secondsToWait';
import { soundToPlay } from './soundToPlay';
import { waitingTimeOf } from './waitingTimeOf';

const clip = (audio_id: string, name: string, desc = '', tags = ['risposta']): SoundBoardAudio => ({
  audio_id,
  name,
  desc,
  tags,
  audio_url: `https://clips.example/${audio_id}.mp3`,
});
const clips = [
  clip('gong', 'gong', 'Aggiudicato'),
  clip('coro', 'Coro', 'Olé olé', ['esultanza', 'in asta']),
  clip('corno', 'Coro', 'Alla carica', ['in asta']),
];

test.each([
  ['all_sounds', '', ['corno', 'coro', 'gong']],
  ['in asta', '', ['corno', 'coro']],
  ['in asta', 'OLÉ', ['coro']],
  ['all_sounds', 'GONG', ['gong']],
  ['risposta', 'olé', []],
])('with the filter "%s" and the search "%s" the board lists %j', (filter, search, ids) => {
  expect(getSoundBoardData(clips, filter, search).map(({ audio_id }) => audio_id)).toEqual(ids);
});

test('the most used clips are seven at most, and one that left the catalogue has no clip', () => {
  const counts = { a: 1, b: 2, gong: 30, gone: 20, e: 5, f: 6, g: 7, h: 8, coro: 9 };
  const top = getTopSevenSounds(counts, clips);
  expect(top.map(({ id }) => id)).toEqual(['gong', 'gone', 'coro', 'h', 'g', 'f', 'e']);
  expect(top.slice(0, 3).map(({ clip }) => clip?.name)).toEqual(['gong', undefined, 'Coro']);
});

const event: SoundBoardEvent = {
  fantaleague_id: 'league',
  user_id: 'ornella',
  audio_id: 'gong',
  audio: 'https://elsewhere.example/scream.mp3',
  title: 'gong',
  desc: '',
  image: null,
  time_audio_sent: 100_000,
};

describe('a clip that arrives', () => {
  const arrival = { event, clips, uid: 'tullio', isMuted: false, now: 100_300 };
  test.each([
    ['plays from the catalogue’s address', {}, 'https://clips.example/gong.mp3'],
    ['plays from its own before there is a catalogue', { clips: undefined }, event.audio],
    ['is silent when the catalogue lacks it', { event: { ...event, audio_id: 'scream' } }, null],
    ['is silent for its sender', { uid: 'ornella' }, null],
    ['is silent on a muted phone', { isMuted: true }, null],
    ['is silent on a phone that was away when it was sent', { now: 130_000 }, null],
    ['plays on a phone whose clock is behind', { now: 70_000 }, 'https://clips.example/gong.mp3'],
  ])('%s', (_, change, url) => {
    expect(soundToPlay({ ...arrival, ...change })).toBe(url);
  });
});

test.each([
  ['just sent', event, 100_000, 7],
  ['in whole seconds', event, 101_200, 6],
  ['the last moment', event, 106_999, 1],
  ['over', event, 107_000, 0],
  ['never more than the whole wait, whatever the clock says', event, 20_000, 7],
  ['sent in another league', { ...event, fantaleague_id: 'other' }, 100_000, 0],
  ['nothing sent yet', null, 100_000, 0],
])('the wait after the own clip: %s', (_, own, now, seconds) => {
  expect(secondsToWait(own, { fantaleague_id: 'league', min_audio_wait: 7 }, now)).toBe(seconds);
});

test.each([
  ['12', 12],
  ['3', 5],
  ['7,5', 8],
  ['', 5],
  ['tanti', 5],
])('a typed waiting time of "%s" is %d', (text, seconds) => {
  expect(waitingTimeOf(text)).toBe(seconds);
});
