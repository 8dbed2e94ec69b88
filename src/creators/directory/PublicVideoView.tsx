/*
 * Shows a creator's first few public videos in a titled row, each as a card with its player and a
 * one-line title.
 */
import { useWindowDimensions } from 'react-native';
import { readableWidth, Typography, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { PublicVideo } from '@/store/records/creators';
import { ContentRow } from './ContentRow';
import { CreatorVideo } from './CreatorVideo';

/**
 * Taken from the front of the list. Nothing is sorted here, so the list must come with the newest
 * first.
 */
const SHOWN = 5;

/** The newest of those that everybody can see. */
export function PublicVideoView({ publicVideos }: { publicVideos: readonly PublicVideo[] }) {
  const { width: windowWidth } = useWindowDimensions();
  // Card and video share this width, 100 px less than the readable one: 400 gives 300.
  const width = readableWidth(windowWidth) - 100;
  return (
    <ContentRow title={translation.t('latest_videos_label')}>
      {publicVideos.slice(0, SHOWN).map((video, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a creator may list one video twice
          key={place}
          overflowHidden
          borderRadius={5}
          backgroundColor="secondary"
          style={{ width }}
          testID={`public-video-${place}`}
        >
          <CreatorVideo video={video} width={width} />
          <View p={1}>
            <Typography variant="h6" noWrap>
              {video.title}
            </Typography>
          </View>
        </View>
      ))}
    </ContentRow>
  );
}
