import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface Playback {
  /** Called again and again while the sound can be heard. */
  onProgress: () => void;
  /** The sound has come to its end, or cannot be played. */
  onEnd: () => void;
}

// Heard on a phone set to silent too, and beside the music of other apps.
setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' }).catch((error) =>
  console.warn('Sounds follow the silent switch:', error),
);

/** One for the app's whole life. */
let player: AudioPlayer | undefined;
let current: Playback | undefined;

function openPlayer(): AudioPlayer {
  const opened = createAudioPlayer();
  opened.addListener('playbackStatusUpdate', ({ didJustFinish, error, playing }) => {
    if (didJustFinish || error) current?.onEnd();
    else if (playing) current?.onProgress();
  });
  return opened;
}

/** Streams the sound at this address, in place of the one that plays. The result stops it. */
export function playSound(url: string, playback: Playback): () => void {
  player ??= openPlayer();
  current = playback;
  player.replace(url);
  player.play();
  return () => player?.pause();
}
