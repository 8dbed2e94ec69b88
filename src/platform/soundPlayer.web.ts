import type { Playback } from './soundPlayer';

const player = new Audio();

// Some browsers let a page play only through an element that a touch has loaded, and go on trusting that element.
document.addEventListener('click', () => player.paused && player.load(), { once: true, capture: true });

export function playSound(url: string, { onProgress, onEnd }: Playback): () => void {
  player.src = url;
  player.ontimeupdate = onProgress;
  player.onended = onEnd;
  player.onerror = onEnd;
  // Refused before the first touch of the page: the sound stays silent.
  player.play().catch(onEnd);
  return () => player.pause();
}
