import { useNavigation } from '@react-navigation/native';
import { useTrackPage } from '@/analytics';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { ButtonTile, theme, View, ViewHeader } from '@/components/MD';
import { translation } from '@/i18n';
import { navigateToTutorial, videos } from './videos';

export function TutorialPage() {
  const navigation = useNavigation();
  useTrackPage('/tutorial');

  return (
    <MainLayout navigation={navigation} hidePrevPage>
      <PageColumn>
        <ViewHeader
          title={translation.t('tutorial_brivolo_title')}
          icon={assets.icons.social.light.youtube}
          divider={false}
          size="medium"
          align="center"
        />
        <View spacing={1.5}>
          {videos.map((video, index) => (
            <ButtonTile
              key={video.url}
              type="long"
              size="large"
              backgroundColor="secondary"
              title={video.title}
              description={video.description}
              maxLines={2}
              style={tileStyle}
              onClick={() => navigateToTutorial(navigation.navigate, 'Tutorial', video)}
              testID={`video-${index}-TP`}
            />
          ))}
        </View>
      </PageColumn>
    </MainLayout>
  );
}

const { size: fontSizes } = theme.typography;
/** Smaller than the kit's, so that a phone shows the texts whole. */
const tileStyle = {
  bodyContainer: { padding: 1.5 },
  title: { textAlign: 'left', fontSize: fontSizes.lg },
  description: { fontSize: fontSizes.sm },
} as const;
