/*
 * Shows a creator's video embedded when its link yields a YouTube id, otherwise as a black box
 * that opens the link, or does nothing without one.
 */
import { Icon, VideoEmbed, View, youtubeParser } from '@/components/MD';
import { openLink } from '@/links';
import type { CreatorDoc } from '@/store/records/creators';

interface CreatorVideoProps {
  video: CreatorDoc;
  /** In px. */
  width: number;
}

/** Plays in place; what the player does not know opens outside. */
export function CreatorVideo({ video: { link, title }, width }: CreatorVideoProps) {
  // Without an id, the box below keeps 16:9: a width of 320 gives a height of 180.
  const id = youtubeParser(link);
  if (id) return <VideoEmbed youtubeId={id} width={width} />;
  return (
    <View
      clickable={Boolean(link)}
      onClick={() => link && openLink(link)}
      role="button"
      aria-label={title}
      centerCenter
      backgroundColor="black"
      style={{ width, height: (width * 9) / 16 }}
    >
      <Icon name={link ? 'play_circle' : 'videocam_off'} fontSize={44} />
    </View>
  );
}
