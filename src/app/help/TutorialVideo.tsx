import { useState } from 'react';
import { useTrackPage } from '@/analytics';
import { MainLayout } from '@/components/layout/MainLayout';
import {
  CircularProgress,
  LazyLoading,
  readableWidth,
  Typography,
  useViewport,
  VideoEmbed,
  View,
} from '@/components/MD';
import type { AppScreenProps } from '@/navigation';

/** The page's own entrance is over by then, so the player does not make it stutter. In ms. */
const ENTRANCE = 500;

export function TutorialVideo({ navigation, route }: AppScreenProps<'Video Tutorial'>) {
  const { title, url = '' } = route.params ?? {};
  const [ready, setReady] = useState(false);
  const width = readableWidth(useViewport().width);
  useTrackPage('/tutorial-video');

  return (
    <MainLayout navigation={navigation} route={route}>
      <LazyLoading ready delay={ENTRANCE} flex1>
        <View scrollable alignItems="center" spacing={2} py={2}>
          <Typography variant="h4" align="center" style={{ paddingLeft: 1, paddingRight: 1 }}>
            {title}
          </Typography>
          {!ready && <CircularProgress size="large" />}
          <VideoEmbed youtubeId={url} width={width} play onReady={() => setReady(true)} />
        </View>
      </LazyLoading>
    </MainLayout>
  );
}
