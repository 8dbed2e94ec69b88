import { useTrackPage } from '@/analytics';
import { useGetPublicVideoForCreator } from '@/api/main/hooks';
import { assets } from '@/assets';
import { MainLayout } from '@/components/layout/MainLayout';
import { PageColumn } from '@/components/layout/PageColumn';
import { Button, rgba, SummaryViewHeader, Typography, theme, View } from '@/components/MD';
import { translation } from '@/i18n';
import type { AppScreenProps } from '@/navigation';
import type { Expert } from '@/store/records/creators';
import { SocialLinks } from '../SocialLinks';
import { AwaitedContent } from './AwaitedContent';
import { CreatorPortrait } from './CreatorPortrait';
import { CreatorsPage } from './CreatorsPage';
import { PrivateDocView } from './PrivateDocView';
import { PublicVideoView } from './PublicVideoView';

export function CreatorPage({ navigation, route }: AppScreenProps<'Creator'>) {
  const creator = route.params?.creator;
  // A notification can name the page but no creator.
  if (!creator) return <CreatorsPage navigation={navigation} />;

  const { expert_id: creator_id, name } = creator;
  return (
    <MainLayout navigation={navigation} route={route}>
      <PageColumn gap={16}>
        <Profile creator={creator} />
        <PrivateDocView creator={creator} type="video" />
        <PrivateDocView creator={creator} type="file" />
        <LatestVideos creator_id={creator_id} />
        <AwaitedContent creator_id={creator_id} />
      </PageColumn>
      <View borderTop={`1px solid ${rgba('white', 0.4)}`} p={2}>
        <Button
          color="info"
          size="large"
          fullWidth
          justify="center"
          onClick={() =>
            navigation.navigate('Crea Nuova Strategia', {
              from: route.name,
              importFromCreator: true,
              creator_id,
            })
          }
          testID="import-creator-strategy"
        >
          <Typography variant="h7" uppercase align="center" maxLines={2} style={{ flexShrink: 1 }}>
            {`Importa Strategia di ${name}`}
          </Typography>
        </Button>
      </View>
    </MainLayout>
  );
}

function Profile({ creator }: { creator: Expert }) {
  const { name, description, socials, codes, expert_id } = creator;
  useTrackPage(`/creators/${codes?.[0] ?? expert_id}`);
  return (
    <View alignItems="center" spacing={2} p={2} mt={2} borderRadius={theme.borders.borderRadius.lg} paper>
      <SummaryViewHeader
        size="large"
        icon={assets.icons.light.influencers}
        title={translation.t('the_creators_project_title')}
      />
      <View direction="row" alignItems="center" spacing={2}>
        <CreatorPortrait creator={creator} size={80} />
        <View flexShrink spacing={1}>
          <Typography variant="h4" role="heading">
            {name}
          </Typography>
          <SocialLinks socials={socials} />
        </View>
      </View>
      {description ? (
        <Typography variant="h7" weight={400} align="center">
          {description}
        </Typography>
      ) : null}
    </View>
  );
}

function LatestVideos({ creator_id }: { creator_id: string }) {
  const [publicVideos = []] = useGetPublicVideoForCreator({ creator_id });
  return publicVideos.length > 0 ? <PublicVideoView publicVideos={publicVideos} /> : null;
}
