import { Typography, View } from '@/components/MD';
import type { CreatorDoc } from '@/store/records/creators';
import { CreatorVideo } from './CreatorVideo';

interface PremiumContentProps {
  video: CreatorDoc;
  /** In px. */
  width: number;
}

/** A video for those who follow its creator in the app. */
export function PremiumContent({ video, width }: PremiumContentProps) {
  return (
    <View overflowHidden borderRadius={5} backgroundColor="secondary" style={{ width }}>
      <CreatorVideo video={video} width={width} />
      <View p={1}>
        <Typography variant="h5" capitalize align="center">
          {video.title}
        </Typography>
      </View>
    </View>
  );
}
