/*
 * Drives the shared player through its hook, with a mocked platform player and fake timers. The
 * tests call the reported callbacks by hand to stand for progress and endings. The player's state
 * lives in its module and carries over between tests, so each one has to end with nothing playing.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type Playback, playSound } from '@/platform/soundPlayer';
import { useAudio } from './useAudio';

const stop = jest.fn();
jest.mock('@/platform/soundPlayer', () => ({ playSound: jest.fn() }));
const player = jest.mocked(playSound);
/**
 * The second argument of the given playSound call, counted from 0, holds that sound's onProgress
 * and onEnd.
 */
const playbackOf = (sound: number) => player.mock.calls[sound]?.[1] as Playback;

beforeEach(() => {
  jest.useFakeTimers();
  player.mockReset().mockReturnValue(stop);
  stop.mockReset();
});

function play(url: string) {
  const { result } = renderHook(useAudio);
  act(() => result.current.playAudio(url));
  expect(result.current.isPlaying).toBe(true);
  return { isPlaying: () => result.current.isPlaying };
}

// Progress comes at 4, 8 and 12 seconds and restarts the limit of 5 seconds each time, so the
// sound outlives 5 seconds in total. The silence after the last report then stops it once.
test('a sound plays for as long as it can be heard, and one that went silent gives the player back', () => {
  const { isPlaying } = play('long');
  for (let second = 0; second < 12; second += 4) {
    act(() => jest.advanceTimersByTime(4000));
    act(() => playbackOf(0).onProgress());
  }
  expect(isPlaying()).toBe(true);
  act(() => jest.advanceTimersByTime(5000));
  expect(isPlaying()).toBe(false);
  expect(stop).toHaveBeenCalledTimes(1);
});

// Both sounds share one isPlaying, so a late ending of the first must be ignored. The second's own
// ending clears the silence timer, which is why stop is still uncalled 5 seconds later.
test('what an earlier sound still reports does not end the one that replaced it', () => {
  play('first');
  const { isPlaying } = play('second');
  act(() => playbackOf(0).onEnd());
  expect(isPlaying()).toBe(true);
  act(() => playbackOf(1).onEnd());
  expect(isPlaying()).toBe(false);
  act(() => jest.advanceTimersByTime(5000));
  expect(stop).not.toHaveBeenCalled();
});

// isPlaying is raised before the player is called, so a throw has to lower it again or the board
// would stay disabled.
test('a player that throws plays nothing', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  player.mockImplementation(() => {
    throw new Error('No player');
  });
  const { result } = renderHook(useAudio);
  act(() => result.current.playAudio('any'));
  expect(result.current.isPlaying).toBe(false);
});
