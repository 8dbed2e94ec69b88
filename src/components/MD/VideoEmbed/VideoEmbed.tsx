import { VideoPlayer } from '@/platform/videoPlayer/VideoPlayer';
import { View } from '../View/View';

export interface VideoEmbedProps {
  /** As `youtubeParser` reads it from a link. */
  youtubeId: string;
  /** In px; without it the player takes the room that there is. */
  width?: number;
  /** In px. */
  height?: number;
  play?: boolean;
  onReady?: () => void;
}

export function VideoEmbed({
  youtubeId,
  width,
  height = width ? (width * 9) / 16 : 200,
  play = false,
  onReady,
}: VideoEmbedProps) {
  return (
    <View overflowHidden style={{ width: width ?? '100%', height }}>
      <VideoPlayer key={youtubeId} videoId={youtubeId} playing={play} onReady={onReady} />
    </View>
  );
}
