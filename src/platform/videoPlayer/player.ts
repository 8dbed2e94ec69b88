import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of these two is a command
  useEffect(() => {
    if (!loaded || obeyed.current === playing) return;
    obeyed.current = playing;
    send(JSON.stringify({ event: 'command', func: playing ? 'playVideo' : 'pauseVideo', args: [] }));
  }, [loaded, playing]);

  const page = useContext(NavigationContext);
  const pause = useEffectEvent(() =>
    send(JSON.stringify({ event: 'command', func: 'pauseVideo', args: [] })),
  );
  useEffect(() => page?.addListener('blur', () => pause()), [page]);

  function handleLoad() {
    setLoaded(true);
    onReady?.();
  }

  const address = `${settings.videoPlayerUrl}${encodeURIComponent(videoId)}?enablejsapi=1&playsinline=1&rel=0`;
  return { address: startsPlaying ? `${address}&autoplay=1` : address, handleLoad };
}
