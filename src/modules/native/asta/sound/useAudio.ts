import { useSyncExternalStore } from 'react';
import { playSound } from '@/platform/soundPlayer';

/** A sound that is silent for so long, in ms, has nothing more to say: its address is dead, or the line is. */
const LONGEST_SILENCE = 5000;

let isPlaying = false;
let latest = 0;
let silence: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

function setIsPlaying(next: boolean) {
  isPlaying = next;
  for (const listener of listeners) listener();
}

function end() {
  clearTimeout(silence);
  setIsPlaying(false);
}

/** Plays the sound in place of the one that plays. */
export function playAudio(url: string) {
  latest += 1;
  const own = latest;
  /** What an earlier sound still reports is no news of this one. */
  const ifLatest = (act: () => void) => () => {
    if (own === latest) act();
  };
  let stop = () => {};
  const listen = () => {
    clearTimeout(silence);
    silence = setTimeout(() => {
      stop();
      end();
    }, LONGEST_SILENCE);
  };

  setIsPlaying(true);
  listen();
  try {
    stop = playSound(url, { onProgress: ifLatest(listen), onEnd: ifLatest(end) });
  } catch (error) {
    console.error('A sound could not be played', error);
    end();
  }
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The app's one player, whoever made it play. */
export function useAudio() {
  return { playAudio, isPlaying: useSyncExternalStore(subscribe, () => isPlaying) };
}
