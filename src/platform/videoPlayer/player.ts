import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Platform } from 'react-native';
import { settings } from '@/settings';

export interface VideoPlayerProps {
  videoId: string;
  playing: boolean;
  onReady?: () => void;
}

/** What the frame around the player needs. `send` hands a message to the window inside that frame. */
export function usePlayer({ videoId, playing, onReady }: VideoPlayerProps, send: (message: string) => void) {
  const [startsPlaying] = useState(playing);
  const [loaded, setLoaded] = useState(false);
  const obeyed = useRef(playing);

  const command = (func: 'playVideo' | 'pauseVideo') =>
    send(JSON.stringify({ event: 'command', func, args: [] }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of these two is a command
  useEffect(() => {
    if (!loaded || obeyed.current === playing) return;
    obeyed.current = playing;
    command(playing ? 'playVideo' : 'pauseVideo');
  }, [loaded, playing]);

  const page = useContext(NavigationContext);
  const pause = useEffectEvent(() => command('pauseVideo'));
  useEffect(() => page?.addListener('blur', () => pause()), [page]);
  useEffect(() => {
    // Elsewhere the system does it, or leaves it to the person.
    if (Platform.OS !== 'android') return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') pause();
    });
    return () => subscription.remove();
  }, []);

  function handleLoad() {
    setLoaded(true);
    onReady?.();
  }

  const address = `${settings.videoPlayerUrl}${encodeURIComponent(videoId)}?enablejsapi=1&playsinline=1&rel=0`;
  return { address: startsPlaying ? `${address}&autoplay=1` : address, handleLoad };
}
