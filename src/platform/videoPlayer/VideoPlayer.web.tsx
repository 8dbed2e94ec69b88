import { useRef } from 'react';
import { usePlayer, type VideoPlayerProps } from './player';

export function VideoPlayer(props: VideoPlayerProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { address, handleLoad } = usePlayer(props, (message) =>
    frame.current?.contentWindow?.postMessage(message, '*'),
  );
  return (
    <iframe
      ref={frame}
      title="Video"
      src={address}
      onLoad={handleLoad}
      allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  );
}
