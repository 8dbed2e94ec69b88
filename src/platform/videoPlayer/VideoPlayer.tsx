import { useRef } from 'react';
import { WebView } from 'react-native-webview';
import { settings } from '@/settings';
import { usePlayer, type VideoPlayerProps } from './player';

/** The service plays only inside a page of some site, so the player gets a page of ours around it. */
export function VideoPlayer(props: VideoPlayerProps) {
  const page = useRef<WebView>(null);
  const { address, handleLoad } = usePlayer(props, (message) =>
    page.current?.injectJavaScript(`frames[0].postMessage(${JSON.stringify(message)}, '*'); true;`),
  );
  const html = `<meta name="viewport" content="width=device-width">
<style>body { margin: 0; background: #000 } iframe { width: 100vw; height: 100vh; border: 0 }</style>
<iframe src="${address}" allow="autoplay; encrypted-media; fullscreen" allowfullscreen></iframe>`;
  return (
    <WebView
      ref={page}
      source={{ html, baseUrl: settings.siteUrl }}
      onLoad={handleLoad}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      style={{ backgroundColor: 'black' }}
    />
  );
}
